import { StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import TryAgain from '../../components/loading/TryAgain';
import { Fading, Media } from '../../components/skeletons/blocks';
import type { Load } from '../../core/booking/load';
import type { ConsultationMethod } from '../../core/booking/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { meetingType } from '../../foundation/constants/booking';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ChannelRow from '../channel/ChannelRow';
import ListenerRows from '../channel/ListenerRows';
import type { Listening } from '../channel/useListener';

interface Props {
  channels: Load<ConsultationMethod[]>;
  chosen?: ConsultationMethod;
  listening: Listening;
  isForQuestions: boolean;
  onPress: (channel: ConsultationMethod) => void;
  retry: () => void;
}

/** In person, by phone or by video; and whom the counsellor calls. */
export default function ChannelStep({ channels, chosen, listening, isForQuestions, onPress, retry }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { listener, edit, hasFailed, reload } = listening;
  if (channels.is === 'failed') return <TryAgain onPress={retry} />;
  if (channels.is !== 'there') {
    return (
      <Fading>
        {[0, 1, 2].map((row) => (
          <Media key={row} style={styles.holder} />
        ))}
      </Fading>
    );
  }

  const choose = (channel: ConsultationMethod) => {
    onPress(channel);
    if (channel.meeting_type === meetingType.online && listener && !listener.phone) edit(listener);
  };
  const lacksNumber = chosen && chosen.meeting_type !== meetingType.online && !listener?.phone;

  return (
    <View role="radiogroup" aria-label={t('booking.choose_consultation_channel')}>
      {channels.content.map((channel) => {
        const isChosen = channel.id === chosen?.id;
        return (
          <Card key={channel.id} isChosen={isChosen}>
            <ChannelRow
              channel={channel}
              isChosen={isChosen}
              onPress={() => choose(channel)}
              eventName={AnalyticTracking.booking.SELECT_A_CHANNEL_BOOKING}
              eventParams={{ ...(isForQuestions && { type_of_consultation: 'Q_AND_A' }), channel }}
              testID={`channel-${channel.id}`}
            />
            {isChosen && channel.meeting_type === meetingType.online && (
              <ListenerRows listening={listening} channel={channel} />
            )}
            {isChosen && lacksNumber && hasFailed && <TryAgain isPart onPress={reload} />}
            {isChosen && lacksNumber && listener && (
              <Touchable style={styles.missing} onPress={() => edit(listener)} testID="add-number">
                <Text style={[Fonts.text14Semi, { color: Colors.janitor }]}>
                  {t('booking.please_add_phone_number')}
                </Text>
              </Touchable>
            )}
          </Card>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { height: scale(92), marginBottom: scale(16), borderRadius: scale(10) },
  missing: { justifyContent: 'center', minHeight: scale(44), marginLeft: scale(34) },
});
