import type { Appointment, BookableProfile, BookingSlot, Bookings } from '../../core/booking/records';
import type { FreeBookingParams } from '../../core/navigation/params/booking';
import { summaryOf } from '../wizard/plan';
import { lengthSentence } from './freeLength';
import { freeSlotQuery, planOf } from './freeRequests';
import {
  backOf,
  canLeave,
  chosenReports,
  type FreeEvent,
  type FreeWizard,
  freeReducer,
  secondLinkOf,
  startFree,
  titleOf,
} from './freeWizard';

const person = (id: number, ...lengths: number[]): BookableProfile => ({
  customer: { id, name: `Person ${id}` },
  test_reports: lengths.map((length, index) => ({
    id: id * 10 + index,
    name: `Report ${id * 10 + index}`,
    consultation_session_length: length,
    consultation_q_and_a_session_length: 15,
  })),
});
const [an, bao, chi] = [person(1, 30, 90), person(2, 60), person(3, 45, 45)];
const lists: Bookings = { available: [an, bao], available_q_and_a: [chi], incoming: [] };
const session: Appointment = {
  id: 7,
  scheduled_at: '2026-12-29T09:00:00Z',
  scheduled_end_at: '2026-12-29T09:30:00Z',
  consultation_method: { id: 2, meeting_type: 2 },
  customer: an.customer,
  test_reports: an.test_reports,
};
const family: Appointment = { ...session, is_family: true, family_members: [an, bao] };
const Q = { type_of_consultation: 'Q_AND_A' } as const;
const move = { isReschedule: true } as const;

type Row = [opening: string, params: FreeBookingParams, chosen: number[], title: string, link: string, step?: string];
const rows: Row[] = [
  ['1 home, in depth', { dataReport: an, fromHome: true }, [11, 10], 'select_reports', 'back_home'],
  ['2 home, questions', { dataReport: bao, ...Q, fromHome: true }, [20], 'book_qna_session', 'back_home'],
  [
    '3 home, questions of several',
    { familyBooking: true, ...Q, fromHome: true },
    [],
    'select_profiles_reports',
    'back_home',
  ],
  ['4 a row of the bookings', { dataReport: bao }, [20], 'book_consultation_session', 'back_to_cs_booking'],
  ['5 their banner', { familyBooking: true }, [], 'select_profiles_reports', 'back_to_cs_booking'],
  ['6 a report', { dataReport: an, testReportIds: ['10'], fromReport: true }, [10], 'select_reports', 'back_to_report'],
  [
    '7 its questions',
    { dataReport: chi, testReportIds: [31], ...Q, fromReport: true },
    [31],
    'select_reports',
    'back_to_report',
  ],
  [
    '8 a session',
    { ...move, infoSession: session, dataReport: session },
    [11, 10],
    'pick_a_new',
    'back_to_cs_booking',
    'slot',
  ],
  [
    '9 a family session',
    { ...move, infoSession: family, dataReport: family, familyBooking: true },
    [10, 11, 20],
    'pick_a_new',
    'back_to_cs_booking',
    'slot',
  ],
];

it.each(rows)('starts from %s', (_, params, chosen, title, link, step = 'reports') => {
  const wizard = startFree(params, lists);
  expect(chosenReports(wizard).map(({ id }) => id)).toEqual(chosen);
  expect([titleOf(wizard), secondLinkOf(params)]).toEqual([`booking.${title}`, link]);
  expect([wizard.step, backOf(wizard)]).toEqual([step, 'leave']);
  expect(wizard.isForQuestions).toBe('type_of_consultation' in params);
});

it('a family session without members has one: itself', () => {
  const params = { ...move, infoSession: { ...family, family_members: [] }, dataReport: family, familyBooking: true };
  const query = freeSlotQuery(startFree(params, lists), {}, new Date(2026, 11, 22));
  expect(query).toMatchObject({ customer_ids: '1', test_report_ids: '10,11', rescheduling_appointment_id: 7 });
});

