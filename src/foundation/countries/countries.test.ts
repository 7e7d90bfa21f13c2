/*
 * Checks the order of the country list, what a search text finds in it and which country a dial
 * code stands for, all against the real table.
 */
import { countryName, countryOfDialCode, findCountries } from '.';

const names = (search?: string) => findCountries(search).map(({ label }) => label);

it('lists Vietnam first, then all others by name', () => {
  expect(names().slice(0, 3)).toEqual(['Vietnam', 'Afghanistan', 'Aland']);
  // A lower limit, so the table may gain entries without failing here.
  expect(names().length).toBeGreaterThan(240);
});

it.each([
  ['vn', ['Vietnam']],
  ['+84', ['Vietnam']],
  ['SINGA', ['Singapore']],
  ['usa', ['United States']],
  ['england', ['United Kingdom']],
  ['no such country', []],
])('finds "%s"', (search, expected) => {
  expect(names(search)).toEqual(expected);
});

it.each([
  ['vi', 'my', 'Mỹ'],
  ['vi', 'hoa ky', 'Mỹ'],
  ['vi', 'duc', 'Đức'],
  ['vi', 'germany', 'Đức'],
  ['zh-CN', '德国', '德国'],
])('finds in %s by "%s" the country %s', (language, search, expected) => {
  // Others may be found too: "my" in Vietnamese also finds Myanmar.
  expect(findCountries(search, language).map((country) => countryName(country, language))).toContain(expected);
});

it('lists the countries by their names in the language of the client', () => {
  const names = findCountries('', 'vi').map((country) => countryName(country, 'vi'));
  expect(names.slice(0, 3)).toEqual(['Việt Nam', 'Ả Rập Xê-út', 'Afghanistan']);
});

// "+1" and "+44" are shared by several entries; the last row shows that an unknown code gives
// `undefined`.
it.each([
  ['+84', 'VN'],
  ['1', 'US'],
  [84, 'VN'],
  ['+44', 'GB'],
  ['+39', 'IT'],
  ['+99999', undefined],
])('takes %s for %s', (code, iso2) => {
  expect(countryOfDialCode(code)?.iso2).toBe(iso2);
});
