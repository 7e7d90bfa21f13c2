import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver, useEndless } from '../../components/motion';
import { Colors } from '../../foundation/theme/Colors';

const SIZE = 30;
const DOT = 4;
const COUNT = 12;
const DOTS = Array.from({ length: COUNT }, (_, dot) => dot);

/** A ring of dots that fade one after the other. */
export default function FadingCircle() {
  const [turn] = useState(() => new Animated.Value(0));

  useEndless(
    Animated.timing(turn, { toValue: 1, duration: 1200, easing: Easing.linear, useNativeDriver: nativeDriver }),
  );

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={[styles.ring, { transform: [{ rotate }] }]} role="progressbar">
      {DOTS.map((dot) => (
        <View key={dot} style={[styles.spoke, { transform: [{ rotate: `${(dot * 360) / COUNT}deg` }] }]}>
          <View style={[styles.dot, { opacity: (dot + 1) / COUNT }]} />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE },
  spoke: { position: 'absolute', left: (SIZE - DOT) / 2, width: DOT, height: SIZE },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.eucalyptus },
});
