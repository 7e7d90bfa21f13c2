/*
 * Looks like an input but is a button: it shows a value that the caller holds and calls `onPress`
 * to have another one chosen. Without a value the placeholder stands in its place, on screen and
 * in the spoken label alike. A message turns the border red and appears in the line below, which
 * is drawn in any case and so keeps the height steady.
 */
import { useId } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { dismissKeyboard } from '../../platform/keyboard/dismissKeyboard';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import FieldMessage from './FieldMessage';

interface Props {
  /** What screen readers call it. */
  label: string;
  /**
   * Null, undefined and an empty text all count as nothing chosen and bring up the placeholder.
   */
  value: string | null | undefined;
  placeholder?: string;
  message?: string;
  /** Something else has to be chosen first. */
  disabled?: boolean;
  /** Nothing can be chosen any more. */
  isReadOnly?: boolean;
  /**
   * Not called while the field is disabled or read-only.
   */
  onPress: () => void;
  testID?: string;
}

/** A field whose value is chosen elsewhere. */
export default function PickerField(props: Props) {
  // The empty default keeps the word "undefined" out of the spoken label. With the label
  // "Country", no value and the placeholder "Choose", it reads "Country: Choose".
  const { label, value, placeholder = '', message, disabled = false, isReadOnly = false, onPress, testID } = props;
  const { Fonts } = useTheme();
  // Shared by the button and the message line, so that the message is read as the button's
  // description.
  const messageId = useId();
  return (
    <View>
      <Touchable
        style={[styles.field, Boolean(message) && styles.faulty, isReadOnly && styles.readOnly]}
        onPress={() => {
          // Comes first, so that a keyboard left open by another field is sent away before the
          // caller opens its choice.
          dismissKeyboard();
          onPress();
        }}
        disabled={disabled || isReadOnly}
        accessibilityLabel={`${label}: ${value || placeholder}`}
        aria-describedby={messageId}
        testID={testID}
      >
        <Text nOfLines={2} style={[Fonts.text16, styles.value, !value && styles.placeholder]}>
          {value || placeholder}
        </Text>
        {!isReadOnly && (
          <Image
            source={Images.IC_DOWN_CHEVRON}
            tintColor={disabled ? Colors.disable : undefined}
            style={styles.chevron}
            resizeMode="contain"
            alt=""
          />
        )}
      </Touchable>
      <FieldMessage id={messageId} message={message} />
    </View>
  );
}

/**
 * The height is a minimum because the value may take two lines. `readOnly` changes the ground
 * while `faulty` changes the border, so both can show at once. A disabled field keeps its ground
 * and greys its chevron, which a read-only one doesn't have.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(50),
    paddingHorizontal: scale(10),
    paddingVertical: scale(6),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  faulty: { borderBottomColor: 'red' },
  readOnly: { backgroundColor: Colors.lightGray },
  value: { flex: 1, marginRight: scale(8) },
  placeholder: { color: readable(Colors.nobelGrey) },
  chevron: { width: scale(12), height: scale(12) },
});
