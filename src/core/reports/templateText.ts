import { arrayFormat } from '../../foundation/formats/lists';
import { Language } from '../../foundation/texts/i18n';

const memberOf = (content: object | undefined, name: string): unknown =>
  (content as Readonly<Record<string, unknown>> | undefined)?.[name];

/** How a template marks its texts; only Vietnamese readers get the Vietnamese ones. */
export const templateSuffix = (language: string): 'VN' | 'EN' => (language === Language.VN ? 'VN' : 'EN');

/** A text of a template, named without its language: `templateText(template, 'TITLE_', language)`. Empty: leave it out. */
export function templateText(content: object | undefined, name: string, language: string): string {
  const text = memberOf(content, name + templateSuffix(language));
  return typeof text === 'string' ? text : '';
}

/** A list of a template; one that differs by language ends in "_" like a text. */
export const templateList = <Entry extends object = object>(
  content: object | undefined,
  name: string,
  language = '',
): Entry[] => arrayFormat(memberOf(content, name.endsWith('_') ? name + templateSuffix(language) : name) as Entry[]);

/** A switch of a template; some have theirs as text. */
export const isOn = (value: unknown): boolean => Boolean(value) && value !== 'false';
