import { memory, namesToForget, steady } from './steady';
import type { SecureStorage } from './types';

const DATABASE = 'tessaron';
const KEYS = 'keys';
const ENTRIES = 'entries';
const KEY_NAME = 'root';
/** A random mark that changes with the user: it tells a window whether the entries are still those that it shows. */
const USER_MARK = 'user';
/** The mark of entries that nobody may read again, kept apart from them: on a full disk they can't even be removed. */
const REMOVED = 'tessaron.removed';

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

/** What `change` does to keys and entries is there as a whole when this is over, or not at all. */
async function inOneStep(
  database: IDBDatabase,
  change: (keys: IDBObjectStore, entries: IDBObjectStore) => Promise<void>,
) {
  const step = database.transaction([KEYS, ENTRIES], 'readwrite');
  const completed = new Promise<void>((resolve, reject) => {
    step.oncomplete = () => resolve();
    // Only here a full disk shows
    step.onabort = () => reject(step.error ?? new Error('Nothing was stored'));
  });
  const changed = change(step.objectStore(KEYS), step.objectStore(ENTRIES)).catch((error) => {
    step.abort();
    throw error;
  });
  await Promise.all([changed, completed]);
}

let database: IDBDatabase | undefined;

async function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(KEYS);
    request.result.createObjectStore(ENTRIES);
  };
  const opened = await done(request);
  // One that has failed would be in the way of its own removal
  database?.close();
  database = opened;
  // Another window removes it, or the browser's user
  opened.onversionchange = () => opened.close();
  return opened;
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

/** Whose entries this window shows, by their mark. Before they have been read nobody knows. */
let shownUser: { mark?: string } | undefined;

/** The other windows of the client: after a sign-out none of them may go on showing what was the user's. */
function openChannel(): BroadcastChannel | undefined {
  try {
    const channel = new BroadcastChannel(DATABASE);
    channel.onmessage = ({ data }) => data !== shownUser?.mark && showAnew();
    return channel;
  } catch {
    // Browsers that may keep nothing have none
    return undefined;
  }
}
const windows = openChannel();

let isOver = false;

/** Somebody signed in or out in another window: this one shows the same from now on. */
function showAnew(): void {
  isOver = true;
  database?.close();
  location.reload();
}

async function removeDatabase(): Promise<void> {
  try {
    localStorage.setItem(REMOVED, shownUser?.mark ?? '');
  } catch {
    // It goes all the same, unless the disk is full
  }
  windows?.postMessage(REMOVED);
  database?.close();
  await done(indexedDB.deleteDatabase(DATABASE));
}

/** Empty if it can't be decrypted. */
async function textIn({ iv, data }: Sealed, key: CryptoKey): Promise<string> {
  const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, data).catch(() => undefined);
  return new TextDecoder().decode(text);
}

const encrypted = (database: IDBDatabase, key: CryptoKey): Omit<SecureStorage, 'clear'> => ({
  readAll: async () => {
    let mark = await done<string | undefined>(database.transaction(KEYS).objectStore(KEYS).get(USER_MARK));
    if (mark && mark === localStorage.getItem(REMOVED)) {
      // As long as this fails, too, nothing is read
      await inOneStep(database, async (keys, entries) => {
        keys.delete(USER_MARK);
        entries.clear();
      });
      mark = undefined;
    }
    const entries = database.transaction(ENTRIES).objectStore(ENTRIES);
    const [names, sealed] = await Promise.all([done(entries.getAllKeys()), done<Sealed[]>(entries.getAll())]);
    const texts: string[] = [];
    // One after another, with room for a finger in between: all at once they hold up a slow phone
    for (const entry of sealed) {
      await new Promise((resolve) => setTimeout(resolve));
      texts.push(await textIn(entry, key));
    }
    shownUser = { mark };
    return Object.fromEntries(names.map((name, index) => [String(name), texts[index] ?? '']));
  },
  read: async (name) => {
    const entry = await done<Sealed | undefined>(database.transaction(ENTRIES).objectStore(ENTRIES).get(name));
    return entry && textIn(entry, key);
  },
  write: async (entries, lasting) => {
    const sealed = await Promise.all(
      Object.entries(entries).map(async ([name, value]) => {
        if (value === null) return [name, null] as const;
        const iv = crypto.getRandomValues(new Uint8Array(12));
        const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));
        return [name, { iv, data } satisfies Sealed] as const;
      }),
    );
    if (isOver) return;
    let mark: string | undefined;
    await inOneStep(database, async (keys, target) => {
      mark = await done<string | undefined>(keys.get(USER_MARK));
      if (mark !== shownUser?.mark) {
        if (mark && shownUser) return showAnew();
        // Nobody has read what lies there, or its user has removed it: until somebody signs in or out it stays so
        if (!lasting) return;
      }
      if (lasting) {
        mark = crypto.randomUUID();
        keys.put(mark, USER_MARK);
        const names = (await done(target.getAllKeys())).map(String);
        for (const name of namesToForget(names, entries, lasting)) target.delete(name);
      }
      for (const [name, value] of sealed) {
        if (value) target.put(value, name);
        else target.delete(name);
      }
    });
    if (!lasting || isOver) return;
    // Not before all is written: a second try would take its own user for that of another window
    shownUser = { mark };
    windows?.postMessage(mark);
  },
});

async function open(): Promise<Omit<SecureStorage, 'clear'>> {
  const database = await openDatabase();
  return encrypted(database, await openKey(database));
}

/** Browsers offer encryption on https and localhost only; elsewhere nothing is kept after the page closes. */
export const secureStorage = globalThis.crypto?.subtle && globalThis.indexedDB ? steady(open, removeDatabase) : memory;
