import type { BranchChart, EarningData } from '../../src/core/advocate/records';
import { monthText } from '../days';
import type { StoredOrder } from './advocateOrders';

const MONTHS = 14;
const COMMISSION = 0.1;
const TAX = 0.1;

/** A year and two months of revenue, growing with a wave in it. */
export function revenueChart(ownerId: number): BranchChart {
  const chart_data = Array.from({ length: MONTHS }, (_, index) => {
    const wave = 1 + Math.sin(ownerId + index * 1.3) / 3;
    const revenue = Math.round(wave * (12 + index * 1.7)) * 1_000_000;
    return {
      month: monthText(index + 1 - MONTHS),
      revenue,
      earnings: revenue * COMMISSION,
      earning_after_tax: revenue * COMMISSION * (1 - TAX),
    };
  });
  const thisYear = chart_data.filter(({ month }) => month.startsWith(monthText(0).slice(0, 4)));
  const sum = (months: typeof chart_data, name: 'revenue' | 'earnings') =>
    months.reduce((total, month) => total + month[name], 0);
  return {
    chart_data,
    total_revenue: sum(chart_data, 'revenue'),
    total_earnings: sum(chart_data, 'earnings'),
    ytd_revenue: sum(thisYear, 'revenue'),
    ytd_earnings: sum(thisYear, 'earnings'),
  };
}

export function earningsOf(ownerId: number, orders: StoredOrder[]): EarningData {
  const earning = revenueChart(ownerId).chart_data?.at(-1)?.earnings ?? 0;
  const within = (days: number) => orders.filter(({ age }) => age <= days).length;
  return {
    earning,
    tax: TAX * 100,
    apply_advocate_tax: true,
    earning_after_tax: earning * (1 - TAX),
    today: within(1),
    last_7_days: within(7),
    this_month: within(30),
  };
}
