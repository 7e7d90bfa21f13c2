/*
 * Draws a track whose colour follows `isOn` at once, while the thumb slides to its new end. An
 * effect moves `place` between 0 and 1, and `translateX` turns that into a distance.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { nativeDriver, useDuration } from '../motion';

/** A setting that is on or off. What is pressed, and tells screen readers about it, is the row around it. */
export default function OnOffSwitch({ isOn }: { isOn: boolean }) {
  const duration = useDuration(200);
  // Starts at the end that fits the first `isOn`, so a switch that is on from the beginning
  // doesn't slide there.
  const [place] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    const move = Animated.timing(place, { toValue: isOn ? 1 : 0, duration, useNativeDriver: nativeDriver });
    move.start();
    // A change during a move stops it before the next one starts.
    return () => move.stop();
  }, [isOn, duration, place]);
  // The padding cancels out: (51 - 2 * 2) - (31 - 2 * 2) = 20 = 51 - 31, before scaling.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, WIDTH - HEIGHT] });

  return (
    <Animated.View style={[styles.track, isOn && styles.on]}>
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </Animated.View>
  );
}

const WIDTH = scale(51);
const HEIGHT = scale(31);
const EDGE = 2;

const styles = StyleSheet.create({
  track: { width: WIDTH, height: HEIGHT, padding: EDGE, borderRadius: HEIGHT / 2, backgroundColor: Colors.disable },
  on: { backgroundColor: Colors.lightBlue },
  thumb: {
    width: HEIGHT - 2 * EDGE,
    height: HEIGHT - 2 * EDGE,
    borderRadius: HEIGHT / 2,
    backgroundColor: Colors.white,
  },
});
