import { type ComponentRef, useEffect, useLayoutEffect, useRef } from 'react';
import { type AccessibilityActionEvent, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import { reducedMotion } from '../../platform/assistance';
import Text from '../elements/Text';
import { useScrollRest } from '../lists/useScrollRest';
import { onArrowKeys } from './arrowKeys';

interface Props {
  label: string;
  /** What each row says; the same text names it. */
  rows: readonly string[];
  /** The position of the row in the middle. */
  selected: number;
  onSelect: (position: number) => void;
  testID?: string;
}

export const ROW = Math.round(scale(40));
/** So many rows show above and below the one in the middle. */
const BESIDE = 2;

/** A column of which one row stands in the middle: it is turned by a finger, a wheel, a press or the arrow keys. */
export default function Wheel({ label, rows, selected, onSelect, testID }: Props) {
  const wheel = useRef<ComponentRef<typeof ScrollView>>(null);
  const isShown = useRef(false);
  const select = (position: number) => onSelect(Math.min(Math.max(position, 0), rows.length - 1));
  const rest = useScrollRest(({ y }) => select(Math.round(y / ROW)));

  useLayoutEffect(() => {
    // At the start it stands there already
    wheel.current?.scrollTo({ y: selected * ROW, animated: isShown.current && !reducedMotion.isOn() });
  }, [selected]);
  useEffect(() => {
    isShown.current = true;
  }, []);

  const turn = ({ nativeEvent }: AccessibilityActionEvent) =>
    select(selected + (nativeEvent.actionName === 'increment' ? 1 : -1));

  return (
    <View
      style={styles.wheel}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={rows.length - 1}
      aria-valuenow={selected}
      aria-valuetext={rows[selected]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={turn}
      testID={testID}
      {...onArrowKeys((steps) => select(selected + steps))}
    >
      <ScrollView
        ref={wheel}
        {...rest}
        // The interval is the phone's, paging the browser's way to the same
        pagingEnabled
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentOffset={{ x: 0, y: selected * ROW }}
        style={styles.rows}
        contentContainerStyle={styles.content}
      >
        {rows.map((row, position) => (
          <Text key={row} nOfLines={1} style={styles.row} onPress={() => select(position)} suppressHighlighting>
            {row}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW * (2 * BESIDE + 1) },
  rows: { scrollPaddingTop: ROW * BESIDE } as ViewStyle,
  content: { paddingVertical: ROW * BESIDE },
  row: { height: ROW, paddingTop: 0, lineHeight: ROW, textAlign: 'center' },
});
