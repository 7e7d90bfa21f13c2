import type { SecureStorage } from './types';

/** Milliseconds; a slow phone needs some hundred. */
const LONGEST_OPENING = 5000;

/** Keeps nothing after the run. */
export const memory: SecureStorage = {
  readAll: async () => ({}),
  write: async () => undefined,
  clear: async () => undefined,
};

/**
 * What fails once is tried again. When the storage doesn't even open, the client goes on without it and leaves what
 * lies there alone: it is back at the next start.
 */
export function steady(open: () => Promise<SecureStorage>): SecureStorage {
  let opened: Promise<SecureStorage> | undefined;

  const openInTime = () =>
    new Promise<SecureStorage>((resolve, reject) => {
      const timer = setTimeout(() => resolve(memory), LONGEST_OPENING);
      open()
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });

  async function twice<T>(work: (storage: SecureStorage) => Promise<T>): Promise<T> {
    const once = async () => {
      opened ??= openInTime();
      // One that failed to open must not be asked again
      opened.catch(() => {
        opened = undefined;
      });
      return work(await opened);
    };
    return once().catch(once);
  }

  return {
    readAll: () => twice((storage) => storage.readAll()),
    write: (entries, isOtherUser) => twice((storage) => storage.write(entries, isOtherUser)),
    clear: () => twice((storage) => storage.clear()),
  };
}
