import { memory, steady } from './steady';
import type { SecureStorage } from './types';

const DATABASE = 'tessaron';
const KEYS = 'keys';
const ENTRIES = 'entries';
const KEY_NAME = 'root';
/** A random mark that changes with the user: it tells a window whether the entries are still those that it shows. */
const USER_MARK = 'user';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

function done<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(KEYS);
    request.result.createObjectStore(ENTRIES);
  };
  return done(request);
}

/** The key is made here once and cannot be exported: pages can use it, but nobody can read it. */
async function openKey(database: IDBDatabase): Promise<CryptoKey> {
  const kept: CryptoKey | undefined = await done(database.transaction(KEYS).objectStore(KEYS).get(KEY_NAME));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const keys = database.transaction(KEYS, 'readwrite').objectStore(KEYS);
  // Another window may have been first
  const other: CryptoKey | undefined = await done(keys.get(KEY_NAME));
  if (!other) await done(keys.put(made, KEY_NAME));
  return other ?? made;
}

let shownUser: string | undefined;

/** The other windows of the client: after a sign-out none of them may go on showing what was the user's. */
const windows = globalThis.BroadcastChannel && new BroadcastChannel(DATABASE);
if (windows) windows.onmessage = ({ data }) => data !== shownUser && location.reload();

const encrypted = (database: IDBDatabase, key: CryptoKey): SecureStorage => ({
  readAll: async () => {
    shownUser = await done<string | undefined>(database.transaction(KEYS).objectStore(KEYS).get(USER_MARK));
    const entries = database.transaction(ENTRIES).objectStore(ENTRIES);
    const [names, sealed] = await Promise.all([done(entries.getAllKeys()), done<Sealed[]>(entries.getAll())]);
    const texts: string[] = [];
    // One after another, with room for a finger in between: all at once they hold up a slow phone
    for (const { iv, data } of sealed) {
      await new Promise((resolve) => setTimeout(resolve));
      texts.push(new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, data)));
    }
    return Object.fromEntries(names.map((name, index) => [String(name), texts[index] ?? '']));
  },
  write: async (entries, isOtherUser) => {
    const sealed = await Promise.all(
      Object.entries(entries).map(async ([name, value]) => {
        if (value === null) return [name, null] as const;
        const iv = crypto.getRandomValues(new Uint8Array(12));
        const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));
        return [name, { iv, data } satisfies Sealed] as const;
      }),
    );
    const transaction = database.transaction([KEYS, ENTRIES], 'readwrite');
    const [keys, target] = [transaction.objectStore(KEYS), transaction.objectStore(ENTRIES)];
    if ((await done<string | undefined>(keys.get(USER_MARK))) !== shownUser) {
      // Somebody signed in or out in another window: this one shows the same from now on
      location.reload();
      return;
    }
    if (isOtherUser) {
      shownUser = crypto.randomUUID();
      keys.put(shownUser, USER_MARK);
    }
    await Promise.all(
      sealed.map(
        ([name, value]): Promise<unknown> => (value ? done(target.put(value, name)) : done(target.delete(name))),
      ),
    );
    if (isOtherUser) windows?.postMessage(shownUser);
  },
  clear: async () => {
    await done(database.transaction(ENTRIES, 'readwrite').objectStore(ENTRIES).clear());
  },
});

async function open(): Promise<SecureStorage> {
  const database = await openDatabase();
  return encrypted(database, await openKey(database));
}

/** Browsers offer encryption on https and localhost only; elsewhere nothing is kept after the page closes. */
export const secureStorage = globalThis.crypto?.subtle && globalThis.indexedDB ? steady(open) : memory;
