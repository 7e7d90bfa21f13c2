import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

/** Runs what a press starts; further presses do nothing until it has ended. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);

  const run = (task: () => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    // What somebody typed meanwhile would miss the request
    Keyboard.dismiss();
    task().finally(() => {
      isRunning.current = false;
      setBusy(false);
    });
  };

  return { isBusy, run };
}
