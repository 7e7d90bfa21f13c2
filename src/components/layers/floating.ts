import { createContext, type ReactNode } from 'react';

/** Where something floats, in drawing order. All but buttons hold the user until they are closed. */
export const Level = { button: 1, modeLoader: 2, sheet: 3, dialog: 4, popup: 5 } as const;
export type LevelNumber = (typeof Level)[keyof typeof Level];

/** The level on which a component stands: 0 for the screens. Its Back listener belongs there too. */
export const LayerLevel = createContext(0);

interface FloatingEntry {
  id: string;
  level: LevelNumber;
  /** What lies under it can't be used. */
  holdsUser: boolean;
  onBack?: () => void;
  content: ReactNode;
}

/**
 * Milliseconds for which something new takes no press: the second tap of a double tap would close it at once, or answer
 * what nobody has read.
 */
export const DOUBLE_TAP = 300;

/** Whether a press that comes now belongs to something that happened at `time`, also when the clock has been set since. */
export const isDoubleTap = (time: number): boolean => Math.abs(Date.now() - time) < DOUBLE_TAP;

/** In drawing order: by level, and within one the newest last. */
let entries: readonly FloatingEntry[] = [];
const listeners = new Set<() => void>();

function change(next: readonly FloatingEntry[]): void {
  entries = next;
  for (const listener of listeners) listener();
}

export function putFloating(entry: FloatingEntry): void {
  if (entries.some(({ id }) => id === entry.id))
    change(entries.map((other) => (other.id === entry.id ? entry : other)));
  else change([...entries, entry].sort((one, other) => one.level - other.level));
}

export function removeFloating(id: string): void {
  change(entries.filter((entry) => entry.id !== id));
}

export const floatingEntries = () => entries;

export function onFloatingChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
