/*
 * Maps one looping value from 0 to 1 to the opacity of a block, by the steps that fadeSteps gives
 * for its duration. With reduced motion a block doesn't join the clock and keeps its plain style.
 */
import { useEffect } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../../platform/assistance/useAssistance';
import { fadeSteps, ROUND } from './fadeSteps';

interface Props {
  /** Of one fade, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
}

/** One clock for all blocks, so that they breathe together. It stands while none is drawn. */
const clock = new Animated.Value(0);
let drawn = 0;
let running: Animated.CompositeAnimation | undefined;

/**
 * The first block starts the loop and the last to leave stops it. The returned function must run
 * once for each call, as the effect's cleanup does, or the count would drift.
 */
function joinClock(): () => void {
  drawn += 1;
  if (drawn === 1) {
    running = Animated.loop(
      Animated.timing(clock, { toValue: 1, duration: ROUND, easing: Easing.linear, useNativeDriver: true }),
    );
    running.start();
  }
  return () => {
    drawn -= 1;
    if (drawn === 0) running?.stop();
  };
}

export default function FadingBlock({ duration, style }: Props) {
  const isStill = useReducedMotion();
  useEffect(() => (isStill ? undefined : joinClock()), [isStill]);
  const { at, opacity } = fadeSteps(duration);
  return (
    <Animated.View
      style={[style, !isStill && { opacity: clock.interpolate({ inputRange: at, outputRange: opacity }) }]}
    />
  );
}
