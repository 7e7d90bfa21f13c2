import { Image, Keyboard, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import FieldMessage from '../../../components/inputs/FieldMessage';
import Labelled from '../../../components/inputs/Labelled';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  label: string;
  isRequired?: boolean;
  value?: string | null;
  placeholder?: string;
  message?: string;
  /** Something else has to be chosen first. */
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

/** A field whose value is chosen in a sheet. */
export default function PickerBox(props: Props) {
  const { label, isRequired, value, placeholder = '', message, disabled = false, onPress, testID } = props;
  const { Fonts } = useTheme();
  return (
    <Labelled label={label} isRequired={isRequired}>
      <Touchable
        style={[styles.box, Boolean(message) && styles.faulty]}
        disabled={disabled}
        aria-disabled={disabled}
        onPress={() => {
          Keyboard.dismiss();
          onPress();
        }}
        accessibilityLabel={`${label}: ${value || placeholder}`}
        aria-describedby={`${testID}-message`}
        testID={testID}
      >
        <Text nOfLines={2} style={[Fonts.text16, styles.value, !value && styles.placeholder]}>
          {value || placeholder}
        </Text>
        <Image
          source={Images.IC_DOWN_CHEVRON}
          tintColor={disabled ? Colors.disable : undefined}
          style={styles.chevron}
          resizeMode="contain"
          alt=""
        />
      </Touchable>
      <FieldMessage id={`${testID}-message`} message={message} />
    </Labelled>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(51),
    paddingHorizontal: scale(10),
    borderWidth: 1,
    borderColor: Colors.whiteSmoke,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  faulty: { borderColor: 'red', borderBottomColor: 'red' },
  value: { flex: 1 },
  placeholder: { color: readable(Colors.nobelGrey) },
  chevron: { width: scale(12), height: scale(12), marginLeft: scale(8) },
});
