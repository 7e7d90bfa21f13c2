/*
 * Shows the channels as cards, and under the chosen one what is needed to call somebody. A press
 * goes two ways: `onPress` reports the channel to the page, and `channelPressed` makes the
 * listener's hook check for a missing number. Neither the channel nor the listener is kept here;
 * both come back as props.
 */
import { StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Loaded, { type LoadedRecord } from '../../components/loading/Loaded';
import TryAgain from '../../components/loading/TryAgain';
import { Fading, Media } from '../../components/skeletons/blocks';
import { isByPhone } from '../../core/booking/isByPhone';
import type { ConsultationMethod } from '../../core/booking/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import ChannelRow from '../channel/ChannelRow';
import ListenerRows, { MissingNumber } from '../channel/ListenerRows';
import type { Listening } from '../channel/useListener';

interface Props {
  channels: LoadedRecord<ConsultationMethod[]>;
  chosen?: ConsultationMethod;
  listening: Listening;
  isForQuestions: boolean;
  onPress: (channel: ConsultationMethod) => void;
}

/** In person, by phone or by video; and whom the counsellor calls. */
export default function ChannelStep({ channels, chosen, listening, isForQuestions, onPress }: Props) {
  const { t } = useTexts();
  // Three blocks hold the place while the channels load.
  const holder = (
    <Fading>
      {[0, 1, 2].map((row) => (
        <Media key={row} style={styles.holder} />
      ))}
    </Fading>
  );
  return (
    <Loaded page={channels} loading={holder}>
      {(offered) => (
        <View role="radiogroup" aria-label={t('booking.choose_consultation_channel')}>
          {offered.map((channel) => {
            const isChosen = channel.id === chosen?.id;
            // The chosen channel by phone gets the whole list of persons. Another chosen one gets
            // just the link for a missing number, and a retry of its own, because the list that
            // would otherwise show the failed load isn't drawn there.
            return (
              <Card key={channel.id} isChosen={isChosen}>
                <ChannelRow
                  channel={channel}
                  isChosen={isChosen}
                  onPress={() => {
                    // Sets the channel that the check below is about.
                    onPress(channel);
                    // Raises a flag which an effect reads after the render, so the check sees the
                    // channel set by this press. As it hangs on the press and not on a change,
                    // pressing the chosen channel again asks for the number again.
                    listening.channelPressed();
                  }}
                  eventName={AnalyticTracking.booking.SELECT_A_CHANNEL_BOOKING}
                  eventParams={{ ...(isForQuestions && { type_of_consultation: 'Q_AND_A' }), channel }}
                  testID={`channel-${channel.id}`}
                />
                {isChosen && isByPhone(channel) && <ListenerRows listening={listening} channel={channel} />}
                {isChosen && !isByPhone(channel) && (
                  <View style={styles.missing}>
                    {listening.people.hasFailed && <TryAgain isPart onPress={listening.people.reload} />}
                    <MissingNumber listening={listening} />
                  </View>
                )}
              </Card>
            );
          })}
        </View>
      )}
    </Loaded>
  );
}

/**
 * The indent of 34 is the one that `ListenerRows` gives its rows, so the link stands in the same
 * place under either kind of channel.
 */
const styles = StyleSheet.create({
  holder: { height: scale(92), marginBottom: scale(16), borderRadius: scale(10) },
  missing: { marginLeft: scale(34) },
});
