/*
 * Lists the persons who can be called, each with a radio mark and a pencil for the number, and
 * adds a link where the current listener has no number. All state lives in `useListener` and
 * arrives as `listening`: a press calls `choose` or `edit`, and the new listener comes back
 * through the props. `MissingNumber` is exported by itself for places that show no list.
 */
import { Image, StyleSheet, View } from 'react-native';
import RadioButton from '../../components/choices/RadioButton';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Loaded from '../../components/loading/Loaded';
import type { ConsultationMethod } from '../../core/booking/records';
import type { LiteCustomer } from '../../core/profiles/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { writtenNumber } from '../cards/consultationTexts';
import type { Listening } from './useListener';

interface Props {
  listening: Listening;
  /** The channel by phone, under which the persons stand. */
  channel: ConsultationMethod;
}

/** Whom the counsellor shall call. */
export default function ListenerRows({ listening, channel }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { people, listener, choose, edit } = listening;
  // Handed to `Loaded` as a function, which gets the list as its argument.
  const rows = (known: LiteCustomer[]) => (
    <View role="radiogroup" aria-label={t('contact_number')} style={styles.rows}>
      {known.map((person) => {
        // The mark follows the listener and not the press. Whoever has no number is sent to `edit`
        // by `choose`, so his row stays unmarked until the number is confirmed. The pencil opens
        // the same sheet for persons who already have a number.
        const isChosen = person.id === listener?.id;
        return (
          <View key={person.id} style={styles.row}>
            <Touchable
              style={styles.person}
              onPress={() => choose(person)}
              role="radio"
              aria-checked={isChosen}
              eventName={AnalyticTracking.booking.SELECT_CUSTOMER_CONTACT_BOOKING}
              eventParams={{ profile: person }}
              testID={`listener-${person.id}`}
            >
              <RadioButton isSelect={isChosen} style={styles.mark} />
              <View style={styles.words}>
                <Text style={Fonts.text14}>
                  <Text style={Fonts.text14Semi}>{person.name}</Text>
                  {person.phone && `: ${writtenNumber(person)}`}
                </Text>
              </View>
            </Touchable>
            <Touchable
              style={styles.edit}
              onPress={() => edit(person)}
              accessibilityLabel={`${t('booking.update_contact_number')}: ${person.name ?? ''}`}
              eventName={AnalyticTracking.profile.SHOW_MODAL_UPDATE_CONTACT_NUMBER}
              eventParams={{ ...channel }}
              testID={`edit-listener-${person.id}`}
            >
              <View style={styles.ring}>
                <Image
                  source={Images.IC_EDIT}
                  tintColor={Colors.lightBlue}
                  style={styles.pencil}
                  resizeMode="contain"
                  alt=""
                />
              </View>
            </Touchable>
          </View>
        );
      })}
      <MissingNumber listening={listening} />
    </View>
  );
  return (
    <Loaded isPart page={people}>
      {rows}
    </Loaded>
  );
}

/** Leads to the number without which nobody gets on. */
export function MissingNumber({ listening: { listener, edit } }: Pick<Props, 'listening'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Without a listener there is nobody to ask about, and with a number nothing is missing.
  if (!listener || listener.phone) return null;
  return (
    <Touchable style={styles.missing} onPress={() => edit(listener)} testID="add-number">
      <Text style={[Fonts.text14Semi, { color: themeColors.janitor }]}>{t('booking.please_add_phone_number')}</Text>
    </Touchable>
  );
}

/**
 * The ring is what one sees, `FINGER` the larger area that takes the press. The area reaches out
 * by 6 on each side of the ring, and the negative margin of (32 - 44) / 2 = -6 (before scaling)
 * takes that back on the right, so the ring ends flush with the row.
 */
const RING = scale(32);
const FINGER = scale(44);

/**
 * `words` stretches over the full height of the row, because its top border is the line between
 * the persons; centred like its neighbours, it would draw the line close to the text.
 */
const styles = StyleSheet.create({
  rows: { marginTop: scale(10), marginLeft: scale(34) },
  row: { flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  mark: { marginRight: scale(14) },
  words: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingVertical: scale(6),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
  edit: {
    width: FINGER,
    height: FINGER,
    marginRight: (RING - FINGER) / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {
    width: RING,
    height: RING,
    borderWidth: 1,
    borderColor: Colors.lightBlue,
    borderRadius: RING / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  missing: { justifyContent: 'center', minHeight: scale(44) },
  pencil: { width: scale(14), height: scale(14) },
});
