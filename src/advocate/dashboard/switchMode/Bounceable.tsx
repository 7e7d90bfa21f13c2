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
  /** The size that the content takes under the finger. */
  bounceEffect?: number;
  bounceFriction?: number;
  useNativeDriver?: boolean;
}

/** Shrinks while it is pressed and springs back. */
export default function Bounceable(props: Props) {
  const {
    children,
    style,
    onPress,
    eventName,
    bounceEffect = 0.93,
    bounceFriction = 3,
    useNativeDriver = true,
    ...others
  } = props;
  const [scale] = useState(() => new Animated.Value(1));
  return (
    <Pressable
      accessibilityRole="button"
      {...others}
      onPressIn={() => scale.setValue(bounceEffect)}
      onPressOut={() =>
        Animated.spring(scale, {
          toValue: 1,
          friction: bounceFriction,
          useNativeDriver: useNativeDriver && nativeDriver,
        }).start()
      }
      onPress={() => {
        onPress?.();
        if (eventName) logEvent(`V1_${eventName}`);
      }}
    >
      <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>
    </Pressable>
  );
}
