import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { nativeDriver, useDuration } from '../../components/motion';
import { Colors } from '../../foundation/theme/Colors';

interface Props {
  visible: boolean;
  component: ReactNode;
}

/** A notice that slides in over the top of its parent. */
export default function SnackBar({ visible, component }: Props) {
  const duration = useDuration(200);
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.timing(place, { toValue: visible ? 1 : 0, duration, useNativeDriver: nativeDriver });
    motion.start();
    return () => motion.stop();
  }, [visible, duration, place]);
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [-HEIGHT - TOP, 0] });
  return (
    <Animated.View role="alert" style={[styles.bar, { transform: [{ translateY }] }]}>
      {component}
    </Animated.View>
  );
}

const HEIGHT = 50;
const TOP = 8;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: TOP,
    left: 16,
    right: 16,
    height: HEIGHT,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
});
