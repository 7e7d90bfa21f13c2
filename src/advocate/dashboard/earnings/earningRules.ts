import type { EarningMonth } from '../../../core/advocate/records';
import { readNumber } from '../../../foundation/formats/missing';
import type { TextKey } from '../../../foundation/texts/keys';
import { monthNames } from '../../../foundation/texts/monthNames';

/** The name of a month, "YYYY-MM", without its year. */
export const monthKey = (month: string | null | undefined): TextKey | undefined =>
  monthNames[Number(month?.slice(5)) - 1];

const SHOWN = 2;

/** The newest two, whatever order they come in. */
export const latestMonths = (list: readonly EarningMonth[]): EarningMonth[] =>
  [...list].sort((one, other) => (other.month ?? '').localeCompare(one.month ?? '')).slice(0, SHOWN);

type EarningOrder = NonNullable<EarningMonth['orders']>[number];

/** An order that doesn't tell its earnings has them from the commission; 0 is told. */
export function earningOf({ earning, commission_rate, total_paid }: EarningOrder): number | undefined {
  const rate = readNumber(commission_rate);
  const paid = readNumber(total_paid);
  return readNumber(earning) ?? (rate === undefined || paid === undefined ? undefined : rate * paid * 0.01);
}

export function taxOf(order: EarningOrder): number | undefined {
  const earning = earningOf(order);
  const left = readNumber(order.earning_after_tax);
  return readNumber(order.tax_value) ?? (earning === undefined || left === undefined ? undefined : earning - left);
}

/** "PIT (10%)", or without the share if nobody knows it. */
export const taxLabel = (name: string, tax: unknown): string =>
  readNumber(tax) === undefined ? name : `${name} (${tax}%)`;
