import { readNumber } from '../../foundation/formats/missing';
import type { Id } from '../../foundation/id';

interface CartLine {
  test_category?: { id?: Id } | null;
  /** An unlock of further results of a person who has been tested already. */
  is_unlock?: boolean | null;
  voucher_extra_data?: { voucher_amount?: number | null } | null;
}

const voucherAmount = (line: CartLine): number => line.voucher_extra_data?.voucher_amount ?? 0;

/** Nothing as soon as one entry lacks its amount: such a sum would be too low. */
export function sumOf<T>(list: readonly T[], amountOf: (entry: T) => unknown): number | undefined {
  let sum = 0;
  for (const entry of list) {
    const amount = readNumber(amountOf(entry));
    if (amount === undefined) return undefined;
    sum += amount;
  }
  return sum;
}

/**
 * The lines as a cart shows them: one group a service, by its id, the best discount first. Unlocks belong
 * each to one person and stand alone; they come with `unlock`, and only they.
 */
export function arrangeServiceInCart<T extends CartLine>(lines: readonly T[], unlock = false): T[][] {
  const wanted = lines.filter((line) => Boolean(line.is_unlock) === unlock);
  if (unlock) return wanted.map((line) => [line]);

  const groups = new Map<Id | T, T[]>();
  for (const line of wanted) {
    // A partner's product has no service: it keeps its own group
    const key = line.test_category?.id ?? line;
    groups.set(key, [...(groups.get(key) ?? []), line]);
  }
  const position = ([line]: T[]) => Number(line?.test_category?.id ?? Number.MAX_VALUE);
  return [...groups.values()]
    .sort((one, other) => position(one) - position(other))
    .map((group) => group.sort((one, other) => voucherAmount(other) - voucherAmount(one)));
}
