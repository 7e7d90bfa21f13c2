/*
 * A text field with a cancel and a confirm button, whose draft is kept here until one of them is
 * pressed. The keyboard's done key and the confirm button share `confirm`, which passes the draft
 * on; cancelling drops it. OptionModal takes this component away in both handlers, so the next
 * time it is shown the field starts empty.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import InputText from '../inputs/InputText';

interface Props {
  onConfirm: (text: string) => void;
  onCancel: () => void;
}

/** Asks for a kind of customer that no list has. */
export default function FreeText({ onConfirm, onCancel }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const [text, setText] = useState('');
  // An empty field is confirmed as the translated word for "other". The text isn't trimmed: '
  // Friend' keeps its space, and a lone space counts as a text.
  const confirm = () => onConfirm(text || t('cart_and_shop.other'));

  return (
    <>
      <View style={styles.field}>
        <InputText
          autoFocus
          value={text}
          onChangeText={setText}
          onSubmitEditing={confirm}
          placeholder={t('affiliate.enter_your_customer_type')}
          accessibilityLabel={t('affiliate.customer_type_other')}
          returnKeyType="done"
          style={styles.text}
          testID="input-other-option"
        />
      </View>
      <View style={styles.buttons}>
        <Touchable style={[Common.button.buttonOutline, styles.button]} onPress={onCancel}>
          <Text style={[Fonts.text16Semi, Fonts.textlightBlue]}>{t('cancel')}</Text>
        </Touchable>
        <Touchable style={[Common.button.buttonBottom, styles.button]} onPress={confirm} testID="confirm-other-option">
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('homepage.confirm')}</Text>
        </Touchable>
      </View>
    </>
  );
}

/**
 * The row sets the height that the input fills with '100%'; `flex: 1` gives both buttons the same
 * width.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    height: scale(48),
    marginBottom: 16,
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: '#f4f4f4',
  },
  text: { height: '100%', fontSize: scale(16) },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, height: scale(45) },
});
