/*
 * Drives a bubble's zoom and the caller's `opacity` side by side, towards 1 while it is open and
 * towards 0 while it isn't. Movement waits until the bubble has its place. The end of closing is
 * told by a timer and not by the animation, so `onClosed` comes even for a bubble that was never
 * placed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver, useDuration } from '../motion';
import type { PopoverTooltipProps } from './PopoverTooltipProps';

interface Options
  extends Pick<PopoverTooltipProps, 'animationType' | 'timingConfig' | 'springConfig' | 'opacityChangeDuration'> {
  isOpen: boolean;
  isPlaced: boolean;
  opacity: Animated.Value;
  onClosed: () => void;
}

/** From 0 to 1 while a bubble opens, and back while it closes. `opacity` fades beside it. */
export function useZoom(options: Options): Animated.Value {
  const { isOpen, isPlaced, opacity, animationType, timingConfig, springConfig } = options;
  const fadeTime = useDuration(options.opacityChangeDuration ?? 200);
  const growTime = useDuration(timingConfig?.duration || fadeTime);
  const [zoom] = useState(() => new Animated.Value(0));
  const onClosed = useEffectEvent(options.onClosed);

  const start = useEffectEvent(() => {
    const fade = { toValue: isOpen ? 1 : 0, duration: fadeTime, useNativeDriver: nativeDriver };
    const { tension, friction } = springConfig ?? {};
    // A bubble closes by time even with 'spring': a spring has no fixed end that would match the
    // `fadeTime` timer below.
    const grow =
      isOpen && animationType === 'spring' && fadeTime > 0
        ? Animated.spring(zoom, { ...fade, tension: tension || 100, friction: friction || 7 })
        : Animated.timing(zoom, { ...fade, duration: isOpen ? growTime : fadeTime });
    Animated.parallel([grow, Animated.timing(opacity, fade)]).start();
  });

  useEffect(() => {
    if (isPlaced) start();
    if (isOpen) return;
    // Opening again within the fade clears this timer, so an open bubble isn't reported as closed.
    const end = setTimeout(() => onClosed(), fadeTime);
    return () => clearTimeout(end);
  }, [isOpen, isPlaced, fadeTime]);

  return zoom;
}
