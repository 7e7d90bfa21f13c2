import type { BookingAnswer } from '../../core/booking/bookSession';
import { isByPhone } from '../../core/booking/isByPhone';
import { contentOf, type Load } from '../../core/booking/load';
import type {
  BookableProfile,
  BookableReport,
  BookingDuration,
  BookingDurations,
  BookingSlot,
  Bookings,
  ConsultationMethod,
} from '../../core/booking/records';
import type { BookingParams } from '../../core/navigation/params/booking';
import { type PaymentMethod, validMethod } from '../../core/payments/paymentMethods';
import type { LiteCustomer } from '../../core/profiles/records';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';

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
  durations: Load<BookingDurations>;
  duration?: BookingDuration;
  channels: Load<ConsultationMethod[]>;
  channel?: ConsultationMethod;
  slots: Load<BookingSlot[]>;
  slot?: BookingSlot;
  method?: string;
  /** The last number given to a load. It only rises. */
  runs: number;
  phase: 'choosing' | 'sending' | 'paying' | 'booked';
}

type Content = { durations: BookingDurations; channels: ConsultationMethod[]; slots: BookingSlot[] };
export type ListName = keyof Content;
type LoadEnded = {
  [Name in ListName]: { type: 'loadEnded'; list: Name; run: number; content?: Content[Name] };
}[ListName];

export type PaidEvent =
  | { type: 'listsCame'; reports: ReportChoice[] }
  | { type: 'reportPressed'; id: Id }
  | { type: 'durationPressed'; duration: BookingDuration }
  | { type: 'channelPressed'; channel: ConsultationMethod }
  | { type: 'slotPressed'; slot: BookingSlot }
  | { type: 'methodPressed'; method: string }
  | { type: 'next' }
  | { type: 'cardPressed'; step: number }
  | LoadEnded
  | { type: 'bookPressed' }
  | { type: 'bookEnded'; outcome: BookingAnswer['is'] | 'paying' }
  | { type: 'paid' }
  | { type: 'paymentLeft' };

export const reportsFrom = ({ available }: Bookings): ReportChoice[] =>
  arrayFormat(available).flatMap(({ customer, test_reports }) =>
    arrayFormat(test_reports).map((report) => ({ ...report, customer })),
  );

const none = { is: 'none' } as const;

export function startPaid(params: BookingParams['ConsultationAppointmentBook'], lists: Bookings): PaidWizard {
  const id = params?.report?.id;
  return {
    reports: reportsFrom(lists),
    chosen: id === undefined ? [] : [id],
    step: 0,
    durations: none,
    channels: none,
    slots: none,
    runs: 0,
    phase: 'choosing',
  };
}

/** In the order of the list. */
export const chosenReports = ({ reports, chosen }: PaidWizard): ReportChoice[] =>
  reports.filter(({ id }) => chosen.some((one) => String(one) === String(id)));

/** The chosen time has to be paid. */
export const isBought = ({ duration }: PaidWizard): boolean => duration?.type === 'Product';

export const isComplete = (wizard: PaidWizard): boolean => wizard.step === (isBought(wizard) ? 5 : 4);

/** The load that the next step needs. */
const loadOf = [['durations'], ['channels'], ['slots']] as const;

export const isLoading = ({ durations, channels, slots }: PaidWizard): boolean =>
  [durations, channels, slots].some(({ is }) => is === 'loading');

/** The last step is over when times are up to date as well: after a refusal they load again. */
export const canBook = (wizard: PaidWizard): boolean =>
  isComplete(wizard) && wizard.phase === 'choosing' && !isLoading(wizard);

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

const dropped = <T>(load: Load<T>): Load<T> => (load.is === 'loading' ? none : load);
const withoutLoads = (wizard: PaidWizard): PaidWizard => ({
  ...wizard,
  durations: dropped(wizard.durations),
  channels: dropped(wizard.channels),
  slots: dropped(wizard.slots),
});

