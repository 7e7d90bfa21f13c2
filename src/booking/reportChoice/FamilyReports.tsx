import { StyleSheet, View } from 'react-native';
import TickBox from '../../components/choices/TickBox';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { BookableProfile } from '../../core/booking/records';
import { minutesFor, ownReports } from '../../core/booking/sessionReports';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { capitalizeFirstLetter, inOnePiece } from '../../foundation/formats/words';
import type { Id } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  people: BookableProfile[];
  chosen: Id[];
  isForQuestions: boolean;
  onPress: (person: BookableProfile) => void;
}

/** Everybody who can take part, with what is chosen of their reports. */
export default function FamilyReports({ people, ...others }: Props) {
  return (
    <Card style={styles.card}>
      {people.map((person, index) => (
        <PersonRow key={index} person={person} isFirst={index === 0} {...others} />
      ))}
    </Card>
  );
}

function PersonRow(props: Omit<Props, 'people'> & { person: BookableProfile; isFirst: boolean }) {
  const { person, isFirst, chosen, isForQuestions, onPress } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { convertMinutesToHour, convertMinutesToHourShort, pluralizeString } = useFormats();
  const all = ownReports(person);
  const [first, ...more] = all.filter(({ id }) => chosen.includes(id));
  const [minutes, chosenMinutes] = [all, first ? [first, ...more] : []].map((each) => minutesFor(each, isForQuestions));

  const length = minutes ? `(${inOnePiece(convertMinutesToHour(minutes))})` : '';
  const eligible = `${pluralizeString(all.length, 'booking.eligible_report', 'booking.eligible_reports')}${length}`;
  const further = pluralizeString(
    more.length,
    'booking.and_other_report_selected',
    'booking.and_other_reports_selected',
  );
  const selected = more.length
    ? `${first?.name ?? ''}${further}`
    : t('booking.x_selected', { value: first?.name ?? '' });

  return (
    <Touchable
      style={styles.row}
      onPress={() => onPress(person)}
      eventName={AnalyticTracking.booking.CLICK_SELECT_PROFILE}
      eventParams={{ customer: person.customer?.name }}
      testID={`person-${person.customer?.id}`}
    >
      <TickBox isTicked={first !== undefined} style={styles.mark} />
      <View style={[styles.words, !isFirst && styles.line]}>
        <View style={styles.head}>
          <Text nOfLines={1} style={[Fonts.text16Semi, styles.name]}>
            {person.customer?.name}
          </Text>
          {first && chosenMinutes !== undefined && (
            <Text style={Fonts.text14Semi}>{convertMinutesToHourShort(chosenMinutes)}</Text>
          )}
        </View>
        <Text style={[Fonts.text14, Fonts.textDimGray]}>{first ? selected : eligible}</Text>
        {first && <Text style={[Fonts.text14Semi, styles.edit]}>{capitalizeFirstLetter(t('edit'))}</Text>}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  row: { flexDirection: 'row' },
  mark: { marginTop: scale(18), marginRight: scale(14) },
  words: { flex: 1, paddingVertical: scale(16) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  name: { flex: 1 },
  edit: { marginTop: scale(6), color: Colors.janitor },
});
