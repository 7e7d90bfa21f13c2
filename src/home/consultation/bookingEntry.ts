import type { BookableProfile } from '../../core/booking/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteName } from '../../core/navigation/routes';

type Entries = readonly BookableProfile[];

const forQuestions = { type_of_consultation: 'Q_AND_A', fromHome: true } as const;

/** Where the free sessions are booked: the fewer there are to choose from, the further in. */
export function bookingEntry(inDepth: Entries, questions: Entries): [route: RouteName, params?: object] {
  if (inDepth.length && questions.length) return ['ChooseTypeSessionBook'];
  if (questions.length === 1) return ['AppointmentBooking', { dataReport: questions[0], ...forQuestions }];
  if (questions.length) return ['AppointmentBooking', { familyBooking: true, ...forQuestions }];
  if (inDepth.length === 1) return ['AppointmentBooking', { dataReport: inDepth[0], fromHome: true }];
  return ['ConsultationBooking', { tabFocus: 1 }];
}

export const openBooking = (inDepth: Entries, questions: Entries): void =>
  NavigationHelper.navigate(...bookingEntry(inDepth, questions));
