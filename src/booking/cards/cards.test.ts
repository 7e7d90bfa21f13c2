/*
 * Checks the wording helpers of the booking cards with plain records and no rendering. The tables
 * cover which sentence announces the free sessions and who is named as taking part; the last test
 * covers who is called and how long a session lasts.
 */
import { sessionNames } from '../../core/booking/sessionNames';
import { availableSessionsText } from './availableSessions';
import { callLine, scheduledLength } from './consultationTexts';

/**
 * `entry('An', 1, 2)` is one customer with two reports, and `entry('An')` one with an empty list.
 */
const entry = (name: string, ...reports: number[]) => ({
  customer: { name },
  test_reports: reports.map((id) => ({ id, name: `Report ${id}` })),
});

// Each row holds the in-depth entries, those for questions, the expected key without its prefix,
// and the values.
it.each([
  [[], [entry('An', 1)], 'have_1_free', { value: 'Report 1' }],
  [[], [entry('An', 1), entry('Chi', 2)], 'you_have_n_qna', { name: 2, value: 2 }],
  [[entry('An', 1)], [entry('An', 1)], 'have_indepth_qna_for_one', {}],
  [[entry('An', 1)], [entry('An', 2)], 'have_indepth_qna', { qna: 1, nreport: 2 }],
  [[entry('An', 1, 2)], [entry('An', 1)], 'have_indepth_qna_1', { nindepth: 2, nreport: 2 }],
  [[entry('An', 1)], [entry('An', 1), entry('An', 1)], 'have_indepth_qna_2', { qna: 2, nreport: 1 }],
  [[entry('An', 1, 2)], [entry('An', 1, 3)], 'have_indepth_qna_3', { qna: 2, nindepth: 2, nreport: 3 }],
  [[entry('An & Co', 1)], [], 'you_can_book', { name: 'An &amp; Co' }],
  [[entry('An'), entry('Chi')], [], 'you_can_book', { name: 'An, Chi' }],
  [[entry('An', 1, 2), entry('Chi', 3)], [], 'you_have_reports_consultation', { number: 3 }],
])('tells which free sessions there are (%#): booking.%3$s', (inDepth, questions, sentence, values) => {
  const text = availableSessionsText(inDepth, questions);
  // Matches a part of the result, so a row with `{}` leaves the values open.
  expect(text).toMatchObject({ sentence: `booking.${sentence}`, values });
  // Holds because no row is empty on both sides; two empty lists would get the title for both
  // kinds.
  expect(text.title).toBe(inDepth.length ? 'booking.consultation_session_avail' : 'booking.free_session_available');
});

const [an, chi, bin] = ['An', 'Chi', 'Bin'].map((name) => ({ customer: { name } }));

it.each([
  ['one person', { customer: { name: 'An' } }, undefined, { name: 'An', others: 0 }],
  ['a family', { is_family: true, family_members: [an, chi, bin] }, undefined, { name: 'An', others: 2 }],
  ['a family, on a report', { is_family: true, family_members: [an, chi] }, 'Chi', { name: 'Chi', others: 1 }],
  ['a family of one', { is_family: true, family_members: [chi] }, 'An', { name: 'Chi', others: 0 }],
])('names who takes part: %s', (_, item, shownPerson, participants) => {
  // The shown person may be a stranger to the family: with Chi as its one member and An shown, Chi
  // is named.
  const shown = shownPerson ? { id: 1, customer: { name: shownPerson } } : undefined;
  expect(sessionNames(item as Parameters<typeof sessionNames>[0], shown)).toEqual(participants);
});

it('calls whoever listens, and tells the planned length', () => {
  const session = {
    customer: { name: 'An', phone: '1' },
    customer_listen_consultation: { name: 'Bin', phone: '842', country_code: '84', national_number: '2' },
    scheduled_at: '2026-12-22T09:00:00Z',
    scheduled_end_at: '2026-12-22T09:45:00Z',
  };
  // The dial code and the national number are joined by a space that doesn't break. Without a
  // listener the customer's own number is used, while a listener named without a number gets none,
  // never the customer's.
  expect(callLine(session)).toEqual({ name: 'Bin', phone: '+84\u00a02' });
  expect(callLine({ ...session, customer_listen_consultation: null })).toEqual({ name: 'An', phone: '1' });
  expect(callLine({ ...session, customer_listen_consultation: { name: 'Bin' } })).toEqual({ name: 'Bin', phone: '' });
  expect(callLine({ ...session, customer_listen_consultation: { phone: '842' } }).name).toBe('');
  // From 09:00 to 09:45 is 45 minutes; missing times give undefined rather than NaN.
  expect(scheduledLength(session)).toBe(45);
  expect(scheduledLength({})).toBeUndefined();
});
