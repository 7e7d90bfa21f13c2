import { ifExists, t, tf, tServer } from './i18n';
import { perLanguage, useLanguage } from './perLanguage';

const textsIn = perLanguage({ t, tServer, tf, ifExists });

/** The look-up for components, which draw again when the language changes. */
export const useTexts = () => textsIn(useLanguage());
