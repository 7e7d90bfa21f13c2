import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useDuration } from '../motion';

interface Props {
  isOpen: boolean;
  /** What is seen of the content while it is closed. */
  closedHeight?: number;
  /** Told as soon as it is known, and whenever it changes, as when pictures have loaded. */
  onMeasured?: (height: number) => void;
  children: ReactNode;
}

/** Opens as far as its content reaches, and grows with it. */
export default function FoldingBox({ isOpen, closedHeight = 0, onMeasured, children }: Props) {
  const [openHeight, setOpenHeight] = useState(0);
  const wanted = isOpen ? openHeight : closedHeight;
  const [height] = useState(() => new Animated.Value(wanted));
  const [foldedAs, setFoldedAs] = useState(isOpen);
  const duration = useDuration(300);

  useLayoutEffect(() => {
    // Only a press is seen as a motion
    if (foldedAs === isOpen) {
      height.setValue(wanted);
      return;
    }
    setFoldedAs(isOpen);
    const motion = Animated.timing(height, {
      toValue: wanted,
      duration,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: false,
    });
    motion.start();
  }, [foldedAs, isOpen, wanted, duration, height]);

  const isHidden = !isOpen && closedHeight === 0;
  return (
    <Animated.View style={[styles.box, { height }]}>
      <View
        style={styles.content}
        aria-hidden={isHidden}
        importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
        onLayout={({ nativeEvent }) => {
          setOpenHeight(nativeEvent.layout.height);
          onMeasured?.(nativeEvent.layout.height);
        }}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // As high as it wants to be, whatever the box shows
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
