import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

/** The body of a page: the states of a component, one below the other. */
export function States({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={styles.states}>{children}</ScrollView>;
}

interface Props {
  name: string;
  children: ReactNode;
}

export function State({ name, children }: Props) {
  return (
    <View>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  states: { padding: 16, gap: 20 },
  name: { color: '#889abf', fontSize: 11, marginBottom: 6, textTransform: 'uppercase', letterSpacing: 0.6 },
});
