import { isByPhone } from '../../core/booking/isByPhone';
import type { BookingRequest, ConsultationQuestions, RescheduleRequest, SlotQuery } from '../../core/booking/records';
import type { LiteCustomer } from '../../core/profiles/records';
import type { GlobalConfig } from '../../core/session/records';
import { type Id, sameId } from '../../foundation/id';
import { callBody, familyBody, type Plan, reportIds, slotQuery, takingPart } from '../wizard/plan';
import { chosenOf, chosenReports, type FreeWizard, isAsked } from './freeWizard';

export function planOf(wizard: FreeWizard): Plan {
  const { isFamily, isForQuestions, channel, slot, customer, family } = wizard;
  const people = family.map((person) => ({ customer: person.customer, test_reports: chosenOf(wizard, person) }));
  return {
    people: isFamily
      ? people.filter(({ test_reports }) => test_reports.length > 0)
      : [{ customer, test_reports: chosenReports(wizard) }],
    isFamily,
    kind: isForQuestions ? 'Q_AND_A' : undefined,
    channel,
    slot,
  };
}

export function freeSlotQuery(wizard: FreeWizard, config: GlobalConfig | undefined, now: Date): SlotQuery {
  const plan = planOf(wizard);
  const ids = takingPart(plan);
  return {
    ...slotQuery(plan, config, now),
    ...(wizard.isFamily ? { customer_ids: ids.join(',') } : { customer_id: ids[0] }),
    rescheduling_appointment_id: wizard.moved?.id,
  };
}

/** Who is called until somebody is chosen. By phone only somebody who takes part: nobody else may hear the results. */
export function preferredListener(plan: Plan, people: LiteCustomer[]): LiteCustomer | undefined {
  const ids = takingPart(plan);
  const own = people.filter(({ id }) => ids.some((one) => sameId(one, id)));
  const preferred = own.find(({ phone }) => phone) ?? own[0];
  if (isByPhone(plan.channel) || preferred?.phone || (preferred && !plan.isFamily)) return preferred;
  // On other channels a missing number would keep the whole family from booking
  return people.find(({ phone }) => phone) ?? people[0];
}

export const personBody = (plan: Plan, listener?: LiteCustomer): BookingRequest => ({
  ...callBody(plan, listener),
  customer_id: takingPart(plan)[0] ?? '',
  test_report_ids: reportIds(plan),
});

/** Persons, reports, channel and listener stay as they are booked. */
export const rescheduleBody = (plan: Plan): RescheduleRequest => (plan.isFamily ? familyBody(plan) : personBody(plan));

/** What has been asked about the booked reports. */
export const questionsAbout = (wizard: FreeWizard, ids: Id[]): ConsultationQuestions['questions'] =>
  ids.filter((id) => isAsked(wizard, id)).map((id) => ({ test_report_id: id, question: wizard.questions[id] ?? '' }));
