/*
 * Joins the sheet for a new number with the dialog for its code, both driven by
 * `useContactNumber`. The owner opens the sheet through `refModalPhone`; submitting sends a code,
 * and once that has worked the dialog appears beside the sheet. Closing the sheet gives up the
 * request and the dialog with it. Choosing a country interrupts this: the sheet closes, another
 * screen comes up, and the sheet opens again when this screen regains focus.
 */
import { NavigationContext } from '@react-navigation/native';
import { type Ref, useContext, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserProfile } from '../../core/account/records';
import type { LiteCustomer } from '../../core/profiles/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import PhoneInput from '../inputs/PhoneInput';
import Sheet from '../sheet/Sheet';
import type { SheetHandle } from '../sheet/SheetProps';
import CodeDialog from './CodeDialog';
import { useContactNumber } from './useContactNumber';

interface Props {
  /** Opens and closes the sheet. */
  refModalPhone: Ref<SheetHandle>;
  /** The tested person whose number changes. */
  customer?: LiteCustomer;
  /**
   * Only used to tell where the code went; the number being changed comes from `customer`.
   */
  userprofile: Pick<UserProfile, 'phone' | 'phone_country_code' | 'phone_national_number'>;
  /** Called once sheet and dialog have gone. */
  onChanged: (updated: LiteCustomer) => void;
}

const { CANCEL_UPDATE_CONTACT_NUMBER, UPDATE_CONTACT_NUMBER } = AnalyticTracking.profile;

/** A sheet that changes a tested person's contact number, and the dialog that confirms it with a one-time code. */
export default function ModalUpdatePhone({ refModalPhone, customer, userprofile, onChanged }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  // The component closes and reopens the sheet on its own too, so it keeps a ref of its own and
  // gives the owner a handle built on it.
  const sheet = useRef<SheetHandle>(null);
  const number = useContactNumber({ customer, closeSheet: () => sheet.current?.close(), onChanged });
  const { form, dialCode } = number;

  // Without a dependency list the handle is renewed after each render, so `open` calls the latest
  // `reset` and not one from an earlier render.
  useImperativeHandle(refModalPhone, () => ({
    open: () => {
      // An owner's opening starts afresh, without what was typed last time. The return from the
      // list of countries opens the inner sheet directly and so keeps the typed number.
      number.reset();
      sheet.current?.open();
    },
    close: () => sheet.current?.close(),
  }));

  // The list of countries is a screen, so the sheet makes room for it and comes back with the user
  const screen = useContext(NavigationContext);
  // A ref, since the focus listener outlives single renders and has to read the value of the
  // moment.
  const isChoosing = useRef(false);
  useEffect(
    () =>
      screen?.addListener('focus', () => {
        // Focus also comes back from other screens; without the flag each such return would open
        // the sheet unasked.
        if (isChoosing.current) sheet.current?.open();
        isChoosing.current = false;
      }),
    [screen],
  );
  const chooseCountry = () => {
    // Set before leaving, so that the next focus finds it.
    isChoosing.current = true;
    sheet.current?.close();
    dialCode.chooseCountry();
  };

  // `chooseCountry` follows the spread of `dialCode` and so replaces the plain one, which would
  // leave the sheet open. Enter checks `isChanged` itself, because the disabled button does not
  // stop the keyboard. In the dialog `phone` falls back to the new number when the user has none.
  return (
    <>
      <Sheet
        ref={sheet}
        title={t('booking.update_contact_number')}
        contentStyle={styles.content}
        onClose={number.giveUp}
        testID="update-contact-number"
      >
        {!customer?.phone && <Text style={[Fonts.text14, styles.note]}>{t('booking.please_add_phone_number')}</Text>}
        <Text style={[Fonts.text14, styles.label]}>{t('full_name')}</Text>
        <Text style={Fonts.text16Semi}>{customer?.name}</Text>
        <Text style={[Fonts.text14, styles.label, styles.fieldLabel]}>{t('contact_number')}</Text>
        <PhoneInput
          {...dialCode}
          chooseCountry={chooseCountry}
          form={form}
          field="phone"
          placeholder={t('phone_profile_holder')}
          accessibilityLabel={t('contact_number')}
          onEnter={() => number.isChanged && number.submit()}
        />
        <View style={styles.buttons}>
          <Touchable
            style={[Common.button.buttonOutline, styles.button]}
            onPress={() => sheet.current?.close()}
            eventName={CANCEL_UPDATE_CONTACT_NUMBER}
          >
            <Text style={[Fonts.text16Semi, styles.cancel]}>{t('cancel')}</Text>
          </Touchable>
          <Touchable
            style={[Common.button.buttonBottom, styles.button]}
            onPress={number.submit}
            disable={!number.isChanged}
            loading={number.isLoading}
            eventName={UPDATE_CONTACT_NUMBER}
            testID="submit-contact-number"
          >
            <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('booking.submit')}</Text>
          </Touchable>
        </View>
      </Sheet>
      {number.isAskingForCode && <CodeDialog {...number} phone={ownPhone(userprofile) || number.newPhone} />}
    </>
  );
}

/**
 * The country code is used as it comes, with its plus: '+84' and '901234567' give '+84 901234567'.
 * Without a national number the whole `phone` is taken, which may be empty.
 */
const ownPhone = ({ phone, phone_country_code, phone_national_number }: Props['userprofile']): string =>
  phone_national_number ? `${phone_country_code} ${phone_national_number}` : phone;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: Dimens.tabBarPaddingBottom + 20 },
  note: { marginTop: 8, color: Colors.risk },
  label: { marginTop: 16, marginBottom: 2, color: Colors.darkGray },
  fieldLabel: { marginBottom: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
  cancel: { color: Colors.janitor },
});
