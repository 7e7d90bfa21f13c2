import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

/** Two tiles beside each other, equally high. */
export default function TileRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

export const TILE_SIDE = percentOfWidth(4.27);

/** Items as the rows of such a grid. */
export const inPairs = <T,>(items: readonly T[]): T[][] =>
  Array.from({ length: Math.ceil(items.length / 2) }, (_, row) => items.slice(row * 2, row * 2 + 2));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginLeft: TILE_SIDE, marginBottom: scale(16) },
});
