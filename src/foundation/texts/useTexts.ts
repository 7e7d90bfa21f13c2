import { useSyncExternalStore } from 'react';
import { currentLanguage, onLanguageChange, t } from './i18n';
import type { TextKey, TextValues } from './keys';

const translators = new Map<string, (key: TextKey, values?: TextValues) => string>();

/** The look-up for components: they draw again when the language changes, because `t` is another function then. */
export function useTexts() {
  const language = useSyncExternalStore(onLanguageChange, currentLanguage, currentLanguage);
  let translate = translators.get(language);
  if (!translate) {
    translate = (key, values) => t(key, values);
    translators.set(language, translate);
  }
  return { t: translate, language };
}
