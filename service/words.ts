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

/** Several points as one text in HTML. */
export function asList(points: Worded<string>[]): Wording {
  const told = (language: Language) =>
    `<ul>${points.map((point) => `<li>${typeof point === 'string' ? point : inLanguage(language, point)}</li>`).join('')}</ul>`;
  return words(told('en'), told('vi'), told('zh'));
}
