import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { minutesAndSeconds } from '../../foundation/formats/countdown';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { useTheme } from '../../foundation/theme/useTheme';
import CodeInput from '../codeInput/CodeInput';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import HtmlParagraph from '../richText/HtmlParagraph';

interface Props {
  /** Where the code was sent. */
  phone: string;
  code: string;
  setCode: (code: string) => void;
  checkCode: (code: string) => void;
  isLoading: boolean;
  secondsToResend: number;
  resend: () => void;
  cancelCode: () => void;
}

/** Asks for the one-time code that confirms a change. Only its own buttons close it. */
export default function CodeDialog(props: Props) {
  const { phone, code, setCode, checkCode, isLoading, secondsToResend, resend, cancelCode } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();

  return (
    <Floating level={Level.dialog} onBack={Keyboard.dismiss}>
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <Touchable
          accessible={false}
          focusable={false}
          activeOpacity={1}
          style={StyleSheet.absoluteFill}
          onPress={Keyboard.dismiss}
        />
        <View style={[styles.card, GlobalStyles.shadow]} role="dialog" aria-modal testID="code-dialog">
          <Text nOfLines={2} style={[Fonts.text22Bold, Fonts.textCenter]}>
            {t('booking.update_contact_number')}
          </Text>
          <HtmlParagraph
            htmlContent={t('to_confirm_information', { phone })}
            containerStyle={styles.explanation}
            FontStyle={styles.centred}
          />
          <CodeInput
            value={code}
            onChangeText={setCode}
            onComplete={checkCode}
            cellWidth={Dimens.screenWidth / 10}
            disabled={isLoading}
          />
          {secondsToResend > 0 ? (
            <Text style={[Fonts.text14, styles.link]}>
              {t('request_new_code')}
              {minutesAndSeconds(secondsToResend)}
            </Text>
          ) : (
            <Touchable onPress={resend} eventName={AnalyticTracking.profile.CLICK_RESEND_OTP}>
              <Text style={[Fonts.text14, styles.link]}>{t('resend_otp')}</Text>
            </Touchable>
          )}
          <Touchable onPress={cancelCode} disable={isLoading}>
            <Text style={[Fonts.text14, styles.cancel]}>{t('cancel')}</Text>
          </Touchable>
        </View>
      </KeyboardAvoidingView>
    </Floating>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: Colors.lightFade },
  card: {
    alignItems: 'center',
    width: Dimens.screenWidth - 32,
    paddingTop: 24,
    paddingBottom: 8,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  explanation: { marginVertical: 16 },
  centred: { textAlign: 'center' },
  link: { paddingTop: 20, paddingBottom: 8, color: Colors.lightBlue },
  cancel: { paddingVertical: 10, paddingHorizontal: 20, color: Colors.colorGray },
});
