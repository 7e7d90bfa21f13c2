import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import DashedLine from '../../../components/charts/DashedLine';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { moneyText } from '../../../foundation/formats/missing';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import type { ChartMonth, MonthLabel } from './months';

interface Props {
  month: MonthLabel;
  /** Heights of revenue and earnings. */
  columns: readonly number[];
  /** From this month's place to the next one's. */
  width: number;
  plotHeight: number;
  place: number;
  /** Its label is raised. */
  isHighlighted: boolean;
  /** Another month is chosen. */
  isGrey: boolean;
  /** After the newest month there is nothing yet. */
  isAhead: boolean;
  onChoose: (month: MonthLabel) => void;
}

const COLORS = [Colors.lightBlue, Colors.greenApple] as const;

const isJanuary = ({ month }: ChartMonth) => month.endsWith('-01');

/** One month of the chart, pressed as a whole. */
function MonthColumns(props: Props) {
  const { month, columns, width, plotHeight, place, isHighlighted, isGrey, isAhead, onChoose } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const left = width * place - LABEL_LEFT;
  const { revenue, earnings } = month.data;
  const amounts = [
    `${t('affiliate.revenue')} ${moneyText(revenue)}`,
    // Only where their column shows
    ...(columns.length > 1 ? [`${t('affiliate.earnings')} ${moneyText(earnings)}`] : []),
  ];
  return (
    <>
      {isJanuary(month.data) && (
        <View style={[styles.newYear, { left: left - scale(6) }]} pointerEvents="none">
          <DashedLine isVertical color={Colors.disable} style={{ height: plotHeight }} />
          <Text style={[Fonts.text10, styles.year]}>{month.data.month.slice(0, 4)}</Text>
        </View>
      )}
      <Touchable
        style={[styles.month, { left, width }]}
        onPress={() => onChoose(month)}
        accessibilityRole="radio"
        aria-checked={isHighlighted}
        accessibilityLabel={[dateFormat(month.data.month, 'MMMM YYYY'), ...(isAhead ? [] : amounts)].join(', ')}
        testID={`chart-month-${month.data.month}`}
      >
        <View style={{ height: plotHeight }}>
          {columns.map((height, series) => (
            <View
              key={series}
              style={[
                styles.column,
                {
                  left: LABEL_LEFT - 10 + 12 * series,
                  height,
                  backgroundColor: isGrey ? Colors.disable : COLORS[series],
                },
              ]}
            />
          ))}
        </View>
        <View style={[styles.label, isHighlighted && styles.highlighted]}>
          <Text
            nOfLines={1}
            style={[Fonts.text12Semi, styles.name, isAhead && styles.ahead, isHighlighted && Fonts.textWhite]}
          >
            {month.label}
          </Text>
        </View>
      </Touchable>
    </>
  );
}

export default memo(MonthColumns);

/** A label begins left of its month's place, so that it stands under the columns. */
const LABEL_LEFT = scale(18);

const styles = StyleSheet.create({
  month: { position: 'absolute', top: 0 },
  column: { position: 'absolute', bottom: 0, width: 10, borderTopLeftRadius: 2, borderTopRightRadius: 2 },
  label: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scale(20),
    marginTop: scale(12),
    marginBottom: scale(12),
    marginHorizontal: 6,
    borderRadius: scale(3),
    backgroundColor: Colors.white,
  },
  highlighted: { backgroundColor: Colors.lightBlue },
  name: { color: Colors.darkGray, lineHeight: scale(18), paddingTop: 0 },
  ahead: { color: readable(Colors.disable) },
  newYear: { position: 'absolute', top: 0, width: 1 },
  // Upright in the gap between two labels
  year: {
    position: 'absolute',
    bottom: -scale(28),
    left: -scale(7),
    width: scale(28),
    textAlign: 'center',
    color: readable(Colors.disable),
    transform: [{ rotate: '-90deg' }],
  },
});
