import type { Wanted } from '../../core/booking/findSession';
import { isByPhone } from '../../core/booking/isByPhone';
import type {
  Appointment,
  BookableProfile,
  BookableReport,
  BookingSlot,
  ConsultationMethod,
  ConsultationType,
  FamilyMember,
} from '../../core/booking/records';
import { slotWindow } from '../../core/booking/slotWindow';
import type { LiteCustomer } from '../../core/profiles/records';
import type { GlobalConfig } from '../../core/session/records';
import { bookingStatus } from '../../foundation/constants/booking';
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
export const callBody = ({ slot = [0, 0], channel, kind }: Plan, listener?: LiteCustomer) => ({
  start_time: slot[0],
  end_time: slot[1],
  consultation_method_id: channel?.id ?? '',
  type_of_consultation: kind,
  customer_listen_consultation_id: isByPhone(channel) ? listener?.id : undefined,
});

export const familyBody = (plan: Plan, listener?: LiteCustomer) => ({
  ...callBody(plan, listener),
  family_members: plan.people.map(
    ({ customer, test_reports }): FamilyMember => ({
      customer_id: customer?.id ?? '',
      test_report_ids: arrayFormat(test_reports).map(({ id }) => id),
    }),
  ),
});

/** By which it is found among the sessions, should its answer get lost. */
export const wantedOf = (plan: Plan): Wanted => ({
  start: plan.slot?.[0] ?? 0,
  reportIds: reportIds(plan),
  type_of_consultation: plan.kind,
});

export const timesOf = ({ slot: [start, end] = [0, 0] }: Plan) => ({
  scheduled_at: new Date(start * 1000).toISOString(),
  scheduled_end_at: new Date(end * 1000).toISOString(),
});

/** A session as it stands in the lists until the service has told more than its id. Without that nobody can change it. */
export const summaryOf = (plan: Plan, id: Id | undefined, listener?: LiteCustomer): Appointment => ({
  id: id ?? '',
  ...timesOf(plan),
  status: bookingStatus.scheduled,
  type_of_consultation: plan.kind,
  consultation_method: plan.channel,
  customer_listen_consultation: isByPhone(plan.channel) ? listener : null,
  can_cancel_or_reschedule: id !== undefined,
  test_reports: reportsIn(plan),
  customer: plan.people[0]?.customer,
  is_family: plan.isFamily,
  family_members: plan.isFamily ? plan.people : [],
});

export const isOffered = (slot: BookingSlot | undefined, slots: readonly BookingSlot[] | undefined): boolean =>
  Boolean(slots?.some(([start]) => start === slot?.[0]));