function startLoad(wizard: PaidWizard, list: ListName): PaidWizard {
  const run = wizard.runs + 1;
  return { ...wizard, runs: run, [list]: { is: 'loading', run } };
}

function next(wizard: PaidWizard): PaidWizard {
  const { step, phase } = wizard;
  if (phase !== 'choosing' || isLoading(wizard) || step === 5) return wizard;
  const [list] = loadOf[step as 0 | 1 | 2] ?? [];
  if (!list) return { ...wizard, step: step === Step.slot ? 4 : 5 };
  // Times for another channel or length are of no use
  return startLoad(list === 'slots' ? { ...wizard, slot: undefined } : wizard, list);
}

/** A step that is done is looked at again: what loads for a later one no longer counts. */
function reopen(wizard: PaidWizard, step: PaidWizard['step']): PaidWizard {
  const opened = { ...withoutLoads(wizard), step };
  // Its own times were on their way, after a refusal
  return step === Step.slot && !contentOf(opened.slots) ? startLoad(opened, 'slots') : opened;
}

function loadEnded(wizard: PaidWizard, event: LoadEnded): PaidWizard {
  const load = wizard[event.list];
  if (load.is !== 'loading' || load.run !== event.run) return wizard;
  const ended = { ...wizard, [event.list]: event.content ? { is: 'there', content: event.content } : { is: 'failed' } };
  switch (event.list) {
    case 'durations':
      return { ...ended, duration: undefined, step: event.content ? 1 : wizard.step };
    case 'channels':
      return { ...ended, channel: undefined, step: event.content ? 2 : wizard.step };
    case 'slots': {
      if (!event.content) return { ...ended, slot: undefined, step: 2 };
      // Asked for again after a refusal: the rest of the choice stays
      const isOffered = event.content.some(([start]) => start === wizard.slot?.[0]);
      return isOffered ? ended : { ...ended, slot: undefined, step: 3 };
    }
  }
}

export function paidReducer(wizard: PaidWizard, event: PaidEvent): PaidWizard {
  const isChoosing = wizard.phase === 'choosing';
  const isAt = (step: number) => isChoosing && wizard.step === step && !isLoading(wizard);

  switch (event.type) {
    case 'listsCame':
      return wizard.reports.length ? wizard : { ...wizard, reports: event.reports };
    case 'reportPressed': {
      if (!isAt(Step.reports)) return wizard;
      const others = wizard.chosen.filter((id) => String(id) !== String(event.id));
      return { ...wizard, chosen: others.length < wizard.chosen.length ? others : [...others, event.id] };
    }
    case 'durationPressed':
      return isAt(Step.length) && event.duration.is_valid ? { ...wizard, duration: event.duration } : wizard;
    case 'channelPressed':
      return isAt(Step.channel) ? { ...wizard, channel: event.channel } : wizard;
    case 'slotPressed':
      return isAt(Step.slot) && contentOf(wizard.slots) ? { ...wizard, slot: event.slot } : wizard;
    case 'methodPressed':
      return isAt(Step.method) ? { ...wizard, method: event.method } : wizard;
    case 'next':
      return next(wizard);
    case 'cardPressed':
      return isChoosing && event.step < wizard.step ? reopen(wizard, event.step as PaidWizard['step']) : wizard;
    case 'loadEnded':
      return loadEnded(wizard, event);
    case 'bookPressed':
      return canBook(wizard) ? { ...wizard, phase: 'sending' } : wizard;
    case 'bookEnded':
      if (wizard.phase !== 'sending' || event.outcome === 'signedOut') return wizard;
      if (event.outcome === 'booked' || event.outcome === 'paying') return { ...wizard, phase: event.outcome };
      return startLoad({ ...wizard, phase: 'choosing' }, 'slots');
    case 'paid':
      return { ...wizard, phase: 'booked' };
    case 'paymentLeft':
      return wizard.phase === 'paying' ? startLoad({ ...wizard, phase: 'choosing' }, 'slots') : wizard;
  }
}
