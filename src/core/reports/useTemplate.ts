import { useLanguage } from '../../foundation/texts/perLanguage';
import { templateList, templateText } from './templates';

/** Reads a template, or an entry of it, in the reader's language. */
export function useTemplate(content?: object) {
  const language = useLanguage();
  return {
    /** Named without its language, as "TITLE_". Empty: leave it out. */
    text: (name: string, entry = content) => templateText(entry, name, language),
    list: <Entry extends object = object>(name: string, entry = content) => templateList<Entry>(entry, name, language),
  };
}
