import type { BranchChart, EarningData, EarningMonth, RevenueRow } from '../../src/core/advocate/records';
import { STATUS_OF_STAGE } from '../../src/foundation/constants/leads';
import { inDays, monthText } from '../days';
import type { Worded } from '../words';
import { leadRecord, type StoredLead } from './leads';

const MONTHS = 14;
const COMMISSION = 0.1;
const TAX = 0.1;
const MILLION = 1_000_000;

/** Revenue in VND, the oldest month first. */
export type Months = readonly number[];

const monthNames = Array.from({ length: MONTHS }, (_, index) => monthText(index + 1 - MONTHS));

export const sumOf = (lists: readonly Months[]): Months =>
  monthNames.map((_, index) => lists.reduce((total, months) => total + (months[index] ?? 0), 0));

export const totalOf = (months: Months): number => months.reduce((total, amount) => total + amount, 0);

/** A year and two months of revenue, growing with a wave in it. Accounts of their own have more of it. */
export function monthsOf(advocateId: number): Months {
  const [start, growth] = advocateId < 100 ? [12, 1.7] : [1.5, 0.3];
  return monthNames.map((_, index) => {
    const wave = 1 + Math.sin(advocateId + index * 1.3) / 3;
    return Math.round(wave * (start + index * growth)) * MILLION;
  });
}

export function chartOf(months: Months): BranchChart {
  const chart_data = monthNames.map((month, index) => {
    const revenue = months[index] ?? 0;
    const earnings = revenue * COMMISSION;
    return { month, revenue, earnings, earning_after_tax: earnings * (1 - TAX) };
  });
  const thisYear = totalOf(months.filter((_, index) => monthNames[index]?.startsWith(monthText(0).slice(0, 4))));
  const total = totalOf(months);
  return {
    chart_data,
    total_revenue: total,
    total_earnings: total * COMMISSION,
    ytd_revenue: thisYear,
    ytd_earnings: thisYear * COMMISSION,
  };
}

const historyOf = (months: Months) => monthNames.map((month, index) => ({ month, value: months[index] ?? 0 }));

/** The figures of a row, for all time or for one month. */
export function rowFigures(months: Months, month?: string): Omit<RevenueRow, 'branch' | 'advocate' | 'lead'> {
  const of = month === undefined ? months : months.filter((_, index) => monthNames[index] === month);
  const total_revenue = totalOf(of);
  return {
    total_revenue,
    total_orders: Math.ceil(total_revenue / (3.5 * MILLION)),
    revenue_history_data: historyOf(months),
  };
}

/** What each lead has brought: together the whole revenue of the advocate. */
export function leadMonths(advocateId: number, leads: readonly StoredLead[]): { lead: StoredLead; months: Months }[] {
  const customers = leads.filter(({ stage }) => stage === STATUS_OF_STAGE.PAYMENT_DONE);
  const payers = customers.length > 0 ? customers : leads;
  const all = monthsOf(advocateId);
  return payers.map((lead, place) => ({
    lead,
    months: all.map((amount, index) => (index % payers.length === place ? amount : 0)),
  }));
}

const taxed = (revenue: number) => ({
  earning: revenue * COMMISSION,
  tax: TAX * 100,
  tax_value: revenue * COMMISSION * TAX,
  earning_after_tax: revenue * COMMISSION * (1 - TAX),
});

/** Month by month, with the orders that brought the revenue. */
export function earningMonths(advocateId: number, leads: readonly StoredLead[]): Worded<EarningMonth>[] {
  const payers = leadMonths(advocateId, leads);
  return monthNames.map((month, index) => ({
    month,
    revenue: monthsOf(advocateId)[index],
    apply_advocate_tax: true,
    ...taxed(monthsOf(advocateId)[index] ?? 0),
    orders: payers.flatMap(({ lead, months }) => {
      const total_paid = months[index] ?? 0;
      return total_paid
        ? [
            {
              lead: leadRecord(lead),
              paid_at: inDays((index + 1 - MONTHS) * 30 - 1, 10),
              total_paid,
              cart: {},
              ...taxed(total_paid),
            },
          ]
        : [];
    }),
  }));
}

/** This month's, and how many of its orders are how new. */
export function earningsOf(advocateId: number, leads: readonly StoredLead[]): EarningData {
  const latest = earningMonths(advocateId, leads).at(-1);
  const dayOf = (time: unknown) => String(time).slice(0, 10);
  const within = (days: number) =>
    latest?.orders?.filter(({ paid_at }) => dayOf(paid_at) > dayOf(inDays(-days))).length;
  return {
    earning: latest?.earning,
    tax: TAX * 100,
    apply_advocate_tax: true,
    earning_after_tax: latest?.earning_after_tax,
    today: within(1),
    last_7_days: within(7),
    this_month: latest?.orders?.length,
  };
}
