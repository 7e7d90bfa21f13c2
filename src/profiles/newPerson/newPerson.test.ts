import type { PackageEntry } from '../../core/navigation/params/profiles';
import { afterPress, packageEntry } from './packageRules';
import { type PersonValues, personFaults } from './personRules';

const an: PersonValues = {
  fullname: 'Lê Hoài An',
  day: '7',
  month: '03',
  year: '1990',
  gender: 2,
  email: '',
  phone: '0912345678',
  dialCode: '+84',
};

it.each<[Partial<PersonValues>, object]>([
  [{}, {}],
  [{ day: '31', month: '02' }, { day: 'please_enter_valid_birthday' }],
  [{ year: '2900' }, { year: 'invalid_year' }],
  [{ fullname: '  ' }, { fullname: 'full_name_is_required' }],
  [{ gender: 0 }, { gender: 'please_select_gender' }],
  [{ email: 'an@example' }, { email: 'invalid_email' }],
  [{ phone: '' }, { phone: 'please_enter_phone' }],
  [{ phone: '000' }, { phone: 'invalid_phone_number' }],
])('of a person with %j these details are wrong: %j', (change, faults) => {
  const found = personFaults({ ...an, ...change });
  expect(JSON.parse(JSON.stringify(found))).toEqual(faults);
});

describe('packages', () => {
  const [must, whole, nutrition, sleep] = [
    { id: 1, test_category_id: 11, rule_data: { and: ['11'] } },
    { id: 2, test_category_id: 12, rule_data: { or: ['12', '13'] } },
    { id: 3, test_category_id: 13 },
    { id: 4, test_category_id: 14 },
  ].map(packageEntry) as [PackageEntry, PackageEntry, PackageEntry, PackageEntry];
  const chosen = (...presses: number[]) =>
    presses
      .reduce<PackageEntry[]>((entries, id) => afterPress(entries, id), [must, whole, nutrition, sleep])
      .filter(({ isSelected }) => isSelected)
      .map(({ id }) => id);

  it.each([
    [[], [1]],
    [[1], [1]],
    [
      [3, 4],
      [1, 3, 4],
    ],
    [[3, 3], [1]],
    // The whole gives way to each single one, and comes back beside it
    [
      [2, 3],
      [1, 3],
    ],
    [
      [3, 2],
      [1, 2, 3],
    ],
  ])('after presses on %j, %j are chosen', (presses, left) => {
    expect(chosen(...presses)).toEqual(left);
  });
});
