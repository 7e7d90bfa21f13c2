/*
 * Draws one row of the older timeline from a prepared `TrackingRow`. The row's state alone sets
 * the colour of line, circle and title, and what stands in the circle: an hourglass for the step
 * being done, its number for the others. The description appears only for a selected row. A press
 * is passed to the caller with index and row, and nothing is kept here.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import TimelineEntry from '../../components/lists/TimelineEntry';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { StepState, type TrackingRow } from './olderSteps';

interface Props {
  item: TrackingRow;
  index: number;
  total: number;
  onClickItem: (index: number, item: TrackingRow) => void;
}

/** One step of a sample as the service told them formerly. */
function TrackingTimeItem({ item, index, total, onClickItem }: Props) {
  const { Fonts } = useTheme();
  // The empty default is needed because the title is put in capitals below, which would throw on
  // undefined.
  const { state, text = '', des, date, isSelected } = item;
  const isDoing = state === StepState.doing;
  const isWaiting = state === StepState.waiting;
  // The index counts from 0 and the total from 1: with five steps, index 4 is the last. The circle
  // shows the index as it is, so the first step bears a 0.
  const isLast = index + 1 === total;
  const colour = COLOURS[state];

  // The wrapper takes no focus and doesn't gather its texts into one element, so the row isn't
  // offered as a button.
  return (
    <Touchable onPress={() => onClickItem(index, item)} accessible={false} focusable={false}>
      <TimelineEntry
        isLast={isLast}
        lineColor={colour}
        lineWidth={2}
        circle={
          <View style={[styles.circle, { borderColor: colour }, state === StepState.done && styles.done]}>
            {isDoing ? (
              <Image source={Images.IC_SAND_WATCH} style={styles.watch} resizeMode="contain" />
            ) : (
              <Text style={[Fonts.text10Bold, { color: isWaiting ? colour : Colors.white }]}>{index}</Text>
            )}
          </View>
        }
        content={
          <View style={[styles.words, isWaiting && isLast && styles.end]}>
            <Text style={[isDoing ? Fonts.text16Bold : Fonts.text14, { color: colour }]}>{text.toUpperCase()}</Text>
            {isSelected && <Text style={[Fonts.text12Light, Fonts.textItalic]}>{des}</Text>}
            <Text style={[Fonts.text14, isWaiting && { color: colour }]}>{date}</Text>
          </View>
        }
      />
    </Touchable>
  );
}

export default memo(TrackingTimeItem);

/**
 * Has an entry for each value of `StepState`; a further state needs one here too. Done steps use
 * the same green for the circle's ground, on which their number is white.
 */
const COLOURS = {
  [StepState.done]: Colors.eucalyptus,
  [StepState.doing]: '#299fff',
  [StepState.waiting]: '#707070',
};

const styles = StyleSheet.create({
  circle: {
    width: scale(20),
    height: scale(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: scale(10),
  },
  done: { backgroundColor: Colors.eucalyptus },
  watch: { width: scale(10), height: scale(10) },
  words: { minHeight: scale(60), paddingBottom: scale(16) },
  end: { marginBottom: 60 },
});
