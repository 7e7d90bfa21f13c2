import { useEffect, useEffectEvent, useState } from 'react';

/** How long what is typed must stand still, in milliseconds: the whole value, or those of its members that are named. */
export type Wait<Value> = number | { [Name in keyof Value]?: number };

const pauseOf = (wait: number | object): number => (typeof wait === 'number' ? wait : Math.max(...Object.values(wait)));

/** All of the value that nobody types. */
const chosenOf = (value: unknown, wait: number | object) =>
  typeof wait === 'number' ? '' : JSON.stringify(value, (name, member) => (name in wait ? undefined : member));

/**
 * A value that somebody types into, as it was at the last pause. Its other members count at once, and take along what
 * has been typed until then.
 */
export function useSettled<Value>(value: Value, wait: Wait<Value> = {}) {
  const text = JSON.stringify(value);
  const chosen = chosenOf(value, wait);
  const [settled, setSettled] = useState({ value, text, chosen });

  const isTyped = text !== settled.text && chosen === settled.chosen;
  if (chosen !== settled.chosen) setSettled({ value, text, chosen });

  const settle = useEffectEvent((typed: string) => setSettled({ value, text: typed, chosen }));
  const pause = isTyped ? pauseOf(wait) : 0;
  useEffect(() => {
    if (!isTyped) return undefined;
    const timer = setTimeout(() => settle(text), pause);
    return () => clearTimeout(timer);
  }, [isTyped, text, pause]);

  return settled;
}
