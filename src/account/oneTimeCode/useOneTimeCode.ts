import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { InputHandle } from '../../components/inputs/inputProps';
import { useSecondsUntil } from '../../components/useSecondsUntil';
import type { RouteParams } from '../../core/navigation/routes';
import { isJudged, responseSuccess } from '../../core/request/reply';
import { type IsWanted, useOneAtATime } from '../../core/request/useOneAtATime';
import { CODE } from '../../core/session/askedCode';
import { saveAccessToken } from '../../core/session/authSlice';
import { codeTrouble } from '../../core/session/codeTrouble';
import { eventLog, resendOTP, verifyOTP } from '../../core/session/endpoints';
import { actionUpdateDeeplink } from '../../core/session/insistSlice';
import { draftDropped, draftKept } from '../../core/store/draftsSlice';
import { dispatch, getState } from '../../core/store/storeAccess';
import { showAlert } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';

export type OTPScreenProps = NativeStackScreenProps<RouteParams, 'OTPScreen'>;

const WAIT_MS = 120_000;

export function useOneTimeCode({ route, navigation }: OTPScreenProps) {
  const { username = '', otp_method, flow_id, askedAt, link } = route.params ?? {};
  const [code, setCode] = useState('');
  const [hasFailed, setFailed] = useState(false);
  const [mayResendAt, setMayResendAt] = useState(() => (askedAt ?? Date.now()) + WAIT_MS);
  const input = useRef<InputHandle>(null);
  // Phones may hand over the code of a message twice within one drawing
  const { isBusy, run } = useOneAtATime();

  // Who goes back wants another number
  useEffect(() => () => dispatch(draftDropped(CODE)), []);

  const tell = (message: string) => showAlert('', message, () => setTimeout(() => input.current?.focus()));

  /** Now and not on "OK": the alert also closes by a tap beside it. */
  const refuse = (message: string) => {
    setCode('');
    tell(message);
  };

  /** The code may be right: it stays, and can be sent again. */
  const offerAgain = (message: string) => {
    setFailed(true);
    tell(message);
  };

  const signIn = async (otp: string, isWanted: IsWanted) => {
    // Who has gone back to correct the number is not signed in, and needs no word about the former one
    const isHere = () => isWanted() && navigation.isFocused();
    setFailed(false);
    try {
      const reply = await verifyOTP({ otp_key: username, otp, otp_method, flow_id });
      if (!isHere()) return;
      if (!reply) return offerAgain(t('have_error'));
      if (!responseSuccess(reply) || !reply.data.key) return refuse(t('unable_send_success'));
      if (link && !getState().insist.deeplinks.queueActions) dispatch(actionUpdateDeeplink({ queueActions: link }));
      // Storing the tokens is all there is to signing in
      dispatch(saveAccessToken(reply.data));
    } catch (error) {
      if (!isHere()) return;
      const message = codeTrouble(error, 'unable_send_success');
      return isJudged(error) ? refuse(message) : offerAgain(message);
    }
    const event = { event_name: 'LOGIN_SUCCESS', create_time: new Date().toISOString(), params: { otp_key: username } };
    eventLog(event).catch(() => undefined);
  };

  const resend = async () => {
    setMayResendAt(Date.now() + WAIT_MS);
    Keyboard.dismiss();
    const fail = (message: string) => {
      if (!navigation.isFocused()) return;
      setMayResendAt(0);
      tell(message);
    };
    try {
      const reply = await resendOTP({ otp_key: username, otp_method });
      if (!responseSuccess(reply)) return fail(t('have_error'));
      const asked = {
        username,
        otp_method,
        flow_id: reply?.data?.data?.data?.flow_id || flow_id,
        askedAt: Date.now(),
        link,
      };
      navigation.setParams(asked);
      if (navigation.isFocused()) dispatch(draftKept({ name: CODE, content: asked }));
    } catch (error) {
      fail(codeTrouble(error));
    }
  };

  const checkCode = (otp: string) => run((isWanted) => signIn(otp, isWanted));

  return {
    username,
    isByZalo: otp_method === 'zalo',
    input,
    code,
    setCode: (typed: string) => {
      setFailed(false);
      setCode(typed);
    },
    isChecking: isBusy,
    checkCode,
    /** Sends the same code again, after a failure that says nothing about it. */
    tryAgain: hasFailed ? () => checkCode(code) : undefined,
    secondsToResend: useSecondsUntil(mayResendAt),
    resend,
  };
}
