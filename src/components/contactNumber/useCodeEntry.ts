import { useState } from 'react';
import { Keyboard } from 'react-native';
import { showAlert } from '../../foundation/popup';
import { useSecondsUntil } from '../useSecondsUntil';

const WAIT_MS = 120_000;

/** What a `CodeDialog` holds: the digits, and the pause between two codes. `sendAgain` gives what went wrong, if anything. */
export function useCodeEntry(sendAgain: () => Promise<string | undefined>) {
  const [code, setCode] = useState('');
  const [mayResendAt, setMayResendAt] = useState(0);
  const pause = () => setMayResendAt(Date.now() + WAIT_MS);

  return {
    code,
    setCode,
    secondsToResend: useSecondsUntil(mayResendAt),
    /** The first code has been sent. */
    begin: () => {
      setCode('');
      pause();
    },
    resend: async () => {
      Keyboard.dismiss();
      pause();
      const trouble = await sendAgain();
      if (!trouble) return;
      setMayResendAt(0);
      showAlert('', trouble);
    },
  };
}
