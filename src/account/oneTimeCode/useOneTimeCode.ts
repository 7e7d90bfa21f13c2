import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { InputHandle } from '../../components/inputs/inputProps';
import { useSecondsUntil } from '../../components/useSecondsUntil';
import type { RouteParams } from '../../core/navigation/routes';
import { errorText } from '../../core/request/Request';
import { saveAccessToken } from '../../core/session/authSlice';
import { eventLog, resendOTP, verifyOTP } from '../../core/session/endpoints';
import type { CodeVerification } from '../../core/session/records';
import { bodyOf } from '../../foundation/access';
import { showAlert } from '../../foundation/popup';
import { dispatch } from '../../foundation/storeAccess';
import { t } from '../../foundation/texts/i18n';

export type OTPScreenProps = NativeStackScreenProps<RouteParams, 'OTPScreen'>;

const WAIT_MS = 120_000;

/** Storing the tokens is all there is to signing in. Gives the reason when the code isn't accepted. */
async function signIn(verification: CodeVerification): Promise<string | undefined> {
  try {
    const tokens = bodyOf(await verifyOTP(verification));
    if (!tokens?.key) return t('unable_send_success');
    dispatch(saveAccessToken(tokens));
  } catch (error) {
    return errorText(error, 'unable_send_success');
  }
  eventLog({
    event_name: 'LOGIN_SUCCESS',
    create_time: new Date().toISOString(),
    params: { otp_key: verification.otp_key },
  }).catch(() => undefined);
  return undefined;
}

export function useOneTimeCode({ route, navigation }: OTPScreenProps) {
  const { username = '', otp_method, flow_id } = route.params ?? {};
  const [code, setCode] = useState('');
  const [isChecking, setChecking] = useState(false);
  const [mayResendAt, setMayResendAt] = useState(() => Date.now() + WAIT_MS);
  const input = useRef<InputHandle>(null);
  // Phones may hand over the code of a message twice within one drawing
  const isUnderWay = useRef(false);

  const tellFailure = (message: string) => {
    // Who has gone back to correct the number needs no word about the former one
    if (!navigation.isFocused()) return;
    // Now and not on "OK": the alert also closes by a tap beside it
    setCode('');
    showAlert('', message, () => setTimeout(() => input.current?.focus()));
  };

  const checkCode = async (otp: string) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setChecking(true);
    Keyboard.dismiss();
    const failure = await signIn({ otp_key: username, otp, otp_method, flow_id });
    isUnderWay.current = false;
    setChecking(false);
    if (failure) tellFailure(failure);
  };

  const resend = async () => {
    setMayResendAt(Date.now() + WAIT_MS);
    Keyboard.dismiss();
    try {
      const reply = await resendOTP({ otp_key: username, otp_method });
      const newFlow = reply?.data?.data?.data?.flow_id;
      if (newFlow) navigation.setParams({ flow_id: newFlow });
    } catch (error) {
      tellFailure(errorText(error));
    }
  };

  return {
    username,
    isByZalo: otp_method === 'zalo',
    input,
    code,
    setCode,
    isChecking,
    checkCode,
    secondsToResend: useSecondsUntil(mayResendAt),
    resend,
  };
}
