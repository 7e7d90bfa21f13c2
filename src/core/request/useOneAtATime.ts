import { useEffect, useRef, useState } from 'react';
import { showAlert } from '../../foundation/popup';
import { dismissKeyboard } from '../../platform/keyboard/dismissKeyboard';
import { errorText } from './Request';

/** Whether the user still waits for this one: false after `giveUp`, and once the screen has gone. */
export type IsWanted = () => boolean;

/**
 * The guard for every press that writes: while one task runs, further presses do nothing. A task that fails says so by
 * itself; one that has its own words for a failure catches it.
 */
export function useOneAtATime() {
  const underWay = useRef<object>(undefined);
  const [isBusy, setBusy] = useState(false);

  const giveUp = () => {
    underWay.current = undefined;
    setBusy(false);
  };

  const run = async (task: (isWanted: IsWanted) => Promise<unknown>): Promise<void> => {
    if (underWay.current) return;
    const own = {};
    const isWanted = () => underWay.current === own;
    underWay.current = own;
    setBusy(true);
    // What somebody typed meanwhile would miss the request
    dismissKeyboard();
    const attempt = async () => task(isWanted);
    await attempt().catch((error: unknown) => showAlert('', errorText(error)));
    if (isWanted()) giveUp();
  };

  useEffect(
    () => () => {
      underWay.current = undefined;
    },
    [],
  );

  return { isBusy, run, giveUp };
}
