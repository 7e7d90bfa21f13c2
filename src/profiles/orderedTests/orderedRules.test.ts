/*
 * Checks the rules of the ordered-tests form against a fixed day, so ages don't drift as time goes
 * by. The table lays changes over a person who fits and compares the faults that come out; a
 * second test follows how the starting country is picked.
 */
import type { TestedPersonInfo } from '../../core/profiles/records';
import { orderedValues, personFaults } from './orderedRules';

/**
 * Months count from 0, so this is 23 December 2026: born on 15/06/2014, the person is 12, just the
 * highest age allowed.
 */
const now = new Date(2026, 11, 23);
const person = (more: Partial<TestedPersonInfo>): TestedPersonInfo => ({
  name: 'Gia Bin',
  dob: '15/06/2014',
  gender: 1,
  test_services: ['First years'],
  validation: { min_age: null, max_age: 12, gender: null },
  ...more,
});

// validation is replaced whole, not merged: with { min_age: 18 } no upper bound is left.
it.each<[string, Partial<TestedPersonInfo>, object]>([
  ['of the highest age', {}, {}],
  ['too old', { dob: '15/06/2013' }, { dob: ['profile.service_available_under', { value: 12 }] }],
  [
    'too young for two tests',
    { validation: { min_age: 18 }, test_services: ['One', 'Two'] },
    { dob: ['profile.services_available_over', { value: 18 }] },
  ],
  ['without limits', { dob: '01/01/1940', validation: { min_age: null, max_age: null } }, {}],
  ['born tomorrow', { dob: '24/12/2026' }, { dob: ['profile.service_not_applicable_age'] }],
  ['of blanks', { name: '  ', dob: null }, { name: ['full_name_is_required'], dob: ['please_enter_birthday'] }],
  ['of the other sex', { validation: { gender: 2 } }, { gender: ['profile.service_available_female'] }],
  ['of no sex yet', { gender: null, validation: { gender: 2 } }, { gender: ['please_select_gender'] }],
])('for a person %s these messages stand there', (_, more, faults) => {
  // JSON drops the undefined fields, so a person without faults compares with {}.
  expect(JSON.parse(JSON.stringify(personFaults(person(more), now)))).toEqual(faults);
});

it('begins at home unless a postal code tells of another country', () => {
  const home = { id: 1, code: 'VNM', is_deliverable: true };
  const countryOf = (delivery_info?: object) => orderedValues({ delivery_info }, home).delivery_country;
  expect(countryOf()).toEqual(home);
  expect(countryOf({ delivery_postal_code: '018956' })?.code).toBe('');
  expect(countryOf({ delivery_country: { id: 3, is_deliverable: false } })).toEqual({ id: 3, is_deliverable: false });
});
