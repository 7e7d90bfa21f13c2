import { type ComponentRef, useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { focusOn } from '../../platform/assistance/focusOn';

/** By then it has reached its place. */
const ARRIVED = 300;

/** For the title of what opens over the screen: a screen reader goes there by itself. */
export function useSpokenFirst() {
  const title = useRef<ComponentRef<typeof Text>>(null);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (title.current) focusOn(title.current);
    }, ARRIVED);
    return () => clearTimeout(timer);
  }, []);
  return title;
}