const walk = (wizard: FreeWizard, ...events: FreeEvent[]) => events.reduce(freeReducer, wizard);
const channel = { id: 2, meeting_type: 2 };
const listener = { id: 1, phone: '84912345678' };
const [nine, ten]: BookingSlot[] = [
  [36000, 37800],
  [39600, 41400],
];

it('walks to the end: what each step clears, a refused slot, Back at each step', () => {
  let wizard = startFree({ dataReport: an }, lists);
  wizard = walk(wizard, { type: 'reportPressed', id: 11 }, { type: 'next' }, { type: 'channelPressed', channel });
  expect(walk(wizard, { type: 'back' })).toMatchObject({ step: 'reports', channel: undefined });
  expect([canLeave(wizard), canLeave(wizard, { id: 1 }), canLeave(wizard, listener)]).toEqual([false, false, true]);

  wizard = walk(wizard, { type: 'next' }, { type: 'slotPressed', slot: nine as BookingSlot });
  expect([wizard.phase, backOf(wizard)]).toEqual(['confirming', 'close']);
  expect(walk(wizard, { type: 'back' })).toMatchObject({ phase: 'choosing', slot: nine, step: 'slot' });

  const { asked } = wizard;
  wizard = walk(wizard, { type: 'bookPressed' });
  expect(walk(wizard, { type: 'back' })).toBe(wizard);
  wizard = walk(wizard, { type: 'bookEnded', outcome: 'refused' });
  // The free times are asked for anew, and all else stays
  expect(wizard).toMatchObject({ phase: 'choosing', channel, chosen: [10], asked: asked + 1 });

  expect(walk(wizard, { type: 'back' })).toMatchObject({ step: 'channel', channel: undefined, slot: undefined });
  wizard = walk(wizard, { type: 'slotPressed', slot: ten as BookingSlot }, { type: 'bookPressed' });
  wizard = walk(wizard, { type: 'bookEnded', outcome: 'booked' });
  expect([wizard.phase, backOf(wizard)]).toEqual(['booked', 'nothing']);
  expect(summaryOf(planOf(wizard), 9, listener)).toMatchObject({ id: 9, customer_listen_consultation: listener });
});

it('a question belongs to each chosen report, in a family as well', () => {
  let wizard = startFree({ familyBooking: true, ...Q }, lists);
  wizard = walk(wizard, { type: 'personSaved', customerId: 3, ids: [30, 31] });
  wizard = walk(wizard, { type: 'questionTyped', id: 30, text: 'Why?' }, { type: 'questionTyped', id: 31, text: ' ' });
  expect(canLeave(wizard)).toBe(false);
  // Unticked, it keeps its question
  wizard = walk(wizard, { type: 'personSaved', customerId: 3, ids: [30] });
  expect([canLeave(wizard), wizard.questions[31]]).toEqual([true, ' ']);
});

it('the choice of one person goes along into a family session', () => {
  const wizard = startFree({ dataReport: an }, lists);
  const none = walk(wizard, { type: 'reportPressed', id: 10 }, { type: 'reportPressed', id: 11 });
  expect(walk(none, { type: 'familySwitched' }).isFamily).toBe(false);
  const switched = walk(wizard, { type: 'familySwitched' }, { type: 'personSaved', customerId: 2, ids: [20] });
  expect(chosenReports(switched).map(({ id }) => id)).toEqual([10, 11, 20]);
});

it.each([
  [false, [90, 60, 30], 'maximum_session'],
  [false, [90, 60], 'your_session_will_be'],
  [true, [90, 60, 30], 'your_family_session_will_be'],
  [true, [90, 60, 45], 'maximum_family_session'],
  [true, [], 'family_session_length_will_adjusted'],
  [false, [], 'session_length_will_adjusted'],
  [false, [90, undefined], undefined],
  [false, ['60', '15'], 'your_session_will_be'],
])('tells the length (family: %s) of %j: %s', (isFamily, lengths, key) => {
  const entry = person(1, ...(lengths as number[]));
  const chosen = (entry.test_reports ?? []).map(({ id }) => id);
  const wizard = { ...startFree({ dataReport: entry }, { available: [entry] }), isFamily, chosen };
  expect(lengthSentence(wizard)?.key).toBe(key && `booking.${key}`);
});
