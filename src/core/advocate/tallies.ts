import dayjs from 'dayjs';
import { ADVOCATE_ORDER_STATE } from '../../foundation/constants/commerce';
import { leadType } from '../../foundation/constants/leads';
import type { AdvocateOrder, Lead } from './records';

type Counts = Readonly<Record<string, number | null | undefined>>;

const { PENDING, DONE, CANCEL, FAIL, NEW_PENDING } = ADVOCATE_ORDER_STATE;

const countBy = <T>(list: readonly T[], keyOf: (entry: T) => string | number | undefined): Record<string, number> => {
  const counts: Record<string, number> = {};
  for (const entry of list) {
    const key = keyOf(entry) ?? '';
    counts[key] = (counts[key] ?? 0) + 1;
  }
  return counts;
};

export interface LeadTally {
  /** All but customers and expired leads. */
  numberLead: number;
  numberLeadNew: number;
  numberLeadExpring: number;
  /** Early adopters. */
  numberLeadActive: number;
  /** Late adopters. */
  numberLeadNonActive: number;
  numberLeadNonQualified: number;
  numberCustommer: number;
  numberCustommerThisMonth: number;
}

function tallyOf(counts: Counts): Omit<LeadTally, 'numberLead'> {
  const of = (type: string) => counts[type] || 0;
  return {
    numberLeadNew: of(leadType.ACTIVE),
    numberLeadExpring: of(leadType.EXPIRING),
    numberLeadActive: of(leadType.KHACH_HANG_CHUYEN_DOI_SOM),
    numberLeadNonActive: of(leadType.KHACH_HANG_CHUYEN_DOI_MUON),
    numberLeadNonQualified: of(leadType.KHACH_HANG_KHONG_CHUYEN_DOI),
    numberCustommer: of(leadType.KHACH_HANG_THANH_CONG),
    numberCustommerThisMonth: of(leadType.KHACH_HANG_THANH_CONG_THANG_NAY),
  };
}

const isThisMonth = (date: string | null | undefined) => Boolean(date) && dayjs(date).isSame(dayjs(), 'month');

/** Leads by type, of a branch from the service's counts or of one advocate from the leads themselves. */
export function numberLeaderOfTypes(leads: Counts | readonly Lead[] | null | undefined): LeadTally {
  if (!Array.isArray(leads)) {
    const tally = tallyOf((leads as Counts | null | undefined) ?? {});
    const { numberLeadNew, numberLeadExpring, numberLeadActive, numberLeadNonActive, numberLeadNonQualified } = tally;
    const numberLead =
      numberLeadNew + numberLeadExpring + numberLeadActive + numberLeadNonActive + numberLeadNonQualified;
    return { ...tally, numberLead };
  }
  const list: readonly Lead[] = leads;
  const counts = countBy(list, ({ lead_type }) => lead_type);
  const tally = tallyOf(counts);
  return {
    ...tally,
    // One of a type that the client doesn't know is a lead all the same
    numberLead: list.length - tally.numberCustommer - (counts[leadType.EXPIRED] ?? 0),
    numberCustommerThisMonth: list.filter(
      ({ lead_type, last_changed_lead_type_at, created_at }) =>
        lead_type === leadType.KHACH_HANG_THANH_CONG && isThisMonth(last_changed_lead_type_at || created_at),
    ).length,
  };
}

export interface OrderTally {
  numberOrder: number;
  numberPending: number;
  numberSuccess: number;
  numberCancel: number;
  numberFail: number;
  numberPendingPercent: number;
  numberSuccessPercent: number;
  numberCancelPercent: number;
  numberFailPercent: number;
}

/** Orders by state, of a branch from the service's counts or of one advocate from the orders themselves. */
export function numberOrderOfTypes(
  orders: Counts | readonly Pick<AdvocateOrder, 'state'>[] | null | undefined,
): OrderTally {
  const list: readonly Pick<AdvocateOrder, 'state'>[] | undefined = Array.isArray(orders) ? orders : undefined;
  const counts: Counts = list ? countBy(list, ({ state }) => state) : ((orders as Counts | null | undefined) ?? {});
  const of = (state: number) => counts[state] || 0;
  const numberPending = of(PENDING) + of(NEW_PENDING);
  const numberSuccess = of(DONE);
  const numberCancel = of(CANCEL);
  const numberFail = of(FAIL);
  const numberOrder = list?.length ?? numberPending + numberSuccess + numberCancel + numberFail;
  const percent = (number: number) => (numberOrder ? (number / numberOrder) * 100 : 0);
  return {
    numberOrder,
    numberPending,
    numberSuccess,
    numberCancel,
    numberFail,
    numberPendingPercent: percent(numberPending),
    numberSuccessPercent: percent(numberSuccess),
    numberCancelPercent: percent(numberCancel),
    numberFailPercent: percent(numberFail),
  };
}
