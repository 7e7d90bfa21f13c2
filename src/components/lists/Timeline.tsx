import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';

export interface TimelineRow {
  /** A dot, a number, an icon: what marks the moment. */
  circle: ReactNode;
  /** Of the line down to the next circle. */
  lineColor?: string;
  content: ReactNode;
}

interface Props {
  rows: readonly TimelineRow[];
  /** Of the column that the circles stand in the middle of. */
  columnWidth?: number;
  lineWidth?: number;
  /** Between circles and contents. */
  gap?: number;
}

/** What happens one after the other, from top to bottom. The line begins at the first circle and ends at the last. */
export default function Timeline({ rows, columnWidth = scale(32), lineWidth = 1, gap = scale(12) }: Props) {
  return (
    <View role="list">
      {rows.map(({ circle, lineColor = Colors.disable, content }, index) => (
        <View key={index} style={[styles.row, { gap }]} role="listitem">
          <View style={[styles.column, { width: columnWidth }]}>
            {circle}
            {index < rows.length - 1 && (
              <View style={[styles.line, { width: lineWidth, backgroundColor: lineColor }]} />
            )}
          </View>
          <View style={styles.content}>{content}</View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { alignItems: 'center' },
  line: { flex: 1 },
  content: { flex: 1 },
});
