import { bookingEntry } from './bookingEntry';
import { todaysAppointments } from './todaysAppointments';

const at = (hour: number, minute = 0, day = 22) => new Date(2026, 11, day, hour, minute);
const appointment = (start: Date, end?: Date) => ({
  id: 1,
  scheduled_at: start.toISOString(),
  scheduled_end_at: end?.toISOString(),
});

it.each([
  ['one that ended a moment ago', at(9), at(10), at(10, 14), 1],
  ['one that ended a while ago', at(9), at(10), at(10, 16), 0],
  ['one whose end nobody knows', at(9), undefined, at(10, 16), 1],
  ['one late in the evening', at(23, 20), at(23, 50), at(8), 1],
  ['one of tomorrow', at(9, 0, 23), at(10, 0, 23), at(8), 0],
])('%s', (_, start, end, now, count) => {
  expect(todaysAppointments([appointment(start, end)], now)).toHaveLength(count);
});

const [an, chi] = [{ id: 1 }, { id: 2 }];
const questions = { type_of_consultation: 'Q_AND_A', fromHome: true };

it.each([
  [[an], [chi], ['ChooseTypeSessionBook']],
  [[], [an], ['AppointmentBooking', { dataReport: an, ...questions }]],
  [[], [an, chi], ['AppointmentBooking', { familyBooking: true, ...questions }]],
  [[an], [], ['AppointmentBooking', { dataReport: an, fromHome: true }]],
  [[an, chi], [], ['ConsultationBooking', { tabFocus: 1 }]],
])('books in-depth sessions for %j and questions for %j', (inDepth, forQuestions, entry) => {
  expect(bookingEntry(inDepth, forQuestions)).toEqual(entry);
});
