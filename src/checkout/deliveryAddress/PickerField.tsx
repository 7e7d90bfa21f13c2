import { useId } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import FieldMessage from '../../components/inputs/FieldMessage';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  /** What screen readers call it. */
  label: string;
  value: string | undefined;
  placeholder: string;
  message?: string;
  isReadOnly?: boolean;
  onPress: () => void;
  testID?: string;
}

/** A field whose value is chosen elsewhere. */
export default function PickerField({
  label,
  value,
  placeholder,
  message,
  isReadOnly = false,
  onPress,
  testID,
}: Props) {
  const { Fonts } = useTheme();
  const messageId = useId();
  return (
    <View>
      <Touchable
        style={[styles.field, Boolean(message) && styles.faulty, isReadOnly && styles.readOnly]}
        onPress={onPress}
        disabled={isReadOnly}
        accessibilityLabel={`${label}: ${value || placeholder}`}
        aria-describedby={messageId}
        testID={testID}
      >
        <Text nOfLines={2} style={[Fonts.text16, styles.value, !value && styles.placeholder]}>
          {value || placeholder}
        </Text>
        {!isReadOnly && <Image source={Images.IC_DOWN_CHEVRON} style={styles.chevron} alt="" />}
      </Touchable>
      <FieldMessage id={messageId} message={message} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(50),
    paddingHorizontal: scale(12),
    paddingVertical: scale(6),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  faulty: { borderBottomColor: 'red' },
  readOnly: { backgroundColor: Colors.lightGray },
  value: { flex: 1, marginRight: scale(12) },
  placeholder: { color: readable(Colors.nobelGrey) },
  chevron: { width: scale(14), height: scale(14), resizeMode: 'contain' },
});
