import { namesToForget } from './steady';
import type { SecureStorage } from './types';

/** The memory of a test's phone; it outlasts a restart of the store under test. */
export const stored = new Map<string, string>();

export const secureStorage: SecureStorage = {
  readAll: async () => Object.fromEntries(stored),
  read: async (name) => stored.get(name),
  write: async (entries, lasting) => {
    for (const name of namesToForget([...stored.keys()], entries, lasting)) stored.delete(name);
    for (const [name, value] of Object.entries(entries)) {
      if (value === null) stored.delete(name);
      else stored.set(name, value);
    }
  },
  clear: async () => stored.clear(),
};
