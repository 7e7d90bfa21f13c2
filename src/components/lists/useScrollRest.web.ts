import { useEffect, useRef } from 'react';
import type { NativeScrollPoint, ScrollViewProps } from 'react-native';

const STILL = 100;

/** Browsers don't tell when a movement ends: it has when no further step follows and no finger holds the page. */
export function useScrollRest(onRest: (offset: NativeScrollPoint) => void): Partial<ScrollViewProps> {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isTouched = useRef(false);
  const offset = useRef<NativeScrollPoint>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const wait = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (isTouched.current || !offset.current) return;
      onRest(offset.current);
      offset.current = undefined;
    }, STILL);
  };
  const touch = (isOn: boolean) => () => {
    isTouched.current = isOn;
    if (!isOn) wait();
  };
  return {
    onScroll: ({ nativeEvent }) => {
      // A copy: the event would read it anew, and a screen that has been covered meanwhile stands at 0
      offset.current = { ...nativeEvent.contentOffset };
      wait();
    },
    onTouchStart: touch(true),
    onTouchEnd: touch(false),
    onTouchCancel: touch(false),
  };
}
