import { countryOfDialCode, findCountries } from '.';

const names = (search?: string) => findCountries(search).map(({ label }) => label);

it('lists Vietnam first, then all others by name', () => {
  expect(names().slice(0, 3)).toEqual(['Vietnam', 'Afghanistan', 'Aland']);
  expect(names().length).toBeGreaterThan(240);
});

it.each([
  ['vn', ['Vietnam']],
  ['+84', ['Vietnam']],
  ['SINGA', ['Singapore']],
  ['no such country', []],
])('finds "%s"', (search, expected) => {
  expect(names(search)).toEqual(expected);
});

it.each([
  ['+84', 'VN'],
  ['1', 'US'],
  ['+44', 'GB'],
  ['+39', 'IT'],
  ['+99999', undefined],
])('takes %s for %s', (code, iso2) => {
  expect(countryOfDialCode(code)?.iso2).toBe(iso2);
});
