import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';

export interface TimelineLook {
  /** Of the column that the circles stand in the middle of. */
  columnWidth?: number;
  lineWidth?: number;
  /** Between circles and contents. */
  gap?: number;
}

export interface TimelineRow {
  /** Left of the line: a date of a width of its own. */
  lead?: ReactNode;
  /** A dot, a number, an icon: what marks the moment. */
  circle: ReactNode;
  /** Of the line down to the next circle. */
  lineColor?: string;
  content: ReactNode;
}

interface Props extends TimelineRow, TimelineLook {
  /** No line goes on from here. */
  isLast?: boolean;
}

/** One moment of a `Timeline`, for lists that draw their rows one by one. */
export default function TimelineEntry({ lead, circle, content, isLast = false, ...look }: Props) {
  const { lineColor = Colors.disable, columnWidth = scale(32), lineWidth = 1, gap = scale(12) } = look;
  return (
    <View style={[styles.row, { gap }]} role="listitem">
      {lead}
      <View style={[styles.column, { width: columnWidth }]}>
        {circle}
        {!isLast && <View style={[styles.line, { width: lineWidth, backgroundColor: lineColor }]} />}
      </View>
      <View style={styles.content}>{content}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { alignItems: 'center' },
  line: { flex: 1 },
  content: { flex: 1 },
});
