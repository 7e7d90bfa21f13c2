import { StyleSheet, View } from 'react-native';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { minutesAndSeconds } from '../../foundation/formats/countdown';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import CodeInput from '../codeInput/CodeInput';
import Dialog from '../dialog/Dialog';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import HtmlParagraph from '../richText/HtmlParagraph';

interface Props {
  /** What the code confirms: a new contact number, unless it says otherwise. */
  title?: string;
  /** Tells with markup where the code was sent. */
  text?: string;
  /** For the usual text: where the code was sent. */
  phone?: string;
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
  const { title, text, phone, code, setCode, checkCode, isLoading, secondsToResend, resend, cancelCode } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();

  return (
    <Dialog title={title ?? t('booking.update_contact_number')} testID="code-dialog">
      <View style={styles.content}>
        <HtmlParagraph
          htmlContent={text ?? t('to_confirm_information', { phone })}
          containerStyle={styles.explanation}
          FontStyle={styles.centred}
        />
        <CodeInput
          value={code}
          onChangeText={setCode}
          onComplete={checkCode}
          cellWidth={percentOfWidth(10)}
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
    </Dialog>
  );
}

const styles = StyleSheet.create({
  // Its last row is pressed up to the card's edge
  content: { alignItems: 'center', marginBottom: -12 },
  explanation: { marginBottom: 16 },
  centred: { textAlign: 'center' },
  link: { paddingTop: 20, paddingBottom: 8, color: Colors.lightBlue },
  cancel: { paddingTop: 10, paddingBottom: 10, paddingHorizontal: 20, color: Colors.colorGray },
});
