import { createContext } from 'react';
import type { HostInstance } from 'react-native';

/** The messages that stand below the fields of one page. */
export const PageMessages = createContext<Set<HostInstance> | undefined>(undefined);

const pages = new Set<() => void>();

/** Tells when a form was to be sent that can't be. Returns the function that ends it. */
export function onRefusal(listener: () => void): () => void {
  pages.add(listener);
  return () => void pages.delete(listener);
}

/** Somebody has pressed the button of a form that can't be sent: the first message comes into view. */
export function showFirstMessage(): void {
  for (const tell of pages) tell();
}
