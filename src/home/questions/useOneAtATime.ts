import { useRef, useState } from 'react';

/** Runs what a press starts; further presses do nothing until it has ended. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);

  const run = (task: () => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    task().finally(() => {
      isRunning.current = false;
      setBusy(false);
    });
  };

  return { isBusy, run };
}
