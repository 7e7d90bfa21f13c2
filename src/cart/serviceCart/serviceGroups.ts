import { lineName } from '../../core/cart/lineLook';
import type { CartItem } from '../../core/cart/records';
import {
  arrangeServiceInCart,
  getFinalPriceOfService,
  getOriginalPriceOfService,
} from '../../core/money/cartArithmetic';
import { getFinalSavedShow } from '../../core/money/vouchers';
import type { Id } from '../../foundation/id';

/** All units of one test, or one unlock. */
export interface ServiceGroup {
  lead: CartItem;
  /** The dearest voucher first. */
  lineIds: Id[];
  name: string;
  isUnlock: boolean;
  amount: number;
  /** Before discounts, where that is more. */
  before?: number;
  /** How many units have a voucher, and what these save. */
  vouchers?: { count: number; saving: number };
}

function vouchersOf(lines: readonly CartItem[]): ServiceGroup['vouchers'] {
  const amountOf = ({ voucher_extra_data }: CartItem) => voucher_extra_data?.voucher_amount ?? 0;
  const reduced = lines.filter(amountOf);
  if (!reduced.length) return undefined;
  const priceWith = (amount: number) => getOriginalPriceOfService(reduced.filter((line) => amountOf(line) === amount));
  return {
    count: reduced.length,
    saving: reduced.reduce((sum, line) => sum + getFinalSavedShow(amountOf(line), priceWith(amountOf(line))), 0),
  };
}

/** The rows of a cart that isn't held by person. Advocates see what is to pay, and no discounts. */
export function serviceGroups(lines: readonly CartItem[], isAdvocate = false): ServiceGroup[] {
  return [...arrangeServiceInCart(lines), ...arrangeServiceInCart(lines, true)].flatMap((group) => {
    const [lead] = group;
    if (!lead) return [];
    const amount = getFinalPriceOfService(group);
    const original = getOriginalPriceOfService(group);
    return {
      lead,
      lineIds: group.map(({ id }) => id),
      name: lineName(lead),
      isUnlock: Boolean(lead.is_unlock),
      amount: Math.max(amount, 0),
      before: !isAdvocate && amount < original ? original : undefined,
      vouchers: isAdvocate ? undefined : vouchersOf(group),
    };
  });
}
