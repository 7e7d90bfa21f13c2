import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import Spoken from './Spoken';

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

/** The component as it is drawn, and below it what a screen reader calls it. */
export function State({ name, isWide, children }: StateProps) {
  const shown = useRef<View>(null);
  return (
    <View style={isWide && styles.wide}>
      <Text style={[styles.name, isWide && styles.inset]}>{name}</Text>
      <View ref={shown}>{children}</View>
      <View style={isWide && styles.inset}>
        <Spoken within={shown} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  states: { padding: SIDE, gap: 20 },
  wide: { marginHorizontal: -SIDE },
  inset: { marginHorizontal: SIDE },
  name: { color: '#889abf', fontSize: 11, marginBottom: 6, textTransform: 'uppercase', letterSpacing: 0.6 },
});
