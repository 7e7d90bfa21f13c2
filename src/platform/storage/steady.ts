import type { SecureStorage } from './types';

/** Milliseconds for each of two tries; a slow phone needs some hundred. */
const LONGEST = 2500;

/** Keeps nothing after the run. */
export const memory: SecureStorage = {
  readAll: async () => ({}),
  read: async () => undefined,
  write: async () => undefined,
  clear: async () => undefined,
};

/** Which of the names there go with a write for somebody else. */
export const namesToForget = (
  there: readonly string[],
  written: Record<string, string | null>,
  lasting: readonly string[] = [''],
): string[] => there.filter((name) => !(name in written || lasting.some((start) => name.startsWith(start))));

function inTime<T>(work: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLong = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The storage takes too long')), LONGEST);
  });
  return Promise.race([work, tooLong]).finally(() => clearTimeout(timer));
}

/**
 * What fails once is tried again. When the storage doesn't even open, the client goes on without it and leaves what
 * lies there alone: it is back at the next start.
 */
export function steady(open: () => Promise<Omit<SecureStorage, 'clear'>>, clear: () => Promise<void>): SecureStorage {
  let opened: ReturnType<typeof open> | undefined;

  async function once<T>(work: (storage: Awaited<ReturnType<typeof open>>) => Promise<T>): Promise<T> {
    try {
      opened ??= inTime(open());
      return await work(await opened);
    } catch (error) {
      // Browsers close the database of a page that was in the background: it has to be opened anew
      opened = undefined;
      throw error;
    }
  }
  const twice: typeof once = (work) => once(work).catch(() => once(work));

  return {
    readAll: () => twice((storage) => storage.readAll()),
    read: (name) => twice((storage) => inTime(storage.read(name))),
    write: (entries, lasting) => twice((storage) => inTime(storage.write(entries, lasting))),
    clear: () => {
      opened = undefined;
      return inTime(clear());
    },
  };
}
