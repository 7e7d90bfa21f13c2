import type { TrackingProfile } from '../../../core/profiles/records';
import { t } from '../../../foundation/texts/i18n';
import { daysUntil, getTxtOnTrack, issuedCount, sortProfile, withKit } from './profileRules';

const report = (id: number, slug?: string, is_new = false) => ({ id, state: { slug }, is_new });

it('sorts persons by name, and their reports: issued before others, new before older ones', () => {
  const reports = [
    report(1, 'X'),
    report(2, 'X', true),
    report(3, 'REPORT_ISSUANCE'),
    report(4, 'REPORT_CONSULT', true),
  ];
  const persons: TrackingProfile[] = [{ id: 1, name: 'Bảo', test_reports: reports }, { id: 2, name: 'An' }, { id: 3 }];
  const sorted = sortProfile(persons);
  expect(sorted.map(({ id }) => id)).toEqual([3, 2, 1]);
  expect(sorted[2]?.test_reports?.map(({ id }) => id)).toEqual([4, 3, 2, 1]);
  expect(reports[0]?.id).toBe(1);
});

it('counts the reports only if it is known of each whether it is one', () => {
  expect(issuedCount([report(1, 'REPORT_ISSUANCE'), report(2, 'X')])).toBe(1);
  expect(issuedCount([report(1, 'REPORT_ISSUANCE'), report(2)])).toBeUndefined();
});

it.each([
  [[], ''],
  [['A'], 'A is on track'],
  [['A', 'B'], 'A and B are on track'],
  [['A', 'B', 'C'], 'A and 2 other reports are on track'],
])('of the tests %j it says "%s"', (names, text) => {
  expect(
    getTxtOnTrack(
      names.map((name, id) => ({ id, service: { name } })),
      { t },
    ),
  ).toBe(text);
});

it('names no day when nobody can say one', () => {
  expect([3, -2, 0, null, undefined].map(daysUntil)).toEqual([3, 0, 0, undefined, undefined]);
});

it('finds a person by the code of the kit alone', () => {
  const persons = [{ id: 1, name: 'Xda', tessaron_id: 'TS1' }, { id: 2, tessaron_id: 'XDA001' }, { id: 3 }];
  expect(withKit(persons, ' xda ').map(({ id }) => id)).toEqual([2]);
  expect(withKit(persons, '')).toEqual([]);
});
