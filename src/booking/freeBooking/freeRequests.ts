import type { Wanted } from '../../core/booking/findSession';
import { isByPhone } from '../../core/booking/isByPhone';
import type {
  Appointment,
  BookableProfile,
  BookingRequest,
  ConsultationQuestions,
  ConsultationType,
  FamilyBookingRequest,
  RescheduleRequest,
  SlotQuery,
} from '../../core/booking/records';
import { asBooked, listenerOf, membersOf, placeOf } from '../../core/booking/sessionRequest';
import { slotWindow } from '../../core/booking/slotWindow';
import type { LiteCustomer } from '../../core/profiles/records';
import type { QueryRecord } from '../../core/request/types';
import type { GlobalConfig } from '../../core/session/records';
import type { Id } from '../../foundation/id';
import { chosenOf, chosenReports, type FreeWizard, isAsked } from './freeWizard';

const chosenIds = (wizard: FreeWizard): Id[] => chosenReports(wizard).map(({ id }) => id);

/** Absent for an in-depth session. */
const kindOf = ({ isForQuestions }: FreeWizard): ConsultationType | undefined =>
  isForQuestions ? 'Q_AND_A' : undefined;

/** Everybody with a chosen report, and with these alone. */
export const participants = (wizard: FreeWizard): BookableProfile[] =>
  wizard.family
    .map((person) => ({ ...person, test_reports: chosenOf(wizard, person) }))
    .filter(({ test_reports }) => test_reports.length > 0);

export const channelQuery = (wizard: FreeWizard): QueryRecord => ({
  test_report_ids: chosenIds(wizard).join(','),
  type_of_consultation: kindOf(wizard),
});

export const slotQuery = (wizard: FreeWizard, config: GlobalConfig | undefined, now: Date): SlotQuery => ({
  ...slotWindow(config, now),
  test_report_ids: chosenIds(wizard).join(','),
  consultation_method_id: wizard.channel?.id ?? '',
  ...(wizard.isFamily
    ? {
        customer_ids: participants(wizard)
          .map(({ customer }) => customer?.id)
          .join(','),
      }
    : { customer_id: wizard.customer?.id }),
  type_of_consultation: kindOf(wizard),
  rescheduling_appointment_id: wizard.moved?.id,
});

const slotBody = (wizard: FreeWizard) => ({ ...placeOf(wizard), type_of_consultation: kindOf(wizard) });

/** Whose reports the session is about. */
export const takingPart = (wizard: FreeWizard): (Id | undefined)[] =>
  (wizard.isFamily ? participants(wizard) : [wizard]).map(({ customer }) => customer?.id);

/** Who is called until somebody is chosen. By phone only somebody who takes part: nobody else may hear the results. */
export function preferredListener(wizard: FreeWizard, people: LiteCustomer[]): LiteCustomer | undefined {
  const { isFamily, channel } = wizard;
  const ids = takingPart(wizard);
  const own = people.filter(({ id }) => ids.includes(id));
  const preferred = own.find(({ phone }) => phone) ?? own[0];
  if (isByPhone(channel) || preferred?.phone || (preferred && !isFamily)) return preferred;
  // On other channels a missing number would keep the whole family from booking
  return people.find(({ phone }) => phone) ?? people[0];
}

export const bookingBody = (wizard: FreeWizard, listener?: LiteCustomer): BookingRequest => ({
  ...slotBody(wizard),
  customer_id: wizard.customer?.id ?? '',
  test_report_ids: chosenIds(wizard),
  ...listenerOf(wizard, listener),
});

export const familyBody = (wizard: FreeWizard, listener?: LiteCustomer): FamilyBookingRequest => ({
  ...slotBody(wizard),
  family_members: membersOf(participants(wizard)),
  ...listenerOf(wizard, listener),
});

/** Persons, reports, channel and listener stay as they are booked. */
export const rescheduleBody = (wizard: FreeWizard): RescheduleRequest => ({
  ...slotBody(wizard),
  ...(wizard.isFamily
    ? { family_members: membersOf(participants(wizard)) }
    : { customer_id: wizard.customer?.id, test_report_ids: chosenIds(wizard) }),
});

export const wantedOf = (wizard: FreeWizard): Wanted => ({
  start: wizard.slot?.[0] ?? 0,
  reportIds: chosenIds(wizard),
  type_of_consultation: kindOf(wizard),
  isMove: wizard.moved !== undefined,
});

/** What has been asked about the booked reports. */
export const questionsAbout = (wizard: FreeWizard, reportIds: Id[]): ConsultationQuestions['questions'] =>
  reportIds
    .filter((id) => isAsked(wizard, id))
    .map((id) => ({ test_report_id: id, question: wizard.questions[id] ?? '' }));

/** The session of which a reply has told the id alone. */
export const summaryOf = (wizard: FreeWizard, id: Id | undefined, listener?: LiteCustomer): Appointment => ({
  ...asBooked(wizard, id, listener),
  test_reports: chosenReports(wizard),
  customer: wizard.customer,
  type_of_consultation: kindOf(wizard),
  is_family: wizard.isFamily,
  family_members: wizard.isFamily ? participants(wizard) : [],
});
