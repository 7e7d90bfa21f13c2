import { operator } from '../operator';
import { en } from './en';
import type { TextKey, TextValues } from './keys';

export const Language = { VN: 'vi', EN: 'en', UN: 'un', CN: 'zh-CN' } as const;
export type LanguageCode = (typeof Language)[keyof typeof Language];

interface Catalogue {
  readonly [key: string]: string | Catalogue;
}

/** English is always in memory, because every look-up may fall back to it; the others load when chosen. */
const catalogues: Record<string, Catalogue> = { en, un: en };
const loaders: Record<string, () => Promise<Catalogue>> = {
  vi: async () => (await import('./vi')).vi,
  'zh-CN': async () => (await import('./zh')).zh,
};

let current: string = Language.UN;
let wanted: string = current;
const listeners = new Set<() => void>();

function find(catalogue: Catalogue | undefined, key: string): string | undefined {
  let found: string | Catalogue | undefined = catalogue;
  for (const part of key.split('.')) {
    // Own members only: names that come from the server pass through here, "constructor" among them
    if (typeof found !== 'object' || !Object.hasOwn(found, part)) return undefined;
    found = found[part];
  }
  return typeof found === 'string' ? found : undefined;
}

const resolve = (key: string): string | undefined => find(catalogues[current], key) ?? find(en, key);

function operatorText(name: string): string {
  const entry: string | Record<'en' | 'vi' | 'zh', string> | undefined = Object.hasOwn(operator, name)
    ? operator[name as keyof typeof operator]
    : undefined;
  if (typeof entry !== 'object') return entry ?? '';
  return entry[current === 'vi' ? 'vi' : current === 'zh-CN' ? 'zh' : 'en'];
}

function fill(text: string, values: TextValues): string {
  return text.replace(/\{\{(\w+)\}\}|\[\[(\w+)\]\]/g, (_, name: string | undefined, entry: string) =>
    name === undefined ? operatorText(entry) : String(values[name] ?? ''),
  );
}

/** The text of a key. Values are inserted as they are: callers may pass markup, and escape what users typed. */
export function t(key: TextKey, values: TextValues = {}): string {
  const text = resolve(key);
  return text === undefined ? key : fill(text, values);
}

/** Words of the service that may or may not be keys: translated when they are, else unchanged. */
export function tServer(text: string): string {
  return resolve(text) ?? text;
}

export const exists = (key: string): key is TextKey => resolve(key) !== undefined;

/** The text of a key that may not exist: empty then. */
export const ifExists = (key: string, values?: TextValues): string => (exists(key) ? t(key, values) : '');

export const tf = (key: string, fallbackKey = ''): string => (exists(key) ? t(key) : ifExists(fallbackKey));

async function loadLanguage(code: string): Promise<void> {
  const load = loaders[code];
  if (load && !catalogues[code]) catalogues[code] = await load();
}

/** The last change counts, however long the texts of a former one take to load: that one then has no completion. */
export async function changeLanguage(code: string, completion?: (error: unknown) => void): Promise<void> {
  wanted = code;
  try {
    await loadLanguage(code);
  } catch (error) {
    if (wanted === code) completion?.(error);
    return;
  }
  if (wanted !== code) return;
  current = code;
  for (const listener of listeners) listener();
  completion?.(null);
}

export const currentLanguage = (): string => current;

export function onLanguageChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const i18n = { t, exists, ifExists, tf, tServer, changeLanguage, currentLanguage };
