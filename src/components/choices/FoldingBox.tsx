import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import Reach from '../elements/Reach';
import { laidOut } from '../laidOut';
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
  const foldedAs = useRef(isOpen);
  const isMoving = useRef(false);
  const duration = useDuration(300);

  useLayoutEffect(() => {
    // Only a press is seen as a motion. What is measured while it runs is where it leads to
    if (foldedAs.current === isOpen && !isMoving.current) {
      height.setValue(wanted);
      return;
    }
    foldedAs.current = isOpen;
    isMoving.current = true;
    const motion = Animated.timing(height, {
      toValue: wanted,
      duration,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: false,
    });
    motion.start(({ finished }) => {
      if (finished) isMoving.current = false;
    });
  }, [isOpen, wanted, duration, height]);

  const isHidden = !isOpen && closedHeight === 0;
  return (
    <Animated.View style={[styles.box, { height }]}>
      <Reach
        isHidden={isHidden}
        style={styles.content}
        onLayout={laidOut(({ height: measured }) => {
          setOpenHeight(measured);
          onMeasured?.(measured);
        })}
      >
        {children}
      </Reach>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // As high as it wants to be, whatever the box shows
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
