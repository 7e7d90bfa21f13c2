/*
 * Holds its children in a dialog at the bottom edge and moves it by one animated value, which is
 * mapped from 0 to 1 onto an offset from the sheet's height to 0. The sheet doesn't remove itself:
 * the parent sets `isLeaving` and takes it away when the slide is over.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import DialogBox from '../layers/DialogBox';
import { nativeDriver, useDuration } from '../motion';

/**
 * The parent's timer waits just as long, so a slower way out would be cut off.
 */
export const SLIDE_TIME = 200;

interface Props {
  isLeaving: boolean;
  children: ReactNode;
}

/** Slides up from the bottom when it is mounted, and down again while it leaves. */
export default function SheetCard({ isLeaving, children }: Props) {
  const [slide] = useState(() => new Animated.Value(0));
  // Until the first layout tells the real height, the screen's keeps the sheet out of sight. One
  // of 300 then slides from 300 to 0.
  const [height, setHeight] = useState<number>(Dimens.screenHeight);
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  const duration = useDuration(isLeaving ? SLIDE_TIME : 280);
  useEffect(() => {
    const motion = Animated.timing(slide, {
      toValue: isLeaving ? 0 : 1,
      duration,
      easing: isLeaving ? Easing.in(Easing.quad) : Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    motion.start();
    // When the direction changes halfway, the old motion stops and the new one goes on from where
    // `slide` stands.
    return () => motion.stop();
  }, [isLeaving, duration, slide]);

  return (
    <DialogBox
      style={[styles.sheet, { transform: [{ translateY }] }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {children}
    </DialogBox>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: Dimens.screenWidth,
    backgroundColor: Colors.white,
    borderTopLeftRadius: scale(20),
    borderTopRightRadius: scale(20),
    paddingBottom: Dimens.tabBarPaddingBottom,
  },
});
