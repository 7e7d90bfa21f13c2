import type { BookableProfile } from '../../core/booking/records';
import { openNamed } from '../../core/navigation/NavigationHelper';
import type { RouteCall } from '../../core/navigation/routes';

type Entries = readonly BookableProfile[];

const forQuestions = { type_of_consultation: 'Q_AND_A', fromHome: true } as const;

/** Where the free sessions are booked: the fewer there are to choose from, the further in. */
export function bookingEntry(inDepth: Entries, questions: Entries): RouteCall {
  if (inDepth.length && questions.length) return ['ChooseTypeSessionBook'];
  if (questions.length === 1) return ['AppointmentBooking', { dataReport: questions[0], ...forQuestions }];
  if (questions.length) return ['AppointmentBooking', { familyBooking: true, ...forQuestions }];
  if (inDepth.length === 1) return ['AppointmentBooking', { dataReport: inDepth[0], fromHome: true }];
  return ['ConsultationBooking', { tabFocus: 1 }];
}

export function openBooking(inDepth: Entries, questions: Entries): void {
  const [route, params] = bookingEntry(inDepth, questions);
  openNamed(route, params);
}
