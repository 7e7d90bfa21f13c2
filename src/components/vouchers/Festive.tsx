/*
 * Lets its children grow from 0.8 to their full size once, when they are mounted.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver, useDuration } from '../motion';

/** A gift that has just come springs up a little. */
export default function Festive({ children }: { children: ReactNode }) {
  const duration = useDuration(600);
  // Kept in state so that a redraw doesn't start it over. Without a duration it begins at 1, and
  // nothing is seen to move.
  const [size] = useState(() => new Animated.Value(duration ? 0.8 : 1));
  useEffect(() => {
    // The `back` easing carries the size beyond 1 before it settles there.
    const motion = Animated.timing(size, {
      toValue: 1,
      duration,
      easing: Easing.out(Easing.back(2.5)),
      useNativeDriver: nativeDriver,
    });
    motion.start();
    return () => motion.stop();
  }, [size, duration]);
  return <Animated.View style={{ transform: [{ scale: size }] }}>{children}</Animated.View>;
}
