/*
 * Covers the screen with a success message that sets a person's former number against the new one.
 * Both records go through the same `NumberLine`, so they are written alike. The page keeps no
 * state and does not close itself: back and the button both call `onClose`, and the owner has to
 * take it away.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { LiteCustomer } from '../../core/profiles/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import DialogBox from '../layers/DialogBox';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import LayerTitle from '../layers/LayerTitle';

interface Props {
  /** The person before the change and after it. */
  former: LiteCustomer;
  /**
   * Its name is shown again beside the new number, so it has to be a full record and not just the
   * changed fields.
   */
  updated: LiteCustomer;
  /** Where the number can be found later. */
  note?: string;
  buttonTitle: string;
  /**
   * Serves the button as well as going back, so it must work for both.
   */
  onClose: () => void;
  /**
   * Handed to the button alone; going back does not pass it on.
   */
  eventName?: string;
}

/** A page over everything that tells of a changed contact number. */
export default function ContactUpdated({ former, updated, note, buttonTitle, onClose, eventName }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  return (
    <Floating level={Level.dialog} onBack={onClose}>
      <DialogBox style={styles.page} testID="contact-updated">
        <View style={styles.message}>
          <Image source={Images.IC_CREATE_SUCCESSFUL} style={styles.picture} resizeMode="contain" />
          <LayerTitle style={[Fonts.text22Semi, styles.centred, styles.title]}>
            {t('booking.sucessfully_updated_contact')}
          </LayerTitle>
          <NumberLine {...former} />
          <Text style={styles.gray}>{t('booking.has_been_changed')}</Text>
          <NumberLine {...updated} />
          {note && <Text style={[styles.gray, styles.centred]}>{note}</Text>}
        </View>
        <Touchable style={Common.button.buttonBottom} onPress={onClose} eventName={eventName}>
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{buttonTitle}</Text>
        </Touchable>
      </DialogBox>
    </Floating>
  );
}

/**
 * Adds the plus itself, so the country code has to come without one: '84' and '912345678' give ':
 * +84 912345678'. Without a national number a dash stands in its place, whatever the country code
 * says, as for a person who had no number before.
 */
function NumberLine({ name, country_code, national_number }: LiteCustomer) {
  const { Fonts } = useTheme();
  return (
    <Text style={[styles.centred, styles.number]}>
      <Text style={Fonts.text16Bold}>{name}</Text>
      {national_number ? `: +${country_code} ${national_number}` : ': –'}
    </Text>
  );
}

/**
 * Used for width and height alike, so the picture's frame stays square.
 */
const PICTURE = scale(120);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: Dimens.navBarPaddingTop,
    paddingHorizontal: 20,
    paddingBottom: Dimens.tabBarPaddingBottom + 20,
    backgroundColor: Colors.white,
  },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: PICTURE, height: PICTURE },
  centred: { textAlign: 'center' },
  title: { marginVertical: 24 },
  number: { marginVertical: 12 },
  gray: { color: Colors.darkGray },
});
