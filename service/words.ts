/** A text of the service in the languages that it speaks. */
export interface Wording {
  en: string;
  vi: string;
  zh?: string;
}

export const words = (en: string, vi: string, zh?: string): Wording => ({ en, vi, zh });

/** A record as the service keeps it: each of its texts may stand there in every language. */
export type Worded<T> = T extends string
  ? T | Wording
  : T extends readonly (infer Entry)[]
    ? Worded<Entry>[]
    : T extends object
      ? { [Name in keyof T]: Worded<T[Name]> }
      : T;

export type Language = 'en' | 'vi' | 'zh';

export const languageOf = (accepted = ''): Language =>
  accepted.startsWith('vi') ? 'vi' : accepted.startsWith('zh') ? 'zh' : 'en';

export const inLanguage = (language: Language, { en, vi, zh = en }: Wording): string => ({ en, vi, zh })[language];

export const isWording = (value: object): value is Wording => 'en' in value && 'vi' in value;

/** Several texts as one, in each language. */
export function together(texts: readonly Worded<string>[], join: (told: string[]) => string): Wording {
  const told = (language: Language) =>
    join(texts.map((text) => (typeof text === 'string' ? text : inLanguage(language, text))));
  return words(told('en'), told('vi'), told('zh'));
}

/** Several points as a list in HTML. */
export const asList = (points: readonly Worded<string>[]): Wording =>
  together(points, (told) => `<ul>${told.map((point) => `<li>${point}</li>`).join('')}</ul>`);
