import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { testSelector } from '../../components/testSelector';
import type { Appointment } from '../../core/booking/records';
import { slotOf } from '../../core/booking/slotOf';
import { useSlotTexts } from '../../core/booking/slotText';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { meetingType } from '../../foundation/constants/booking';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import DayMark from './DayMark';
import ForWhom from './ForWhom';

interface Props {
  session: Appointment;
  isToday: boolean;
  onPress: (session: Appointment) => void;
}

const channels: Partial<Record<number, TextKey>> = {
  [meetingType.meetUp]: 'booking.meet_up',
  [meetingType.online]: 'booking.online',
};

function UpcomingSession({ session, isToday, onPress }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { slotText } = useSlotTexts();
  const words = isToday && Fonts.textWhite;
  const meeting = session.consultation_method?.meeting_type;
  const channel = channels[meeting ?? 0];

  return (
    <Touchable
      style={styles.row}
      onPress={() => onPress(session)}
      eventName={AnalyticTracking.booking.CLICK_SHOW_SESSION_INFO}
      eventParams={{ session: session.id }}
      {...testSelector(`upcoming-item-${session.id}`)}
    >
      <View style={[styles.badge, isToday && styles.today]}>
        <DayMark date={session.scheduled_at} style={words} />
      </View>
      <View style={[Common.shadowReport, styles.card, isToday && styles.today]}>
        <View style={styles.head}>
          <Text style={[Fonts.text16Semi, styles.time, words]}>{slotText(slotOf(session))}</Text>
          <Text style={[Fonts.text12, words]}>
            {meeting === meetingType.google_meet ? 'Google Meet' : channel && t(channel)}
          </Text>
        </View>
        <Text style={[Fonts.text14, styles.kind, words]}>
          {t(session.is_family ? 'booking.family_session_2' : 'booking.consultation_session_2')}
        </Text>
        <ForWhom session={session} style={words} isNameSemi />
      </View>
    </Touchable>
  );
}

export default memo(UpcomingSession);

const BADGE = 55;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: scale(16) },
  badge: {
    width: BADGE,
    height: BADGE,
    marginRight: scale(8),
    borderWidth: 1,
    borderColor: '#C6D9FA',
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  card: { flex: 1, padding: scale(12), borderRadius: scale(10), backgroundColor: Colors.white },
  today: { borderColor: Colors.lightBlue, backgroundColor: Colors.lightBlue },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scale(8) },
  time: { flexGrow: 1 },
  kind: { marginTop: scale(2) },
});
