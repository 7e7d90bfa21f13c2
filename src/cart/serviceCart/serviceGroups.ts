import { lineName } from '../../core/cart/lineLook';
import type { CartItem } from '../../core/cart/records';
import { arrangeServiceInCart, sumOf } from '../../core/money/cartArithmetic';
import { cartTotals } from '../../core/money/cartTotals';
import { getFinalSavedShow } from '../../core/money/vouchers';
import type { Id } from '../../foundation/id';

/** All units of one test, or one unlock. */
export interface ServiceGroup {
  lead: CartItem;
  /** The dearest voucher first. */
  lineIds: Id[];
  name: string;
  isUnlock: boolean;
  /** In đồng, as in the total; nothing while a price is missing. */
  amount?: number;
  /** Before discounts, where that is more. */
  before?: number;
  /** How many units have a voucher, and what these save. */
  vouchers?: { count: number; saving?: number };
}

function vouchersOf(lines: readonly CartItem[]): ServiceGroup['vouchers'] {
  const amountOf = ({ voucher_extra_data }: CartItem) => voucher_extra_data?.voucher_amount ?? 0;
  const reduced = lines.filter(amountOf);
  if (!reduced.length) return undefined;
  // A voucher saves no more than the price
  const savedBy = (line: CartItem) => {
    const alike = reduced.filter((other) => amountOf(other) === amountOf(line));
    const price = sumOf(alike, ({ original_amount }) => original_amount);
    return price === undefined ? undefined : getFinalSavedShow(amountOf(line), price);
  };
  return { count: reduced.length, saving: sumOf(reduced, savedBy) };
}

/** The rows of a cart that isn't held by person. Advocates see what is to pay, and no discounts. */
export function serviceGroups(lines: readonly CartItem[], isAdvocate = false): ServiceGroup[] {
  return [...arrangeServiceInCart(lines), ...arrangeServiceInCart(lines, true)].flatMap((group) => {
    const [lead] = group;
    if (!lead) return [];
    const amount = cartTotals(group).payable;
    const original = sumOf(group, (line) => line.original_amount);
    return {
      lead,
      lineIds: group.map(({ id }) => id),
      name: lineName(lead),
      isUnlock: Boolean(lead.is_unlock),
      amount,
      before: !isAdvocate && original !== undefined && amount !== undefined && amount < original ? original : undefined,
      vouchers: isAdvocate ? undefined : vouchersOf(group),
    };
  });
}
