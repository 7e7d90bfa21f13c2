import { VoucherType } from '../../foundation/constants/commerce';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { Currency, type CurrencyPrices } from '../../foundation/prices';

interface Saving {
  value?: number | null;
  value_by_currencies?: CurrencyPrices | null;
}

interface VoucherRecord extends Saving {
  id?: Id;
  expired_at?: string | null;
  campaign?: { id?: Id; is_infinite_voucher?: boolean } | null;
  /** What the voucher saves on single services, in place of its own value. */
  including_service?: (Saving & { service?: { id?: Id } | null; voucher_type?: number })[] | null;
}

/** One entry a kind of voucher, with the number of them; a voucher that is never used up counts once. */
export function filterVoucher<T extends VoucherRecord>(vouchers: readonly T[] | null | undefined) {
  const kinds = new Map<string, T & { count: number }>();
  for (const voucher of vouchers ?? []) {
    const kind = JSON.stringify([voucher.campaign?.id, voucher.expired_at, voucher.value]);
    const known = kinds.get(kind);
    if (!known) kinds.set(kind, { ...voucher, count: 1 });
    else if (!known.campaign?.is_infinite_voucher) known.count += 1;
  }
  return [...kinds.values()];
}

/** A voucher never saves more than the price. */
export const getFinalSavedShow = (saving: number, price: number): number => Math.min(saving, price);

/** What a voucher saves on one service, in the currency in which its price is given. */
export function savingOn(
  voucher: VoucherRecord | undefined,
  serviceId: Id | undefined,
  price: number,
  currency: string,
): number {
  if (!voucher?.id) return 0;
  const entry = arrayFormat(voucher.including_service).find(({ service }) => service?.id === serviceId);
  if (entry && entry.voucher_type !== VoucherType.VALUE) {
    return getFinalSavedShow((price * (entry.value ?? 0)) / 100, price);
  }
  const { value, value_by_currencies: values } = entry ?? voucher;
  // The plain amount is in đồng
  const saving = values?.[currency]?.value ?? (currency === Currency.VND ? value : undefined);
  return getFinalSavedShow(saving ?? 0, price);
}
