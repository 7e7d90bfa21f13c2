/*
 * Subscribes to the store of floating entries and stacks a layer for each over the client, telling
 * every layer whether something above it holds the user.
 */
import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { touched } from '../../foundation/calm';
import { pageTouches } from '../floating/pageMoves';
import { floatingEntries, LayerLevel, onFloatingChange } from './floating';
import { Layer } from './Layer';

/**
 * Asked before any child; false leaves the touch to them, so it is only noted.
 */
function letPass(): boolean {
  touched();
  return false;
}

/** Draws the client and, over it, everything that floats. Stands once, around the navigator. */
export default function LayerHost({ children }: { children: ReactNode }) {
  const entries = useSyncExternalStore(onFloatingChange, floatingEntries, floatingEntries);
  // A button at 0 under a sheet at 1: from 0 and 1 it is true, from 2 the slice is empty and it is
  // false.
  const isCoveredFrom = (position: number) => entries.slice(position).some(({ holdsUser }) => holdsUser);

  return (
    <View style={styles.window} onStartShouldSetResponderCapture={letPass}>
      <View style={styles.screens} {...pageTouches}>
        <Layer isCovered={isCoveredFrom(0)}>{children}</Layer>
      </View>
      {entries.map(({ id, level, holdsUser, onBack, content }, index) => (
        <Layer key={id} isCovered={isCoveredFrom(index + 1)} holdsUser={holdsUser} onEscape={onBack}>
          <LayerLevel value={level}>{content}</LayerLevel>
        </Layer>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  screens: { flex: 1 },
});
