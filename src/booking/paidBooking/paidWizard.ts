import type { BookingAnswer } from '../../core/booking/bookSession';
import { isByPhone } from '../../core/booking/isByPhone';
import type {
  BookableProfile,
  BookableReport,
  BookingDuration,
  BookingSlot,
  Bookings,
  ConsultationMethod,
} from '../../core/booking/records';
import type { BookingParams } from '../../core/navigation/params/booking';
import { type PaymentMethod, validMethod } from '../../core/payments/paymentMethods';
import type { LiteCustomer } from '../../core/profiles/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { type Id, sameId } from '../../foundation/id';
import { isOffered } from '../wizard/plan';

/** A report together with the person whom it is about. */
export interface ReportChoice extends BookableReport {
  customer?: BookableProfile['customer'];
}

export const Step = { reports: 0, length: 1, channel: 2, slot: 3, method: 4 } as const;

export interface PaidWizard {
  reports: ReportChoice[];
  chosen: Id[];
  /** All is done at 4 with time that the user owns, at 5 with time to buy. */
  step: 0 | 1 | 2 | 3 | 4 | 5;
  duration?: BookingDuration;
  channel?: ConsultationMethod;
  slot?: BookingSlot;
  method?: string;
  /** How often the free times have been asked for: those of before are out of date. */
  asked: number;
  phase: 'choosing' | 'sending' | 'paying' | 'booked';
}

export type PaidEvent =
  | { type: 'draftCame'; chosen: Id[] }
  | { type: 'listsCame'; reports: ReportChoice[] }
  | { type: 'reportPressed'; id: Id }
  | { type: 'durationPressed'; duration: BookingDuration }
  | { type: 'channelPressed'; channel: ConsultationMethod }
  | { type: 'slotPressed'; slot: BookingSlot }
  | { type: 'methodPressed'; method: string }
  | { type: 'next' }
  | { type: 'cardPressed'; step: number }
  /** None: nobody knows which there are. */
  | { type: 'slotsCame'; slots: BookingSlot[] }
  | { type: 'slotsChanged' }
  | { type: 'bookPressed' }
  | { type: 'bookEnded'; outcome: BookingAnswer['is'] | 'paying' }
  | { type: 'paid' }
  | { type: 'paymentLeft' };

export const reportsFrom = ({ available }: Bookings): ReportChoice[] =>
  arrayFormat(available).flatMap(({ customer, test_reports }) =>
    arrayFormat(test_reports).map((report) => ({ ...report, customer })),
  );

export function startPaid(params: BookingParams['ConsultationAppointmentBook'], lists: Bookings = {}): PaidWizard {
  const id = params?.report?.id;
  return {
    reports: reportsFrom(lists),
    chosen: id === undefined ? [] : [id],
    step: 0,
    asked: 0,
    phase: 'choosing',
  };
}

/** In the order of the list. */
export const chosenReports = ({ reports, chosen }: PaidWizard): ReportChoice[] =>
  reports.filter(({ id }) => chosen.some((one) => sameId(one, id)));

/** The chosen time has to be paid. */
export const isBought = ({ duration }: PaidWizard): boolean => duration?.type === 'Product';

export const isComplete = (wizard: PaidWizard): boolean => wizard.step === (isBought(wizard) ? 5 : 4);

/** After a refusal the times are asked for anew first. */
export const canBook = (wizard: PaidWizard, slots: BookingSlot[] | undefined): boolean =>
  isComplete(wizard) && wizard.phase === 'choosing' && isOffered(wizard.slot, slots);

export function canLeave(wizard: PaidWizard, listener?: LiteCustomer, methods: readonly PaymentMethod[] = []): boolean {
  switch (wizard.step) {
    case Step.reports:
      return chosenReports(wizard).length > 0;
    case Step.length:
      return wizard.duration?.is_valid === true;
    case Step.channel:
      return wizard.channel !== undefined && (!isByPhone(wizard.channel) || !!listener?.phone);
    case Step.slot:
      return wizard.slot !== undefined;
    case Step.method:
      return validMethod(methods, wizard.method) !== undefined;
    default:
      return false;
  }
}

/** Back never goes from step to step. Once all is booked there is nothing left to lose. */
export function backOf({ phase }: PaidWizard): 'ask' | 'home' | 'nothing' {
  if (phase === 'booked') return 'home';
  return phase === 'choosing' ? 'ask' : 'nothing';
}

/** What a step decides is chosen anew when the step before it has been passed again. */
function passed(wizard: PaidWizard): PaidWizard {
  const next = { ...wizard, step: (wizard.step + 1) as PaidWizard['step'] };
  switch (wizard.step) {
    case Step.reports:
      return { ...next, duration: undefined };
    case Step.length:
      return { ...next, channel: undefined };
    case Step.channel:
      return { ...next, slot: undefined, asked: wizard.asked + 1 };
    default:
      return next;
  }
}

export function paidReducer(wizard: PaidWizard, event: PaidEvent): PaidWizard {
  const isChoosing = wizard.phase === 'choosing';
  const isAt = (step: number) => isChoosing && wizard.step === step;

  switch (event.type) {
    case 'draftCame':
      return { ...wizard, chosen: event.chosen };
    case 'listsCame':
      return wizard.reports.length ? wizard : { ...wizard, reports: event.reports };
    case 'reportPressed': {
      if (!isAt(Step.reports)) return wizard;
      const others = wizard.chosen.filter((id) => !sameId(id, event.id));
      return { ...wizard, chosen: others.length < wizard.chosen.length ? others : [...others, event.id] };
    }
    case 'durationPressed':
      return isAt(Step.length) && event.duration.is_valid ? { ...wizard, duration: event.duration } : wizard;
    case 'channelPressed':
      return isAt(Step.channel) ? { ...wizard, channel: event.channel } : wizard;
    case 'slotPressed':
      return isAt(Step.slot) ? { ...wizard, slot: event.slot } : wizard;
    case 'methodPressed':
      return isAt(Step.method) ? { ...wizard, method: event.method } : wizard;
    case 'next':
      return isChoosing ? passed(wizard) : wizard;
    case 'cardPressed':
      return isChoosing && event.step < wizard.step ? { ...wizard, step: event.step as PaidWizard['step'] } : wizard;
    case 'slotsCame':
      // The rest of the choice stays
      if (!isChoosing || !wizard.slot || isOffered(wizard.slot, event.slots)) return wizard;
      return { ...wizard, slot: undefined, step: Math.min(wizard.step, Step.slot) as PaidWizard['step'] };
    case 'slotsChanged':
      return { ...wizard, asked: wizard.asked + 1 };
    case 'bookPressed':
      return isChoosing && isComplete(wizard) ? { ...wizard, phase: 'sending' } : wizard;
    case 'bookEnded':
      if (wizard.phase !== 'sending' || event.outcome === 'signedOut') return wizard;
      if (event.outcome === 'booked' || event.outcome === 'paying') return { ...wizard, phase: event.outcome };
      return { ...wizard, phase: 'choosing', asked: wizard.asked + 1 };
    case 'paid':
      return { ...wizard, phase: 'booked' };
    case 'paymentLeft':
      return wizard.phase === 'paying' ? { ...wizard, phase: 'choosing', asked: wizard.asked + 1 } : wizard;
  }
}
