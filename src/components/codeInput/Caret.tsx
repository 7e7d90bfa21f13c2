/*
 * Draws a thin bar that fades out and in for as long as it is mounted, with one opacity value
 * driving the whole loop.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { nativeDriver, useEndless } from '../motion';

/** Blinks where the next digit will stand. */
export default function Caret() {
  const [opacity] = useState(() => new Animated.Value(1));

  // The wait of 430 ms and the fade of 100 make a full blink last 1060 ms.
  const fadeTo = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: 100, delay: 430, useNativeDriver: nativeDriver });
  useEndless(Animated.sequence([fadeTo(0), fadeTo(1)]));

  return <Animated.View style={[styles.caret, { opacity }]} />;
}

const styles = StyleSheet.create({
  caret: { width: 2, height: scale(22), borderRadius: 1, backgroundColor: Colors.lightBlue },
});
