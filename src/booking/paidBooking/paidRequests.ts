import type { Wanted } from '../../core/booking/findSession';
import type {
  Appointment,
  BookableProfile,
  BookingDuration,
  BoughtBookingRequest,
  SlotQuery,
} from '../../core/booking/records';
import { asBooked, listenerOf, membersOf, placeOf } from '../../core/booking/sessionRequest';
import { slotWindow } from '../../core/booking/slotWindow';
import type { LiteCustomer } from '../../core/profiles/records';
import type { GlobalConfig } from '../../core/session/records';
import type { Id } from '../../foundation/id';
import { chosenReports, isBought, type PaidWizard, type ReportChoice } from './paidWizard';

const chosenIds = (wizard: PaidWizard): Id[] => chosenReports(wizard).map(({ id }) => id);

export const reportsQuery = (wizard: PaidWizard) => ({ test_report_ids: chosenIds(wizard).join(',') });

/** The service knows the chosen length by this mark. */
const selected = (duration: BookingDuration = {}) => ({ ...duration, isSelected: true });

export const slotQuery = (wizard: PaidWizard, config: GlobalConfig | undefined, now: Date): SlotQuery => ({
  ...slotWindow(config, now),
  ...reportsQuery(wizard),
  consultation_method_id: wizard.channel?.id ?? '',
  duration_selected: JSON.stringify(selected(wizard.duration)),
});

/** Everybody with a chosen report, in the order of the first one of each. */
export function participants(wizard: PaidWizard): BookableProfile[] {
  const people = new Map<unknown, ReportChoice[]>();
  for (const report of chosenReports(wizard)) {
    const key = report.customer?.id;
    people.set(key, [...(people.get(key) ?? []), report]);
  }
  return [...people.values()].map((reports) => ({ customer: reports[0]?.customer, test_reports: reports }));
}

export const bookingBody = (wizard: PaidWizard, method?: string, listener?: LiteCustomer): BoughtBookingRequest => ({
  ...placeOf(wizard),
  ...listenerOf(wizard, listener),
  family_members: membersOf(participants(wizard)),
  duration_selected: selected(wizard.duration),
  is_family: true,
  payment_type: isBought(wizard) ? method : undefined,
});

export const wantedOf = (wizard: PaidWizard): Wanted => ({
  start: wizard.slot?.[0] ?? 0,
  reportIds: chosenIds(wizard),
});

/** The session of which a reply has told the id alone. */
export const summaryOf = (wizard: PaidWizard, id: Id | undefined, listener?: LiteCustomer): Appointment => ({
  ...asBooked(wizard, id, listener),
  is_family: true,
  family_members: participants(wizard),
});
