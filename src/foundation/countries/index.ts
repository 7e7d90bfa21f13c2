import { dialCodeOf } from '../formats/phone';
import { removeAccents } from '../formats/words';
import { type CountryEntry, countries } from './table';

export type { CountryEntry };

const HOME = '+84';

/** Which of the countries that share a dial code is meant when only the code is known. */
const mainCountries: Record<string, string> = {
  '+1': 'US',
  '+7': 'RU',
  '+44': 'GB',
  '+47': 'NO',
  '+61': 'AU',
  '+64': 'NZ',
  '+212': 'MA',
  '+262': 'RE',
  '+358': 'FI',
  '+590': 'GP',
};

/** What people call some countries besides their names. */
const otherNames: Record<string, string[]> = {
  AE: ['UAE', 'Dubai', 'Abu Dhabi'],
  CD: ['DRC'],
  CZ: ['Czech Republic'],
  GB: ['UK', 'England', 'Scotland', 'Wales', 'Great Britain', 'Anh'],
  IT: ['Ý'],
  KP: ['Bắc Triều Tiên', 'Bắc Hàn'],
  KR: ['Nam Hàn'],
  MM: ['Burma'],
  NL: ['Holland'],
  TR: ['Türkiye'],
  US: ['USA', 'America', 'Hoa Kỳ'],
  VN: ['Viet Nam'],
};

/** The country's name in one of the client's languages. */
export const countryName = ({ label, vi, zh }: CountryEntry, language = 'en'): string =>
  ({ vi, 'zh-CN': zh })[language] ?? label;

const lists: Record<string, CountryEntry[]> = {};

/** Vietnam first, then all others by their name in that language. */
function listed(language: string): CountryEntry[] {
  lists[language] ??= sorted(language);
  return lists[language];
}

function sorted(language: string): CountryEntry[] {
  const order = ({ dialCode }: CountryEntry) => (dialCode === HOME ? 0 : 1);
  // Made once: on Android each comparison by `localeCompare` makes one of its own
  const { compare } = new Intl.Collator(language);
  return [...countries].sort(
    (one, other) => order(one) - order(other) || compare(countryName(one, language), countryName(other, language)),
  );
}

/**
 * The countries whose name, dial code or two-letter code holds the text, with or without its accents. What else people
 * call a country finds it from the first letters on.
 */
export function findCountries(search = '', language = 'en'): CountryEntry[] {
  const wanted = removeAccents(search);
  return listed(language).filter((country) => {
    const { label, dialCode, iso2 } = country;
    return (
      [countryName(country, language), label, dialCode, iso2].some((text) => removeAccents(text).includes(wanted)) ||
      otherNames[iso2]?.some((name) => removeAccents(name).startsWith(wanted))
    );
  });
}

/** The country of a dial code, given with or without its "+". */
export function countryOfDialCode(dialCode: string | number): CountryEntry | undefined {
  const code = dialCodeOf(dialCode);
  const sharing = countries.filter((country) => country.dialCode === code);
  return sharing.find(({ iso2 }) => iso2 === mainCountries[code]) ?? sharing[0];
}
