import { useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useReducedMotion } from '../platform/assistance/useAssistance';

/** Browsers have no second thread for animations, and the library complains when asked for it. */
export const nativeDriver = Platform.OS !== 'web';

/** What a motion takes: no time where the user wants none. */
export const useDuration = (milliseconds: number) => (useReducedMotion() ? 0 : milliseconds);

/** Repeats a motion for as long as the component is drawn, but not for whoever wants none. */
export function useEndless(motion: Animated.CompositeAnimation): void {
  const isStill = useReducedMotion();
  const latest = useRef(motion);
  useEffect(() => {
    if (isStill) return;
    const endless = Animated.loop(latest.current);
    endless.start();
    return () => {
      endless.stop();
      endless.reset();
    };
  }, [isStill]);
}

/** Fades something in and out; it has to stay drawn while `isPresent`. */
export function useFade(isOpen: boolean, time = 180) {
  const duration = useDuration(time);
  const [opacity] = useState(() => new Animated.Value(0));
  const [isPresent, setPresent] = useState(isOpen);
  if (isOpen && !isPresent) setPresent(true);

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: isOpen ? 1 : 0, duration, useNativeDriver: nativeDriver });
    fade.start(({ finished }) => {
      if (finished && !isOpen) setPresent(false);
    });
    return () => fade.stop();
  }, [isOpen, duration, opacity]);

  return { opacity, isPresent };
}
