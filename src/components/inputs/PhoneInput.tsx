/*
 * Puts a button with flag and dial code beside an `AuthInput` for the number. Pressing the button
 * leaves the choice of a country to the caller. A typed text runs through `numberTyped` together
 * with the current dial code before `AuthInput` stores it, so the two parts are read as one
 * number.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfHeight } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import AuthInput from './AuthInput';
import type { AuthInputProps } from './inputProps';
import { numberTyped } from './phoneNumber';
import type { DialCode } from './useDialCode';

interface Props<Values extends object> extends AuthInputProps<Values>, DialCode {
  chooseCountry: () => void;
}

/** A phone number with its dial code in front, as `useDialCode` has it. */
export default function PhoneInput<Values extends object>(props: Props<Values>) {
  // The three parts of the dial code stop here; `form`, `field` and the rest travel on to
  // `AuthInput`. They are spread last there, so a caller can replace the keyboard, the styles and
  // even `read`.
  const { dialCode, flag, chooseCountry, ...others } = props;
  const { t } = useTexts();
  return (
    <View style={styles.row}>
      <Touchable
        style={styles.dialCode}
        onPress={chooseCountry}
        accessibilityLabel={`${t('select_country')} ${dialCode}`}
        testID="button-dial-code"
      >
        <Image source={flag} style={styles.flag} />
        <Text>{dialCode}</Text>
        <Image source={Images.IC_DROPDOWN} style={styles.arrow} resizeMode="contain" />
      </Touchable>
      <AuthInput
        read={(text) => {
          // Code and number belong together, whatever is stored meanwhile
          props.form.keepField?.('dialCode');
          // What is returned becomes the field's value in the form. It depends on the dial code of
          // the latest render, so a new code counts from the next key on.
          return numberTyped(text, dialCode);
        }}
        keyboardType="number-pad"
        returnKeyType="next"
        autoComplete="tel-national"
        containerStyle={styles.number}
        wrapInputStyle={styles.field}
        testID="input-phone"
        {...others}
      />
    </View>
  );
}

/**
 * The button repeats the height, ground and lower border of the box in `AuthInput`. A change to
 * one needs the same change in the other, or the row no longer lines up. `number` takes the width
 * the button leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  // Looks like the field beside it
  dialCode: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: percentOfHeight(6.3),
    paddingHorizontal: 10,
    paddingTop: 8,
    backgroundColor: Colors.whiteSmoke,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
  },
  flag: { width: 26, height: 18, borderRadius: 3 },
  arrow: { width: 10, height: 10 },
  number: { flex: 1 },
  field: { paddingHorizontal: 10 },
});
