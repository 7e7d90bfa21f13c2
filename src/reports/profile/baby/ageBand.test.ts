/*
 * Checks ageBand on 23 December 2026; 15 days on, the child of 02/01/2026 is already twelve months
 * old.
 */
import { ageBand } from './ageBand';

it('names the guideline for a child’s age', () => {
  const now = new Date(2026, 11, 23);
  expect(['01/09/2026', '26/02/2026', '02/01/2026', '15/06/2022'].map((dob) => ageBand(dob, now))).toEqual([
    undefined,
    'From_6_months_to_12_months',
    'From_12_months_to_36_months',
    'From_36_months_to_60_months',
  ]);
});
