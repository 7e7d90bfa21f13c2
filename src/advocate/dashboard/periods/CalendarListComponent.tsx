import dayjs from 'dayjs';
import { FlatList, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { calendarNames } from './calendarNames';
import RangeCell from './RangeCell';
import { bandOf, DAY, MONTH, nextRange, type Range, weeksOf } from './ranges';

interface Props {
  value: Range;
  onChange: (days: Range) => void;
}

/** Before this one. */
const MONTHS = 36;

/** Days of the last three years until today, of which one or a range is chosen. */
export default function CalendarListComponent({ value, onChange }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const names = calendarNames(useAppSelector(({ app }) => app.language));
  const thisMonth = dayjs().startOf('month');
  const months = Array.from({ length: MONTHS + 1 }, (_, index) =>
    thisMonth.subtract(MONTHS - index, 'month').format(MONTH),
  );
  const today = dayjs().format(DAY);

  /** The Tab key stops once in each month. */
  const stopIn = (month: string) => [value[0], today].find((day) => day?.startsWith(month)) ?? `${month}-01`;

  const renderMonth = ({ item: month }: { item: string }) => {
    const name = `${names.months[Number(month.slice(5)) - 1]} ${month.slice(0, 4)}`;
    return (
      <View style={styles.month} role="toolbar" aria-label={name}>
        <Text style={[Fonts.text16Semi, styles.name]}>{name}</Text>
        {weeksOf(month).map((week, index) => (
          <View key={index} style={styles.week}>
            {week.map((day, place) =>
              day === undefined ? (
                <View key={place} style={styles.place} />
              ) : (
                <RangeCell
                  key={place}
                  look="day"
                  text={String(Number(day.slice(8)))}
                  label={dateFormat(day, 'LL')}
                  width={WIDTH}
                  size={SIZE}
                  band={bandOf(value, day)}
                  isChosen={value.includes(day)}
                  isToday={day === today}
                  isOff={day > today}
                  focusable={day === stopIn(month)}
                  onPress={() => day <= today && onChange(nextRange(value, day))}
                  eventName={AnalyticTracking.advocate.SELECT_DAY_EXPORT}
                  eventParams={{ dateString: day }}
                  testID={`day_${day}`}
                />
              ),
            )}
          </View>
        ))}
      </View>
    );
  };

  return (
    <View>
      <Text style={styles.choice}>
        {t('affiliate.select_time_export')}
        <Text style={Fonts.text16Bold}>{value.map((day) => dateFormat(day, 'DD/MM/YY')).join(' - ')}</Text>
      </Text>
      <View style={[styles.week, styles.days]}>
        {names.days.map((day, index) => (
          <Text key={index} style={[Fonts.text14Semi, styles.day]} aria-hidden>
            {day}
          </Text>
        ))}
      </View>
      <FlatList
        data={months}
        renderItem={renderMonth}
        keyExtractor={(month) => month}
        extraData={value}
        getItemLayout={(_, index) => ({ length: HEIGHT, offset: HEIGHT * index, index })}
        initialScrollIndex={MONTHS}
        initialNumToRender={2}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
    </View>
  );
}

const WIDTH = percentOfWidth(100) / 7;
const SIZE = scale(30);
const GAP = scale(2);
const HEAD = scale(28);
/** With six weeks. */
const HEIGHT = HEAD + 6 * (SIZE + GAP);

const styles = StyleSheet.create({
  choice: { marginHorizontal: 15, marginBottom: scale(12) },
  week: { flexDirection: 'row', marginBottom: GAP },
  days: { marginBottom: 0, borderBottomWidth: 1, borderBottomColor: 'rgba(0, 0, 0, 0.1)' },
  day: { width: WIDTH, textAlign: 'center', lineHeight: scale(30), color: readable(Colors.disable) },
  list: { height: scale(330), flexGrow: 0 },
  month: { height: HEIGHT },
  name: { height: HEAD, textAlign: 'center' },
  place: { width: WIDTH, height: SIZE },
});
