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

/** The countries whose name, dial code or two-letter code holds the text, Vietnam first. */
export function findCountries(search = ''): CountryEntry[] {
  const wanted = search.toUpperCase();
  const found = countries.filter(({ label, dialCode, iso2 }) =>
    [label, dialCode, iso2].some((text) => text.toUpperCase().includes(wanted)),
  );
  return [...found.filter(({ dialCode }) => dialCode === HOME), ...found.filter(({ dialCode }) => dialCode !== HOME)];
}

/** The country whose dial code a number begins with, "+65..."; of several codes the longest counts. */
export function countryOfNumber(number: string): CountryEntry | undefined {
  const codes = [5, 4, 3, 2].map((length) => number.slice(0, length));
  return codes.map(countryOfDialCode).find(Boolean);
}

/** The country of a dial code, given with or without its "+". */
export function countryOfDialCode(dialCode: string): CountryEntry | undefined {
  const code = `+${dialCode.replace(/^\+/, '')}`;
  const sharing = countries.filter((country) => country.dialCode === code);
  return sharing.find(({ iso2 }) => iso2 === mainCountries[code]) ?? sharing[0];
}
