import { View } from 'react-native';
import TimelineEntry, { type TimelineLook, type TimelineRow } from './TimelineEntry';

interface Props extends TimelineLook {
  rows: readonly TimelineRow[];
}

/** What happens one after the other, from top to bottom. The line begins at the first circle and ends at the last. */
export default function Timeline({ rows, ...look }: Props) {
  return (
    <View role="list">
      {rows.map((row, index) => (
        <TimelineEntry key={index} {...look} {...row} isLast={index === rows.length - 1} />
      ))}
    </View>
  );
}
