import dayjs from 'dayjs';
import { useState } from 'react';
import { Image, PanResponder, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useFormats } from '../../../foundation/formats/useFormats';
import { Language } from '../../../foundation/texts/i18n';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import RangeCell from './RangeCell';
import { bandOf, MONTH, nextRange, type Range } from './ranges';

interface Props {
  value: Range;
  onChange: (months: Range) => void;
  /** One month alone. */
  isSingle?: boolean;
}

const events = AnalyticTracking.advocate;
const FIRST = '2018-01';
const ROWS = [0, 6];
const SWIPE = { speed: 0.3, across: 5, aside: 80 };

/** Months since 2018, year by year, of which one or a range is chosen. */
export default function MonthPicker({ value, onChange, isSingle = false }: Props) {
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const isVietnamese = useAppSelector(({ app }) => app.language === Language.VN);
  const last = dayjs().format(MONTH);
  const [firstYear, lastYear] = [FIRST, last].map((month) => Number(month.slice(0, 4))) as [number, number];
  const [year, setYear] = useState(lastYear);
  const turn = (by: number) => setYear((shown) => Math.min(Math.max(shown + by, firstYear), lastYear));

  const [swipe] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > SWIPE.across && Math.abs(dx) > Math.abs(dy),
      onPanResponderRelease: (_, { dx, dy, vx }) => {
        if (Math.abs(vx) > SWIPE.speed && Math.abs(dy) < SWIPE.aside) turn(dx < 0 ? 1 : -1);
      },
    }),
  );

  const press = (month: string) => {
    if (month < FIRST || month > last) return;
    onChange(isSingle ? [month] : nextRange(value, month));
  };

  const arrow = (by: 1 | -1) => {
    const target = year + by;
    const isOff = target < firstYear || target > lastYear;
    return (
      <Touchable
        style={styles.arrow}
        onPress={() => turn(by)}
        accessibilityLabel={String(target)}
        aria-disabled={isOff}
        eventName={by > 0 ? events.SELECT_NEXT_MONTH_EXPORT : events.SELECT_PREVIOUS_MONTH_EXPORT}
        testID={by > 0 ? 'next-year' : 'previous-year'}
      >
        <Image
          // Safari keeps the colour in which it has drawn a picture first
          key={isOff ? 'off' : 'on'}
          source={by > 0 ? Images.IC_RIGHT_ARROW_DB : Images.IC_LEFT_ARROW}
          tintColor={isOff ? Colors.disable : Colors.gray20}
          style={styles.arrowPicture}
          resizeMode="contain"
          alt=""
        />
      </Touchable>
    );
  };

  return (
    <View {...swipe.panHandlers}>
      <View style={styles.head}>
        {arrow(-1)}
        <Text style={[Fonts.text16Semi, styles.year]}>{year}</Text>
        {arrow(1)}
      </View>
      {ROWS.map((first) => (
        <View key={first} style={styles.row}>
          {Array.from({ length: 6 }, (_, index) => {
            const month = `${year}-${String(first + index + 1).padStart(2, '0')}`;
            const isChosen = value.includes(month);
            return (
              <RangeCell
                key={month}
                look="month"
                text={isVietnamese ? `Th${first + index + 1}` : dateFormat(month, 'MMM')}
                label={dateFormat(month, 'MMMM YYYY')}
                width={percentOfWidth(100) / 6}
                size={scale(40)}
                band={bandOf(value, month)}
                isChosen={isChosen}
                isOff={month < FIRST || month > last}
                onPress={() => press(month)}
                eventName={isChosen ? events.SELECT_NEXT_MONTH_EXPORT : events.DELETE_MONTH_EXPORT}
                eventParams={{ month }}
                testID={`month_${month}`}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: scale(56) },
  arrow: { width: scale(60), height: scale(44), alignItems: 'center', justifyContent: 'center' },
  arrowPicture: { width: 18, height: 11 },
  year: { width: scale(52), textAlign: 'center', color: Colors.gray20 },
  row: { flexDirection: 'row', marginBottom: scale(12) },
});
