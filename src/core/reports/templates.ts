import { arrayFormat } from '../../foundation/formats/lists';
import { capitalizeFirstLetter } from '../../foundation/formats/words';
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

/** The service has no texts on a report: then nothing says which figures it shows. */
export const isUntold = (content: object | undefined): boolean => content !== undefined && !Object.keys(content).length;

const FEMALE = 2;
/** `ethnicity_type` of somebody who isn't of Asian descent. */
const NOT_ASIAN = 2;

const herWords: Readonly<Record<string, string>> = {
  he: 'she',
  him: 'her',
  his: 'her',
  himself: 'herself',
};

/** Templates speak of a man. `keep`: of a certain one, who stays a man whoever reads it. */
export function fitPronouns(text = '', gender?: number, keep = false): string {
  if (gender !== FEMALE || keep) return text;
  return text.replace(/\b(he|him|his|himself)\b/gi, (word) => {
    const hers = herWords[word.toLowerCase()] ?? word;
    return word.startsWith('H') ? capitalizeFirstLetter(hers) : hers;
  });
}

/** What is said of somebody, as in "If you are Asian": without the word the sentence would lose its sense. */
const SAID_OF_SOMEBODY = /(\b(?:am|are|is|was|were|be|not) Asian\b|là người Châu Á)/i;

/** Templates on cancers speak of Asian people. "Asian flush" is what it is called everywhere. */
export function fitEthnicity(text = '', ethnicity: number = NOT_ASIAN): string {
  if (ethnicity !== NOT_ASIAN) return text;
  const parts = text.split(SAID_OF_SOMEBODY);
  return parts.map((part, index) => (index % 2 ? part : withoutAsian(part))).join('');
}

const withoutAsian = (text: string): string =>
  text
    .replace(/\b([Aa])n Asian (?=[^aeiou])(?!flush)/gi, '$1 ')
    .replaceAll('Asian man', 'men')
    .replaceAll('For Asian individuals, the', 'The')
    .replace(/\bAsian (?!flush)/gi, '')
    .replace(/\bAsian(?=[.,;:!?)]|$)/g, 'person')
    .replace(/ ?Châu Á/g, '');

const SHAPES = /<(\/?)(path|g|circle|rect|ellipse|polygon)((?:\s+[\w:-]+\s*=\s*(?:"[^"<>]*"|'[^'<>]*'))*)\s*(\/?)>/g;
/** Attributes that could name an address. */
const ADDRESSES =
  /\s+(?:[\w-]+:)?(?:href|src|style|on\w+)\s*=\s*(?:"[^"]*"|'[^']*')|\s+[\w:-]+\s*=\s*(?:"[^"]*url\([^"]*"|'[^']*url\([^']*')/gi;

/** The shapes of a sign from a template, and nothing else: other markup could ask foreign addresses. */
export const signMarkup = (markup: unknown): string =>
  typeof markup === 'string'
    ? [...markup.matchAll(SHAPES)]
        .map(([, close, name, attributes = '', end]) => `<${close}${name}${attributes.replace(ADDRESSES, '')}${end}>`)
        .join('')
    : '';
