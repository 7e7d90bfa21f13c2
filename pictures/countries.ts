/**
 * Writes the countries with their dial codes and flags: `npm run countries`.
 * English names and codes come from countries-list, flags from flag-icons; both under the MIT licence. The other names are
 * Node's own, since phones don't have them.
 */
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { countries, type TCountryCode } from 'countries-list';
import { png } from './encode/png';
import { rasterOf } from './renderer';

const root = join(__dirname, '..');
const flagFolder = join(root, 'src/assets/flags');
const HEIGHT = 24;

/** Nobody lives there, or there is no flag of its own. */
const leftOut: TCountryCode[] = ['AC', 'AQ', 'BV', 'HM', 'TA', 'TF', 'UM'];
const vietnamese = new Intl.DisplayNames('vi', { type: 'region', style: 'short' });
const chinese = new Intl.DisplayNames('zh-CN', { type: 'region', style: 'short' });
const corrected: Partial<Record<TCountryCode, number>> = { XK: 383 };

rmSync(flagFolder, { recursive: true, force: true });
mkdirSync(flagFolder, { recursive: true });

const rows = (Object.keys(countries) as TCountryCode[])
  .filter((iso2) => !leftOut.includes(iso2))
  .map((iso2) => {
    const { name, phone } = countries[iso2];
    const code = iso2.toLowerCase();
    const svg = readFileSync(join(root, `node_modules/flag-icons/flags/4x3/${code}.svg`), 'utf8');
    for (const density of [1, 2, 3]) {
      // The drawings are 640 by 480
      const { pixels, width, height } = rasterOf(svg, (HEIGHT * density) / 480);
      const suffix = density === 1 ? '' : `@${density}x`;
      writeFileSync(join(flagFolder, `${code}${suffix}.png`), png(pixels, width, height, ''));
    }
    return { name, iso2, code, dialCode: `+${corrected[iso2] ?? phone[0]}` };
  })
  .sort((one, other) => one.name.localeCompare(other.name, 'en'));

const text = (value: string) => `'${value.replaceAll("'", "\\'")}'`;

writeFileSync(
  join(root, 'src/foundation/countries/table.ts'),
  `// Made by \`npm run countries\`: change pictures/countries.ts, not this file.
import type { ImageSourcePropType } from 'react-native';

export interface CountryEntry {
  label: string;
  vi: string;
  zh: string;
  /** The two-letter code. */
  iso2: string;
  dialCode: string;
  /** The flag. */
  image: ImageSourcePropType;
}

/** By name. A flag is registered only when it is first shown. */
export const countries: readonly CountryEntry[] = [
${rows
  .map(
    ({ name, iso2, code, dialCode }) =>
      `  { label: ${text(name)}, vi: ${text(vietnamese.of(iso2) ?? name)}, zh: ${text(chinese.of(iso2) ?? name)}, iso2: '${iso2}', dialCode: '${dialCode}', get image(): ImageSourcePropType { return require('../../assets/flags/${code}.png'); } },`,
  )
  .join('\n')}
];
`,
);
