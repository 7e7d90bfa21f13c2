import { View } from 'react-native';
import Text from '../../components/elements/Text';
import { isByPhone } from '../../core/booking/isByPhone';
import type { ConsultationMethod } from '../../core/booking/records';
import type { LiteCustomer } from '../../core/profiles/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { writtenNumber } from '../cards/consultationTexts';
import ChannelRow from '../channel/ChannelRow';
import ListenerRows from '../channel/ListenerRows';
import type { Listening } from '../channel/useListener';

interface Props {
  channels: ConsultationMethod[];
  chosen?: ConsultationMethod;
  listening: Listening;
  onPress: (channel: ConsultationMethod) => void;
}

export function ChannelEditor({ channels, chosen, listening, onPress }: Props) {
  const { t } = useTexts();
  return (
    <View role="radiogroup" aria-label={t('booking.choose_consultation_channel')} style={{ gap: scale(16) }}>
      {channels.map((channel, index) => {
        const isChosen = channel.id === chosen?.id;
        return (
          <View key={channel.id}>
            <ChannelRow
              channel={channel}
              isChosen={isChosen}
              onPress={() => {
                onPress(channel);
                listening.channelPressed();
              }}
              eventName={AnalyticTracking.booking.BOOKING_SELECT_CONSULTATION_CHANNEL}
              eventParams={{ channel }}
              testID={`channel-item${index}`}
            />
            {isChosen && isByPhone(channel) && <ListenerRows listening={listening} channel={channel} />}
          </View>
        );
      })}
    </View>
  );
}

export function ChannelSummary({ channel, listener }: { channel: ConsultationMethod; listener?: LiteCustomer }) {
  const { Fonts } = useTheme();
  return (
    <>
      <Text style={Fonts.text14Semi}>{channel.name}</Text>
      <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{channel.text}</Text>
      {isByPhone(channel) && listener && (
        <Text style={Fonts.text14}>
          <Text style={Fonts.text14Semi}>{listener.name}</Text>
          {`: ${writtenNumber(listener)}`}
        </Text>
      )}
    </>
  );
}
