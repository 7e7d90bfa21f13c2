const FEMALE = 2;
/** `ethnicity_type` of somebody who isn't of Asian descent. */
const NOT_ASIAN = 2;

const herWords: Readonly<Record<string, string>> = {
  he: 'she',
  him: 'her',
  his: 'her',
  himself: 'herself',
};

const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Templates speak of a man. `keep`: of a certain one, who stays a man whoever reads it. */
export function fitPronouns(text = '', gender?: number, keep = false): string {
  if (gender !== FEMALE || keep) return text;
  return text.replace(/\b(he|him|his|himself)\b/gi, (word) => {
    const hers = herWords[word.toLowerCase()] ?? word;
    return word.startsWith('H') ? capitalized(hers) : hers;
  });
}

/** Templates on cancers speak of Asian people. "Asian flush" is what it is called everywhere. */
export function fitEthnicity(text = '', ethnicity: number = NOT_ASIAN): string {
  if (ethnicity !== NOT_ASIAN) return text;
  return text
    .replace(/\b([Aa])n Asian (?=[^aeiou])(?!flush)/gi, '$1 ')
    .replaceAll('Asian man', 'men')
    .replaceAll('For Asian individuals, the', 'The')
    .replace(/\bAsian (?!flush)/gi, '')
    .replace(/\bAsian(?=[.,;:!?)]|$)/g, 'person')
    .replace(/ ?Châu Á/g, '');
}
