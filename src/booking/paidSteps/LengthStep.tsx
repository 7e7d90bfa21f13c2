import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import RadioButton from '../../components/choices/RadioButton';
import Dialog from '../../components/dialog/Dialog';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { BookingDuration, BookingDurations } from '../../core/booking/records';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { MISSING_TEXT, readNumber } from '../../foundation/formats/missing';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { durationPrice, isQuiteShort } from './durationTexts';

interface Props {
  durations: BookingDurations;
  chosen?: BookingDuration;
  onPress: (duration: BookingDuration) => void;
}

/** Consultation time that the user owns, and what can be bought. */
export function LengthEditor({ durations, chosen, onPress }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { pluralizeString } = useFormats();
  const [asked, setAsked] = useState<BookingDuration>();
  const [isAsking, setAsking] = useState(false);
  const tracks = arrayFormat(durations.tracks);
  const products = arrayFormat(durations.products);
  const isForSaleOnly = products.length > 0 && tracks.length === 0;

  const press = (duration: BookingDuration) => {
    if (!isQuiteShort(duration, durations)) return onPress(duration);
    setAsked(duration);
    setAsking(true);
  };
  const row = (kind: 'track' | 'product') => (duration: BookingDuration, index: number) =>
    !duration.is_hidden &&
    // Nobody books a session of which nothing tells how long it is
    lengthText(duration, '', kind === 'track') && (
      <LengthRow
        key={index}
        duration={duration}
        isOwned={kind === 'track'}
        isChosen={duration === chosen}
        onPress={() => press(duration)}
        eventParams={{ [isForSaleOnly ? 'session' : 'service']: duration.name }}
        testID={`${kind}-item${index}`}
      />
    );

  return (
    <View role="radiogroup" aria-label={t('booking.select_duration')}>
      {isForSaleOnly ? (
        products.map(row('product'))
      ) : (
        <>
          <Text style={[Fonts.text14, Fonts.textDavyGrey]}>
            {pluralizeString(tracks.length, 'booking.duration_you_have', 'booking.durations_you_have')}
          </Text>
          {tracks.map(row('track'))}
          <View style={styles.forSale}>
            <Text style={Fonts.text14Semi}>{t('booking.buy_duration')}</Text>
            {products.map(row('product'))}
          </View>
        </>
      )}
      <Dialog
        isOpen={isAsking}
        title={t('booking.mins_is_quite_short', { m: asked?.duration ?? 0 })}
        text={t('booking.as_your_report_contains')}
        onClose={() => setAsking(false)}
        testID="quite-short"
        buttons={[
          { title: t('booking.change'), onPress: () => setAsking(false) },
          {
            title: t('booking.it_fine'),
            kind: 'outline',
            onPress: () => {
              setAsking(false);
              if (asked) onPress(asked);
            },
          },
        ]}
      />
    </View>
  );
}

interface RowProps {
  duration: BookingDuration;
  isOwned: boolean;
  isChosen: boolean;
  onPress: () => void;
  eventParams: Record<string, unknown>;
  testID: string;
}

const lengthText = ({ name, duration }: BookingDuration, minutes: string, isOwned = false) =>
  duration && (isOwned || !name) ? `${duration}${minutes}` : (name ?? '');

function LengthRow({ duration, isOwned, isChosen, ...others }: RowProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currency = useMultiCurrency();
  const isPriced = isOwned || readNumber(duration.price) !== undefined;
  return (
    <Touchable
      {...others}
      style={styles.row}
      disable={!duration.is_valid || !isPriced}
      role="radio"
      aria-checked={isChosen}
      eventName={AnalyticTracking.booking.BOOKING_SELECT_SESSION_LENGTH}
    >
      <RadioButton isSelect={isChosen} style={styles.mark} />
      <View style={styles.words}>
        <View style={styles.names}>
          <Text style={Fonts.text16Semi}>{lengthText(duration, t('minutes'), isOwned)}</Text>
          {duration.is_recommended && (
            <View style={styles.pill}>
              <Text style={[Fonts.text12Semi, Fonts.textWhite]}>{t('booking.recommended')}</Text>
            </View>
          )}
        </View>
        {duration.is_recommended && (
          <Text style={[Fonts.text12, Fonts.textDavyGrey]}>{t('booking.best_suited_for_reports')}</Text>
        )}
      </View>
      {!isOwned && <Text style={Fonts.text16Semi}>{isPriced ? durationPrice(duration, currency) : MISSING_TEXT}</Text>}
    </Touchable>
  );
}

export function LengthSummary({ duration }: { duration: BookingDuration }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currency = useMultiCurrency();
  return (
    <View style={styles.summary}>
      <Text style={[Fonts.text14, styles.words]}>{lengthText(duration, t('minutes'))}</Text>
      <Text style={Fonts.text16Semi}>{durationPrice(duration, currency)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52), paddingVertical: scale(8) },
  mark: { marginRight: scale(14) },
  words: { flex: 1, marginRight: scale(12) },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scale(8) },
  pill: {
    justifyContent: 'center',
    height: scale(20),
    paddingHorizontal: scale(8),
    borderRadius: scale(10),
    backgroundColor: Colors.janitor,
  },
  forSale: {
    // From edge to edge of the card and down to its end, within its border
    marginHorizontal: 1 - scale(16),
    marginTop: scale(4),
    marginBottom: 1 - scale(16),
    borderBottomLeftRadius: scale(9),
    borderBottomRightRadius: scale(9),
    paddingHorizontal: scale(16),
    paddingVertical: scale(12),
    backgroundColor: Colors.brilliantWhite,
  },
  summary: { flexDirection: 'row', alignItems: 'center' },
});
