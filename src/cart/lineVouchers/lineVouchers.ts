import type { CartItem } from '../../core/cart/records';
import { filterVoucher } from '../../core/money/vouchers';
import type { VoucherParams } from '../../core/navigation/params/checkout';
import type { Voucher } from '../../core/payments/records';
import { ApplyVoucherType } from '../../foundation/constants/commerce';
import { arrayFormat } from '../../foundation/formats/lists';
import { readNumber } from '../../foundation/formats/missing';
import { formatNumberToMoney } from '../../foundation/formats/money';
import { getFormattedPriceByCurrency, shownCurrency } from '../../foundation/prices';

export const isExtra = ({ campaign }: Voucher): boolean =>
  campaign?.apply_voucher_type === ApplyVoucherType.CAN_APPLY_WITH_OTHER_CAMPAIGN;

/** How many vouchers there are; one that is never used up counts once. */
const countOf = (vouchers: readonly Voucher[]): number =>
  filterVoucher(vouchers).reduce((sum, { count }) => sum + count, 0);

/** What a voucher takes off its line: an amount when it comes on top of others, else a share of the price; "" if unknown. */
function savingOf(voucher: Voucher, original: number | undefined, currencyCode: string | undefined): string {
  const { voucher_amount_by_currencies: prices } = voucher;
  if (isExtra(voucher) && currencyCode) {
    return getFormattedPriceByCurrency({ prices, currencyCode: shownCurrency({ prices, currencyCode }) });
  }
  const amount = readNumber(voucher.voucher_amount);
  if (amount === undefined) return '';
  // Without the price there is no share to tell
  if (isExtra(voucher) || readNumber(original) === undefined) return formatNumberToMoney(amount, 'đ');
  const share = original ? Math.abs(amount / original) : 1;
  return `${Math.min(Math.trunc(share * 100 + 1e-9), 100)}%`;
}

const SHOWN = 2;

interface LineVouchers {
  /** What the first ones take off. */
  savings: string[];
  /** How many more are applied. */
  more: number;
  isApplied: boolean;
  /** How many could come on top. */
  extras: number;
  canChoose: boolean;
  params: Omit<VoucherParams, 'answer'>;
}

/**
 * What stands under a line about its vouchers; nothing when it has none and could have none. The current cart holds in
 * each line what that could take; for older carts, and for orders that an advocate has prepared, the list comes apart,
 * and only what comes on top of others can be chosen.
 */
export function lineVouchers(
  line: CartItem,
  { listed, currencyCode }: { listed?: readonly Voucher[] | null; currencyCode?: string },
): LineVouchers | undefined {
  const takesAll = listed === undefined;
  const applied = arrayFormat(line.vouchers);
  const offered = takesAll ? arrayFormat(line.available_vouchers) : (listed ?? []).filter(isExtra);
  if (!applied.length && !offered.length) return undefined;

  const extras = offered.filter(isExtra);
  const vouchers = takesAll ? applied : applied.filter(isExtra);
  return {
    savings: applied
      .slice(0, SHOWN)
      .filter(({ voucher_amount }) => voucher_amount !== 0)
      .map((voucher) => savingOf(voucher, line.original_amount, takesAll ? currencyCode : undefined))
      .filter(Boolean),
    more: Math.max(applied.length - SHOWN, 0),
    isApplied: applied.length > 0,
    extras: countOf(extras),
    canChoose: takesAll || extras.length > 0 || vouchers.length > 0,
    params: { vouchers, avai_vouchers: [...offered, ...vouchers], cartItemId: line.id, takesAll },
  };
}
