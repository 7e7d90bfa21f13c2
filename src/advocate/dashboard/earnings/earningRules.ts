import type { EarningMonth } from '../../../core/advocate/records';
import type { TextKey } from '../../../foundation/texts/keys';

const months = [
  'moment.month1',
  'moment.month2',
  'moment.month3',
  'moment.month4',
  'moment.month5',
  'moment.month6',
  'moment.month7',
  'moment.month8',
  'moment.month9',
  'moment.month10',
  'moment.month11',
  'moment.month12',
] as const satisfies readonly TextKey[];

/** The name of a month, "YYYY-MM", without its year. */
export const monthKey = (month = ''): TextKey | undefined => months[Number(month.slice(5)) - 1];

const SHOWN = 2;

/** The newest two, whatever order they come in. */
export const latestMonths = (list: readonly EarningMonth[]): EarningMonth[] =>
  [...list].sort((one, other) => (other.month ?? '').localeCompare(one.month ?? '')).slice(0, SHOWN);

type EarningOrder = NonNullable<EarningMonth['orders']>[number];

/** An order that doesn't tell its earnings has them from the commission; 0 is told. */
export const earningOf = ({ earning, commission_rate = 0, total_paid = 0 }: EarningOrder): number =>
  earning ?? commission_rate * total_paid * 0.01;

export const taxOf = (order: EarningOrder): number =>
  order.tax_value ?? earningOf(order) - (order.earning_after_tax ?? 0);
