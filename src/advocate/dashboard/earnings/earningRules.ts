import type { EarningMonth } from '../../../core/advocate/records';
import type { TextKey } from '../../../foundation/texts/keys';
import { monthNames } from '../../../foundation/texts/monthNames';

/** The name of a month, "YYYY-MM", without its year. */
export const monthKey = (month = ''): TextKey | undefined => monthNames[Number(month.slice(5)) - 1];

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
