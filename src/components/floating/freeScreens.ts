import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useId, useSyncExternalStore } from 'react';

/** The parts of screens in front over which no button floats. */
let parts: readonly string[] = [];
const listeners = new Set<() => void>();

function change(next: readonly string[]): void {
  parts = next;
  for (const listener of listeners) listener();
}

const put = (id: string) => change([...parts, id]);
const remove = (id: string) => change(parts.filter((other) => other !== id));

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Keeps the floating buttons away while the screen is in front: from forms, scanners and bars at the bottom. */
export function useNoFloatingButtons(isOn = true): void {
  const screen = useContext(NavigationContext);
  const id = useId();
  useEffect(() => {
    if (!isOn || !screen) return;
    if (screen.isFocused()) put(id);
    const stops = [screen.addListener('focus', () => put(id)), screen.addListener('blur', () => remove(id))];
    return () => {
      for (const stop of stops) stop();
      remove(id);
    };
  }, [isOn, screen, id]);
}

const areWelcome = () => parts.length === 0;

export const useFloatingButtons = (): boolean => useSyncExternalStore(subscribe, areWelcome, areWelcome);
