import type { Animated } from 'react-native';

/** A card grows the last bit while it fades in. */
export const arriving = (appearance: Animated.Value) => ({
  opacity: appearance,
  transform: [{ scale: appearance.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] }) }],
});
