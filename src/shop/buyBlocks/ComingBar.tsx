import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import BottomBar from '../../components/elements/BottomBar';
import { nativeDriver, useDuration } from '../../components/motion';

/** The bar of a page that knows only later what can be done: it comes from below. */
export default function ComingBar({ children }: { children: ReactNode }) {
  const duration = useDuration(500);
  const [offset] = useState(() => new Animated.Value(duration ? 100 : 0));
  useEffect(() => {
    const motion = Animated.timing(offset, { toValue: 0, duration, useNativeDriver: nativeDriver });
    motion.start();
    return () => motion.stop();
  }, [offset, duration]);
  return (
    <Animated.View style={{ transform: [{ translateY: offset }] }}>
      <BottomBar>{children}</BottomBar>
    </Animated.View>
  );
}
