/*
 * Asks the service whether a kit's code may be used, for the camera through `scan` and for typed
 * codes through `enter`. A scan stops the reading, and only `readOn` starts it again: after a
 * refusal, an unsuccessful reply or a return to the screen. An accepted scan stays visible for a
 * while before `onAccepted`; a typed code goes on at once.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useOnReturn } from '../../core/navigation/useOnReturn';
import { verifyTessaronID } from '../../core/profiles/endpoints';
import { errorText } from '../../core/request/Request';
import { responseSuccess } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';

/** How long the accepted code is shown. */
const SHOWN = 2000;
/**
 * Matches anywhere in the code, not just at its start.
 */
const WEB_ADDRESS = /https?:\/\//;

/**
 * Whether a kit may be used: the camera reads on only after each answer has been seen. `onReturn`: somebody comes back
 * for another one.
 */
export function useKitCode(onAccepted: (code: string) => void, onReturn: () => void) {
  const { t } = useTexts();
  const navigation = useNavigation();
  const { isBusy, run } = useOneAtATime();
  const [isReading, setReading] = useState(true);
  const [accepted, setAccepted] = useState<string>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Stops the timer as well, so a code accepted earlier can't navigate once reading has begun
  // again.
  const readOn = () => {
    clearTimeout(timer.current);
    setAccepted(undefined);
    setReading(true);
  };
  useOnReturn(() => {
    readOn();
    onReturn();
  });
  // The timer mustn't fire after the screen is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Away from this screen no alert appears; the return then calls `readOn` in its place.
  const refuse = (text: string) => {
    // A press beside it answers, too
    if (navigation.isFocused()) showAlert('', text, readOn, true, t('close'));
  };

  const check = (code: string, accept: () => void, onRefused?: () => void) =>
    run(async () => {
      try {
        if (responseSuccess(await verifyTessaronID(code))) accept();
        else readOn();
      } catch (error) {
        onRefused?.();
        refuse(errorText(error));
      }
    });

  return {
    isReading,
    /** Shown over the camera's picture. */
    accepted,
    isChecking: isBusy,
    scan: (code: string) => {
      // Before anything else, or the camera could hand over the same code again during the check.
      setReading(false);
      if (WEB_ADDRESS.test(code)) {
        refuse(t('profilePage.tessaron_id_not_available', { value: code }));
        return;
      }
      check(code, () => {
        setAccepted(code);
        // The focus is asked for when the time is up, since the user may have left meanwhile.
        timer.current = setTimeout(() => navigation.isFocused() && onAccepted(code), SHOWN);
      });
    },
    enter: (code: string, onRefused: () => void) =>
      check(code, () => navigation.isFocused() && onAccepted(code), onRefused),
  };
}
