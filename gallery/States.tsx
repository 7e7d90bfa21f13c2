import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

const SIDE = 16;

/** The body of a page: the states of a component, one below the other. */
export function States({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={styles.states}>{children}</ScrollView>;
}

interface StateProps {
  name: string;
  /** For what is as wide as the window, or keeps its own distance from the edges. */
  isWide?: boolean;
  children: ReactNode;
}

export function State({ name, isWide, children }: StateProps) {
  return (
    <View style={isWide && styles.wide}>
      <Text style={[styles.name, isWide && styles.inset]}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  states: { padding: SIDE, gap: 20 },
  wide: { marginHorizontal: -SIDE },
  inset: { marginHorizontal: SIDE },
  name: { color: '#889abf', fontSize: 11, marginBottom: 6, textTransform: 'uppercase', letterSpacing: 0.6 },
});
