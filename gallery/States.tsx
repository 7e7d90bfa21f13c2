import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

interface StatesProps {
  /** For components as wide as the window. */
  isWide?: boolean;
  children: ReactNode;
}

/** The body of a page: the states of a component, one below the other. */
export function States({ isWide, children }: StatesProps) {
  return <ScrollView contentContainerStyle={[styles.states, isWide && styles.wide]}>{children}</ScrollView>;
}

interface StateProps {
  name: string;
  children: ReactNode;
}

export function State({ name, children }: StateProps) {
  return (
    <View>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  states: { padding: 16, gap: 20 },
  wide: { paddingHorizontal: 0 },
  name: { color: '#889abf', fontSize: 11, marginBottom: 6, textTransform: 'uppercase', letterSpacing: 0.6 },
});
