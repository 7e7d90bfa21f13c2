import { t } from '../texts/i18n';
import type { TextKey, TextValues } from '../texts/keys';

/** The form in which names and search words are compared: no accents, no capitals, no blanks around. */
export const removeAccents = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[đĐ]/g, 'd')
    .toLowerCase()
    .trim();

/** The entries whose name holds the keyword; all of them without a keyword. */
export function searchServiceWithName<T extends { name?: string | null }>(list: readonly T[], keyword: string): T[] {
  const wanted = removeAccents(keyword);
  return list.filter(({ name }) => removeAccents(name ?? '').includes(wanted));
}

export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalizeWords = (text: string): string => text.split(' ').map(capitalizeFirstLetter).join(' ');

/** Moves to the next line whole: no line breaks at its blanks, nor after a dash. */
export const inOnePiece = (text: string): string => text.replaceAll(' ', '\u00a0').replaceAll('-', '-\u2060');

/** The initial that stands for a person without a picture. Vietnamese names end with the given name. */
export const getName = (fullName: string | null | undefined): string =>
  String(fullName ?? '')
    .split(' ')
    .at(-1)
    ?.charAt(0)
    .toUpperCase() ?? '';

/** Colours the percentages of a text that is drawn as rich text. */
export const styleHtmlString = (text: string | null | undefined, color = '#000000'): string =>
  (text ?? '').replace(/[^ ]*%(?= |$)/g, (word) => `<span style="color: ${color};">${word}</span>`);

/** `shown` stands in the text in place of the count, "9+" for instance. */
export function pluralizeString(
  count: number | string | null | undefined,
  singularKey: TextKey,
  pluralKey: TextKey,
  values: TextValues = {},
  shown?: number | string,
): string {
  return t(count === 1 ? singularKey : pluralKey, { value: shown || (count ?? 0), ...values });
}

const CODE_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

/** Tells two payment messages of one customer apart; no secret. */
export const generateString = (length: number): string =>
  Array.from({ length: Math.max(length, 0) }, () =>
    CODE_CHARACTERS.charAt(Math.floor(Math.random() * CODE_CHARACTERS.length)),
  ).join('');
