import { useSyncExternalStore } from 'react';
import { currentLanguage, onLanguageChange, t } from './i18n';
import type { TextKey, TextValues } from './keys';

type Translate = (key: TextKey, values?: TextValues) => string;

const translators = new Map<string, Translate>();

/** Stands outside the hook: the compiler would make one function there for all languages. */
function translatorOf(language: string): Translate {
  const translate = translators.get(language) ?? ((key, values) => t(key, values));
  translators.set(language, translate);
  return translate;
}

/** The look-up for components: they draw again when the language changes, because `t` is another function then. */
export function useTexts() {
  const language = useSyncExternalStore(onLanguageChange, currentLanguage, currentLanguage);
  return { t: translatorOf(language), language };
}
