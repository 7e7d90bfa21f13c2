/*
 * Shows a question that names the phone number, with two ways to get the code and a way out. Each
 * of the two ways only reports to `onChoose`; sending the code is left to whoever passed that in.
 * Cancelling dismisses the popup itself and never reaches `onChoose`, so a caller hears nothing of
 * it.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CodeRequest } from '../../core/session/records';
import { dismissPopup } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import { TitleId } from '../layers/LayerTitle';
import HtmlParagraph from '../richText/HtmlParagraph';

interface Props {
  /** As the user typed it, after its dial code. */
  phone: string;
  /**
   * Gets 'zalo' from the first button and no argument from the second, so undefined stands for SMS
   * and must not be taken for a missing choice.
   */
  onChoose: (method?: CodeRequest['otp_method']) => void;
}

/** The card that asks how a code shall reach a phone. */
export default function ChannelChoice({ phone, onChoose }: Props) {
  const { t } = useTexts();
  // The question carries the id from `TitleId`, so that it can serve as the title of the layer
  // around it. The hook inside the markup runs on every render, as hooks must; keep it out of
  // conditions.
  return (
    <View style={styles.card}>
      <View nativeID={useContext(TitleId)}>
        <HtmlParagraph
          htmlContent={t('we_will_send', { phone })}
          containerStyle={styles.question}
          FontStyle={styles.text}
        />
      </View>
      <Touchable style={[styles.choice, styles.first]} onPress={() => onChoose('zalo')} testID="send-to-zalo">
        <Text style={styles.label}>{t('send_to_zalo')}</Text>
      </Touchable>
      <Touchable style={styles.choice} onPress={() => onChoose()} testID="send-to-sms">
        <Text style={styles.label}>{t('send_to_sms')}</Text>
      </Touchable>
      <Touchable style={[styles.choice, styles.cancel]} onPress={dismissPopup}>
        <Text style={styles.cancelLabel}>{t('cancel')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: scale(24) },
  question: { marginHorizontal: scale(12), marginBottom: scale(20) },
  text: { color: Colors.colorGray, textAlign: 'center' },
  choice: { height: scale(52), alignItems: 'center', justifyContent: 'center' },
  first: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightGray,
  },
  label: { fontFamily: Fonts.SEMI_BOLD_FONT, color: Colors.lightBlue },
  cancel: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.lightGray },
  cancelLabel: { color: Colors.colorGray },
});
