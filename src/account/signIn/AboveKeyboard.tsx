import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { nativeDriver } from '../../components/motion';

interface Props {
  /** How far the keyboard reaches over the place where the children stand otherwise. */
  lift: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Rides up with the keyboard. */
export default function AboveKeyboard({ lift, style, children }: Props) {
  const [translateY] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const ride = Animated.spring(translateY, {
      toValue: -lift,
      overshootClamping: true,
      useNativeDriver: nativeDriver,
    });
    ride.start();
    return () => ride.stop();
  }, [lift, translateY]);

  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}
