import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import type { Appointment } from '../../core/booking/records';
import { slotOf } from '../../core/booking/slotOf';
import { useSlotTexts } from '../../core/booking/slotText';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import StatusPill from '../sessionDetail/StatusPill';
import ForWhom from './ForWhom';

interface Props {
  session: Appointment;
  onPress: (session: Appointment) => void;
  /** The paid page draws kind and person in gray, with a higher pill. */
  isGray?: boolean;
}

function PastSession({ session, onPress, isGray = false }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { formatDateDisplay } = useFormats();
  const { slotText } = useSlotTexts();
  const colour = isGray && Fonts.textDavyGrey;
  const day = formatDateDisplay(session.scheduled_at, false);
  const time = slotText(slotOf(session));
  return (
    <Card
      onPress={() => onPress(session)}
      eventName={AnalyticTracking.booking.CLICK_SHOW_SESSION_INFO}
      eventParams={{ session: session.id }}
      testID={`past-item-${session.id}`}
    >
      <Text style={[Fonts.text16Semi, colour]}>
        {t(session.is_family ? 'booking.family_session' : 'booking.consultation_session')}
      </Text>
      <ForWhom session={session} style={colour} />
      <View style={styles.foot}>
        <Text style={[Fonts.text12, Fonts.textDimGray]}>{day ? t('booking.time_at', { day, time }) : time}</Text>
        <StatusPill status={session.status} height={isGray ? 25 : 20} />
      </View>
    </Card>
  );
}

export default memo(PastSession);

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(4),
    minHeight: scale(25),
    marginTop: scale(6),
  },
});
