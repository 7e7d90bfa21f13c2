import { ScrollView, StyleSheet, View } from 'react-native';
import CodeInput from '../../components/codeInput/CodeInput';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import LoadingComponent from '../../components/loading/LoadingComponent';
import NavBar from '../../components/navBar/NavBar';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { minutesAndSeconds } from '../../foundation/formats/countdown';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Fonts } from '../../foundation/theme/Fonts';
import { scale } from '../../foundation/theme/sizes';
import { emailValidation } from '../../foundation/validators';
import { type OTPScreenProps, useOneTimeCode } from './useOneTimeCode';

export default function OTPScreen(props: OTPScreenProps) {
  const { t } = useTexts();
  const { username, isByZalo, input, code, setCode, isChecking, checkCode, tryAgain, secondsToResend, resend } =
    useOneTimeCode(props);
  useWindowTitle(t('enter_code'));

  return (
    // Like the sign-in page without the frame of the others, whose code comes later
    <View style={styles.page}>
      <NavBar />
      <ScrollView keyboardShouldPersistTaps="handled" testID="one-time-code">
        <Text style={styles.explanation}>
          {t(emailValidation(username) ? 'an_email_with_a' : 'an_sms_with_a')}
          <Text style={styles.strong}>{t('digit_code')}</Text>
          {t('was_sent_to')}
          <Text style={styles.strong}>{` ${username} `}</Text>
          {isByZalo && t('via_zalo')}
        </Text>
        <Text role="heading" aria-level={1} style={styles.title}>
          {t('enter_code')}
        </Text>
        <CodeInput
          ref={input}
          value={code}
          onChangeText={setCode}
          onComplete={checkCode}
          cellWidth={(Dimens.screenWidth - 67) / 8}
          disabled={isChecking}
        />
        {tryAgain && (
          <Touchable onPress={tryAgain} testID="try-code-again">
            <Text style={styles.tryAgain}>{t('tap_to_try_again')}</Text>
          </Touchable>
        )}
        {secondsToResend > 0 ? (
          <Text style={styles.resend}>
            {t('request_new_code')}
            {minutesAndSeconds(secondsToResend)}
          </Text>
        ) : (
          <Touchable onPress={resend} eventName={AnalyticTracking.account.CLICK_SEND_OTP}>
            <Text style={styles.resend}>{t('resend_code')}</Text>
          </Touchable>
        )}
      </ScrollView>
      {/* Whoever sees a slip in the number can go back meanwhile */}
      {isChecking && <LoadingComponent />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  explanation: { marginTop: scale(100), marginHorizontal: 20, textAlign: 'center', lineHeight: scale(24) },
  strong: { fontFamily: Fonts.SEMI_BOLD_FONT },
  title: { marginVertical: scale(30), textAlign: 'center', fontSize: scale(20) },
  tryAgain: {
    marginTop: scale(24),
    textAlign: 'center',
    fontFamily: Fonts.SEMI_BOLD_FONT,
    fontSize: scale(18),
    color: Colors.lightBlue,
  },
  resend: { marginTop: scale(40), textAlign: 'center', fontSize: scale(18), color: Colors.lightBlue },
});
