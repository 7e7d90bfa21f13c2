import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder } from 'react-native';
import { Dimens } from '../../foundation/theme/Dimens';
import { nativeDriver, useDuration } from '../motion';

interface Options {
  isOpen: boolean;
  /** Where a finger can take hold of it. */
  dragArea: 'all' | 'head' | 'none';
  close: () => void;
  onClosed: () => void;
}

const TIME = 250;
/** A finger that taps moves this far at most. */
const SLACK = 6;
/** A flick closes the sheet, and so does a slow drag by this share of its height. */
const FLICK = 0.5;
const FAR_ENOUGH = 0.3;

/** Moves a sheet in and out, and down with a finger. It waits below the window until its height is known. */
export function useSheetMotion(options: Options) {
  const { isOpen } = options;
  const latest = useRef({ ...options, height: 0, duration: TIME });
  const isOnHead = useRef(false);
  const [height, setHeight] = useState(0);
  const [isDragged, setDragged] = useState(false);
  /** How far below its place it stands. */
  const [offset] = useState(() => new Animated.Value(Dimens.screenHeight));
  const isMeasured = height > 0;
  const duration = useDuration(TIME);
  const onClosed = useEffectEvent(options.onClosed);
  useLayoutEffect(() => {
    latest.current = { ...options, height, duration };
  });

  const [slide] = useState(() => (isIn: boolean) => {
    const easing = isIn ? Easing.out(Easing.cubic) : Easing.in(Easing.quad);
    const { height: below, duration: time } = latest.current;
    const toValue = isIn ? 0 : below;
    return Animated.timing(offset, { toValue, duration: time, easing, useNativeDriver: nativeDriver });
  });

  useEffect(() => {
    if (!isMeasured) return;
    const motion = slide(isOpen);
    motion.start();
    return () => motion.stop();
  }, [isOpen, isMeasured, slide]);

  // By the clock: an animation that something stops would never tell its end
  useEffect(() => {
    if (isOpen) return;
    const end = setTimeout(() => onClosed(), duration);
    return () => clearTimeout(end);
  }, [isOpen, duration]);

  const [{ panHandlers }] = useState(() => {
    const letGo = (closes: boolean) => {
      // A mouse clicks where it lets go
      setTimeout(() => setDragged(false));
      if (closes) latest.current.close();
      else slide(true).start();
    };
    return PanResponder.create({
      // Asked before the head, which then sets it again
      onStartShouldSetPanResponderCapture: () => {
        isOnHead.current = false;
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        const { dragArea } = latest.current;
        const isHeld = dragArea === 'all' || (dragArea === 'head' && isOnHead.current);
        return isHeld && dy > SLACK && dy > Math.abs(dx);
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setDragged(true),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(dy, 0)),
      onPanResponderRelease: (_, { dy, vy }) => letGo(vy > FLICK || dy > latest.current.height * FAR_ENOUGH),
      onPanResponderTerminate: () => letGo(false),
    });
  });

  const holdHead = () => {
    isOnHead.current = true;
    return false;
  };

  return {
    panHandlers,
    headHandlers: { onStartShouldSetResponderCapture: holdHead },
    isDragged,
    translateY: offset,
    dimness: offset.interpolate({ inputRange: [0, height || 1], outputRange: [1, 0], extrapolate: 'clamp' }),
    measure: (measured: number) => {
      if (!isMeasured) offset.setValue(measured);
      setHeight(measured);
    },
  };
}
