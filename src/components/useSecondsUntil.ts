import { useCallback, useSyncExternalStore } from 'react';

/**
 * The whole seconds until a moment, given in milliseconds since 1970; 0 once it has passed. Phones stop timers in
 * the background: the time left is read from the clock, so it is right as soon as the client is in front again.
 */
export function useSecondsUntil(moment: number): number {
  const secondsLeft = () => Math.max(0, Math.ceil((moment - Date.now()) / 1000));

  const tick = useCallback(
    (onChange: () => void) => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const waitForNextSecond = () => {
        const left = moment - Date.now();
        if (left <= 0) return;
        timer = setTimeout(
          () => {
            onChange();
            waitForNextSecond();
          },
          left % 1000 || 1000,
        );
      };
      waitForNextSecond();
      return () => clearTimeout(timer);
    },
    [moment],
  );

  return useSyncExternalStore(tick, secondsLeft, secondsLeft);
}
