/*
 * Draws five bars that swell one after the other while something loads. A single animated value
 * runs from 0 to 1 again and again, and the bars derive their heights from it, so they cannot
 * drift apart. With reduced motion the value stands at a fixed point instead of running.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '../../platform/assistance/useAssistance';
import { useSpokenLoading } from '../loading/useSpokenLoading';
import { nativeDriver } from '../motion';

const BARS = [0, 1, 2, 3, 4];
const ROUND = 1200;
const REST = 0.4;
/** In the middle of the wave. */
const STILL = 0.4;

/** Where in the round each bar is at its full height: one after the other, as a wave runs. */
const peakOf = (bar: number) => 0.2 + bar * (100 / ROUND);

interface Props {
  color?: string;
}

export default function WaveSpinner({ color = '#fff' }: Props) {
  const [round] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  const words = useSpokenLoading();

  // Setting the value first matters when the preference changes midway: the wave begins at 0, or
  // freezes in the middle. The cleanup stops the loop, which would otherwise go on after
  // unmounting.
  useEffect(() => {
    round.setValue(isStill ? STILL : 0);
    if (isStill) return;
    const wave = Animated.loop(
      Animated.timing(round, { toValue: 1, duration: ROUND, easing: Easing.linear, useNativeDriver: nativeDriver }),
    );
    wave.start();
    return () => wave.stop();
  }, [round, isStill]);

  return (
    <View style={styles.wave} role="progressbar" aria-label={words}>
      {BARS.map((bar) => {
        const peak = peakOf(bar);
        // Bar 2 peaks at 0.2 + 2 × 100/1200 ≈ 0.367, so it rises from 0.167 and is back at rest by
        // 0.567. Frozen at 0.4 the five bars stand at about 0.4, 0.65, 0.9, 0.85 and 0.6 of their
        // height.
        const scaleY = round.interpolate({
          inputRange: [0, peak - 0.2, peak, peak + 0.2, 1],
          outputRange: [REST, REST, 1, REST, REST],
        });
        return <Animated.View key={bar} style={[styles.bar, { backgroundColor: color, transform: [{ scaleY }] }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  wave: { width: 25, height: 25, flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'center' },
  bar: { width: 3.25, height: '100%', borderRadius: 2 },
});
