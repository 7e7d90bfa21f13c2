import type { BookingDuration, BoughtBookingRequest, SlotQuery } from '../../core/booking/records';
import type { LiteCustomer } from '../../core/profiles/records';
import type { GlobalConfig } from '../../core/session/records';
import { familyBody, type Plan, slotQuery } from '../wizard/plan';
import { chosenReports, isBought, type PaidWizard, type ReportChoice } from './paidWizard';

/** Everybody with a chosen report, in the order of the first one of each. */
export function planOf(wizard: PaidWizard): Plan {
  const people = new Map<unknown, ReportChoice[]>();
  for (const report of chosenReports(wizard)) {
    const key = report.customer?.id;
    people.set(key, [...(people.get(key) ?? []), report]);
  }
  return {
    people: [...people.values()].map((reports) => ({ customer: reports[0]?.customer, test_reports: reports })),
    isFamily: true,
    channel: wizard.channel,
    slot: wizard.slot,
  };
}

/** The service knows the chosen length by this mark. */
const selected = (duration: BookingDuration = {}) => ({ ...duration, isSelected: true });

export const paidSlotQuery = (wizard: PaidWizard, config: GlobalConfig | undefined, now: Date): SlotQuery => ({
  ...slotQuery(planOf(wizard), config, now),
  duration_selected: JSON.stringify(selected(wizard.duration)),
});

export const boughtBody = (wizard: PaidWizard, method?: string, listener?: LiteCustomer): BoughtBookingRequest => ({
  ...familyBody(planOf(wizard), listener),
  duration_selected: selected(wizard.duration),
  is_family: true,
  payment_type: isBought(wizard) ? method : undefined,
});
