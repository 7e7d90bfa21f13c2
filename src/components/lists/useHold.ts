import { useRef } from 'react';
import type { ViewProps } from 'react-native';

/** Who has just moved something wants to read it. */
const QUIET = 2000;

/** Whether something is in use: a finger or the pointer is on it, or has just been, or it has the keyboard's focus. */
export function useHold() {
  const holders = useRef(new Set<'touch' | 'pointer' | 'focus'>());
  const releasedAt = useRef(0);

  const begin = (holder: 'touch' | 'pointer' | 'focus') => () => {
    holders.current.add(holder);
  };
  const end = (holder: 'touch' | 'pointer' | 'focus') => () => {
    holders.current.delete(holder);
    releasedAt.current = Date.now();
  };
  const holdProps: ViewProps = {
    onTouchStart: begin('touch'),
    onTouchEnd: end('touch'),
    onTouchCancel: end('touch'),
    onPointerEnter: begin('pointer'),
    onPointerLeave: end('pointer'),
    onFocus: begin('focus'),
    onBlur: end('focus'),
  };
  return { holdProps, isHeld: () => holders.current.size > 0 || Date.now() - releasedAt.current < QUIET };
}
