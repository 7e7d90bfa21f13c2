import { useSyncExternalStore } from 'react';
import { currentLanguage, onLanguageChange } from './i18n';

type Functions = Record<string, (...values: never[]) => unknown>;

/** The language in use; components that read it draw again when it changes. */
export const useLanguage = (): string => useSyncExternalStore(onLanguageChange, currentLanguage, currentLanguage);

/**
 * For functions whose results follow the language, and the time zone where they write times: gives other functions for
 * each. The compiler remembers a result as long as function and arguments stay the same, and would keep what was written
 * in the former one.
 */
export function perLanguage<T extends Functions>(
  functions: T,
): (language: string, zone?: string) => T & { language: string } {
  const copies = new Map<string, T & { language: string }>();
  return (language, zone = '') => {
    const place = `${language} ${zone}`;
    const copy = copies.get(place) ?? {
      ...(Object.fromEntries(
        Object.entries(functions).map(([name, run]) => [name, (...values: never[]) => run(...values)]),
      ) as T),
      language,
    };
    copies.set(place, copy);
    return copy;
  };
}
