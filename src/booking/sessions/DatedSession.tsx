import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import { testSelector } from '../../components/testSelector';
import type { Appointment, BookableProfile } from '../../core/booking/records';
import { ownReportNames } from '../../core/booking/sessionReports';
import { slotOf } from '../../core/booking/slotOf';
import { useSlotTexts } from '../../core/booking/slotText';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import DayMark from './DayMark';

interface Props {
  session: Appointment;
  position: number;
  isToday: boolean;
  onPress: (session: Appointment) => void;
}

/** A session to come, with the reports of each person. */
function DatedSession({ session, position, isToday, onPress }: Props) {
  const { Fonts } = useTheme();
  const { slotText } = useSlotTexts();
  const people: Pick<BookableProfile, 'customer' | 'test_reports' | 'test_report_ids'>[] = session.is_family
    ? arrayFormat(session.family_members)
    : [session];
  return (
    <View style={styles.row}>
      <View style={styles.day}>
        <DayMark date={session.scheduled_at} />
      </View>
      <Card
        isChosen={isToday}
        style={styles.card}
        onPress={() => onPress(session)}
        eventName={AnalyticTracking.booking.CLICK_SHOW_SESSION_INFO}
        eventParams={{ session: session.id }}
        {...testSelector(`upcoming-item-${position}`)}
      >
        <Text style={[Fonts.text16Semi, isToday && styles.today]}>{slotText(slotOf(session))}</Text>
        {people.map((person, index) => (
          <View key={index} style={styles.person}>
            <SvgIcon name="icon_user" width={scale(12)} style={styles.icon} />
            <View style={styles.words}>
              <Text nOfLines={1} style={Fonts.text14Semi}>
                {person.customer?.name}
              </Text>
              <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{ownReportNames(person)}</Text>
            </View>
          </View>
        ))}
      </Card>
    </View>
  );
}

export default memo(DatedSession);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  day: { alignItems: 'center', width: 44, marginRight: scale(12), paddingTop: scale(14) },
  card: { flex: 1 },
  today: { color: Colors.janitor },
  person: { flexDirection: 'row', marginTop: scale(8) },
  icon: { marginTop: scale(5), marginRight: scale(8) },
  words: { flex: 1 },
});
