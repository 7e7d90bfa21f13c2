import type { Wanted } from '../../core/booking/findSession';
import type {
  Appointment,
  BookableProfile,
  BookableReport,
  BookingSlot,
  ConsultationMethod,
  ConsultationType,
} from '../../core/booking/records';
import { asBooked, listenerOf, membersOf, placeOf } from '../../core/booking/sessionRequest';
import { slotWindow } from '../../core/booking/slotWindow';
import type { LiteCustomer } from '../../core/profiles/records';
import type { GlobalConfig } from '../../core/session/records';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';

/** What is going to be booked, whichever wizard asks for it. */
export interface Plan {
  /** Everybody who takes part, each with the chosen reports and with these alone. */
  people: Pick<BookableProfile, 'customer' | 'test_reports'>[];
  isFamily: boolean;
  /** Absent for an in-depth session. */
  kind?: ConsultationType;
  channel?: ConsultationMethod;
  slot?: BookingSlot;
}

const reportsIn = ({ people }: Plan): BookableReport[] =>
  people.flatMap(({ test_reports }) => arrayFormat(test_reports));

export const reportIds = (plan: Plan): Id[] => reportsIn(plan).map(({ id }) => id);

/** Whose results are talked about. */
export const takingPart = ({ people }: Plan): (Id | undefined)[] => people.map(({ customer }) => customer?.id);

export const reportsQuery = (plan: Plan) => ({
  test_report_ids: reportIds(plan).join(','),
  type_of_consultation: plan.kind,
});

export const slotQuery = (plan: Plan, config: GlobalConfig | undefined, now: Date) => ({
  ...slotWindow(config, now),
  ...reportsQuery(plan),
  consultation_method_id: plan.channel?.id ?? '',
});

/** When and how, and whom the counsellor calls. */
export const callBody = (plan: Plan, listener?: LiteCustomer) => ({
  ...placeOf(plan),
  type_of_consultation: plan.kind,
  ...listenerOf(plan, listener),
});

export const familyBody = (plan: Plan, listener?: LiteCustomer) => ({
  ...callBody(plan, listener),
  family_members: membersOf(plan.people),
});

/** By which it is found among the sessions, should its answer get lost. */
export const wantedOf = (plan: Plan): Wanted => ({
  start: plan.slot?.[0] ?? 0,
  reportIds: reportIds(plan),
  type_of_consultation: plan.kind,
});

/** The session of which a reply has told the id alone. */
export const summaryOf = (plan: Plan, id: Id | undefined, listener?: LiteCustomer): Appointment => ({
  ...asBooked(plan, id, listener),
  test_reports: reportsIn(plan),
  customer: plan.people[0]?.customer,
  type_of_consultation: plan.kind,
  is_family: plan.isFamily,
  family_members: plan.isFamily ? plan.people : [],
});

export const isOffered = (slot: BookingSlot | undefined, slots: readonly BookingSlot[] | undefined): boolean =>
  Boolean(slots?.some(([start]) => start === slot?.[0]));
