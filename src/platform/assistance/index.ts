import { AccessibilityInfo } from 'react-native';
import type { DeviceSetting } from './types';

/** Phones tell their settings late and only when asked: until then it is off. */
function follow(event: 'reduceMotionChanged' | 'screenReaderChanged', ask: () => Promise<boolean>): DeviceSetting {
  const listeners = new Set<() => void>();
  let isOn = false;
  let isFollowed = false;

  const put = (next: boolean) => {
    if (next === isOn) return;
    isOn = next;
    for (const listener of listeners) listener();
  };
  return {
    isOn: () => isOn,
    subscribe: (listener) => {
      listeners.add(listener);
      if (!isFollowed) {
        isFollowed = true;
        AccessibilityInfo.addEventListener(event, put);
        ask().then(put, () => undefined);
      }
      return () => listeners.delete(listener);
    },
  };
}

/** The user wants as little motion as possible. */
export const reducedMotion = follow('reduceMotionChanged', () => AccessibilityInfo.isReduceMotionEnabled());

/** The phone reads aloud what is on the screen. */
export const screenReader = follow('screenReaderChanged', () => AccessibilityInfo.isScreenReaderEnabled());
