/*
 * Draws a grey placeholder row, a circle on the line with two bars for the words, in the same
 * timeline layout as the older steps. It depends on nothing but its place, and `memo` spares it a
 * render while that stays the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import TimelineEntry from '../../components/lists/TimelineEntry';
import { Media } from '../../components/skeletons/blocks';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

interface Props {
  index: number;
  total?: number;
}

/** Stands for a step that is still on its way. */
function TrackingItemHolder({ index, total }: Props) {
  // Without a total no row is the last: index 9 gives 10, which doesn't equal undefined, and the
  // line runs on.
  const isLast = index + 1 === total;
  return (
    <TimelineEntry
      isLast={isLast}
      lineColor="#707070"
      lineWidth={2}
      circle={<Media style={styles.circle} />}
      content={
        <View style={[styles.words, isLast && styles.end]}>
          <Media style={{ width: percentOfWidth(18), height: percentOfWidth(4) }} />
          <Media style={{ width: percentOfWidth(10), height: percentOfWidth(3) }} />
        </View>
      }
    />
  );
}

export default memo(TrackingItemHolder);

const styles = StyleSheet.create({
  circle: { width: scale(20), height: scale(20), borderRadius: scale(10) },
  words: { minHeight: scale(60), gap: scale(8) },
  end: { marginBottom: 60 },
});
