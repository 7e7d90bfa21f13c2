import { type ReactNode, useState } from 'react';
import { Animated, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { nativeDriver } from '../../../components/motion';
import { logEvent } from '../../../foundation/logEvent';

interface Props extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  children: ReactNode;
  /** Of what bounces. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Logged after `onPress`. */
  eventName?: string;
}

const PRESSED = 0.93;

/** Shrinks while it is pressed and springs back. */
export default function Bounceable({ children, style, onPress, eventName, ...others }: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  return (
    <Pressable
      accessibilityRole="button"
      {...others}
      onPressIn={() => scale.setValue(PRESSED)}
      onPressOut={() => Animated.spring(scale, { toValue: 1, friction: 3, useNativeDriver: nativeDriver }).start()}
      onPress={() => {
        onPress?.();
        if (eventName) logEvent(`V1_${eventName}`);
      }}
    >
      <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>
    </Pressable>
  );
}
