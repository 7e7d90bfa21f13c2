import type { BranchChart, EarningData, EarningMonth, RevenueRow } from '../../src/core/advocate/records';
import { daysSince, monthOf, monthText } from '../days';
import type { Worded } from '../words';
import { endOf, isPaid } from './advocateOrders';
import { leadRecord, type StoredLead } from './leads';
import { amountOf, ordersOf } from './orderRecords';

const MONTHS = 14;
/** Per cent. */
const COMMISSION = 10;
const TAX = 10;

/** A paid order, from which all figures of advocates and branches are summed. */
interface Sale {
  lead: StoredLead;
  paid: string;
  /** In đồng. */
  amount: number;
}

const salesOf = (leads: readonly StoredLead[]): Sale[] =>
  ordersOf(leads)
    .filter(({ order }) => isPaid(order))
    .map(({ lead, order }) => ({ lead, paid: endOf(order), amount: amountOf(lead, order) }));

const sumOf = (sales: readonly Sale[]): number => sales.reduce((total, { amount }) => total + amount, 0);

function taxed(revenue: number) {
  const earning = (revenue * COMMISSION) / 100;
  const tax_value = (earning * TAX) / 100;
  return { earning, tax: TAX, tax_value, earning_after_tax: earning - tax_value };
}

/** Month by month, the oldest first. */
const byMonth = (sales: readonly Sale[]) =>
  Array.from({ length: MONTHS }, (_, index) => {
    const month = monthText(index + 1 - MONTHS);
    const own = sales.filter(({ paid }) => monthOf(paid) === month);
    return { month, sales: own, revenue: sumOf(own) };
  });

export const revenueOf = (leads: readonly StoredLead[]): number => sumOf(salesOf(leads));

export function chartOf(leads: readonly StoredLead[]): BranchChart {
  const sales = salesOf(leads);
  const total_revenue = sumOf(sales);
  const ytd_revenue = sumOf(sales.filter(({ paid }) => monthOf(paid).slice(0, 4) === monthText(0).slice(0, 4)));
  return {
    chart_data: byMonth(sales).map(({ month, revenue }) => {
      const { earning, earning_after_tax } = taxed(revenue);
      return { month, revenue, earnings: earning, earning_after_tax };
    }),
    total_revenue,
    total_earnings: taxed(total_revenue).earning,
    ytd_revenue,
    ytd_earnings: taxed(ytd_revenue).earning,
  };
}

/** The figures of a row, for all time or for one month. */
export function rowFigures(
  leads: readonly StoredLead[],
  month?: string,
): Omit<RevenueRow, 'branch' | 'advocate' | 'lead'> {
  const all = salesOf(leads);
  const sales = month === undefined ? all : all.filter(({ paid }) => monthOf(paid) === month);
  return {
    total_revenue: sumOf(sales),
    total_orders: sales.length,
    revenue_history_data: byMonth(all).map(({ month: name, revenue: value }) => ({ month: name, value })),
  };
}

/** What each customer has brought. */
export const leadRows = (leads: readonly StoredLead[], month?: string): Worded<RevenueRow>[] =>
  leads
    .map((lead) => ({ lead: leadRecord(lead), ...rowFigures([lead], month) }))
    .filter(({ total_orders }) => total_orders);

/** Month by month, with the orders that brought the revenue. */
export const earningMonths = (leads: readonly StoredLead[]): Worded<EarningMonth>[] =>
  byMonth(salesOf(leads)).map(({ month, sales, revenue }) => ({
    month,
    revenue,
    apply_advocate_tax: true,
    ...taxed(revenue),
    orders: sales.map(({ lead, paid, amount }) => ({
      lead: leadRecord(lead),
      paid_at: paid,
      total_paid: amount,
      cart: {},
      ...taxed(amount),
    })),
  }));

/** This month's, and how many of the orders are how new. */
export function earningsOf(leads: readonly StoredLead[]): EarningData {
  const sales = salesOf(leads);
  const within = (days: number) => sales.filter(({ paid }) => daysSince(paid) < days).length;
  const latest = sales.filter(({ paid }) => monthOf(paid) === monthText(0));
  const { earning, tax, earning_after_tax } = taxed(sumOf(latest));
  return {
    earning,
    tax,
    apply_advocate_tax: true,
    earning_after_tax,
    today: within(1),
    last_7_days: within(7),
    this_month: latest.length,
  };
}
