/*
 * Draws the round badge with the day of a step. The formatted month decides about everything: if
 * it is empty, neither text nor fill is drawn, yet the circle keeps its size and the column its
 * width. Only the current step gets a filled ground, whose colour tells whether it has failed.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import { useFormats } from '../../foundation/formats/useFormats';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  date?: string;
  /** The sample is there now. */
  isCurrent: boolean;
  hasFailed: boolean;
}

/** Month over day in a circle, which keeps its place without a date. */
export default function DateBadge({ date, isCurrent, hasFailed }: Props) {
  const { dateFormat } = useFormats();
  const { Fonts } = useTheme();
  const month = dateFormat(date, 'MMM').toUpperCase();
  const isMarked = isCurrent && Boolean(month);
  const colour = { color: isMarked ? Colors.white : Colors.gray20 };
  const ground = hasFailed ? Colors.crimsonColor : Colors.lightBlue;
  return (
    <View style={[styles.badge, isMarked && { backgroundColor: ground }]}>
      {Boolean(month) && (
        <>
          <Text style={[Fonts.text10Semi, month.length > LONGEST && styles.long, colour]}>{month}</Text>
          <Text style={[Fonts.text14Semi, styles.day, colour]}>{dateFormat(date, 'DD')}</Text>
        </>
      )}
    </View>
  );
}

/**
 * Shared with the step's row, which uses it as the height of the mark's head and the least height
 * of a closed card, so that the three line up.
 */
export const BADGE = percentOfWidth(12.22);
/**
 * In characters: a month text of four keeps the normal size, one of five gets the smaller type.
 */
const LONGEST = 4;

const styles = StyleSheet.create({
  badge: { width: BADGE, height: BADGE, borderRadius: BADGE / 2, alignItems: 'center', justifyContent: 'center' },
  long: { fontSize: scale(9) },
  day: { lineHeight: scale(17), paddingTop: 0 },
});
