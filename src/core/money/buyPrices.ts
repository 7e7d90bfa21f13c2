import type { Id } from '../../foundation/id';
import { Currency, type CurrencyPrices, toCents } from '../../foundation/prices';
import type { Voucher } from '../payments/records';
import type { BestPrice, Price, ShopService, UnlockOption } from '../shop/records';
import { amountOf, originalOf, winningSale } from './itemPrices';
import { savingOn } from './vouchers';

const valueIn = (price: Price | undefined, currency: string): number =>
  price?.price_by_currencies?.[currency]?.value ?? (currency === Currency.VND ? (price?.price ?? 0) : 0);

/** A price made from another one, in each currency that it is given in. */
function changed(price: Price | undefined, change: (value: number, currency: string) => number): Price {
  const currencies = new Set([Currency.VND, ...Object.keys(price?.price_by_currencies ?? {})]);
  const price_by_currencies: CurrencyPrices = {};
  for (const currency of currencies) {
    const value = toCents(Math.max(change(valueIn(price, currency), currency), 0));
    price_by_currencies[currency] = { value };
  }
  return { price: price_by_currencies[Currency.VND]?.value ?? 0, price_by_currencies };
}

/** What a voucher takes off an item at a price, never more than that. */
export function voucherSaving(voucher: Voucher | undefined, serviceId: Id, price: Price | undefined): Price {
  return changed(price, (value, currency) => {
    const own = voucher?.voucher_amount_by_currencies?.[currency]?.value;
    const amount = own ?? (currency === Currency.VND ? voucher?.voucher_amount : undefined);
    return amount ? Math.min(amount, value) : savingOn(voucher, serviceId, value, currency);
  });
}

/** What is paid, what it was before, and what has lowered it: a sale or a voucher, never both. */
export interface Offer {
  now: Price;
  original: Price;
  sale?: Price;
  voucher?: Voucher;
}

export interface BuyPrices {
  purchase: Offer;
  unlock: Offer;
}

const isKnown = (price: Price | undefined): boolean => amountOf(price) !== undefined;

function offer(
  id: Id,
  original: Price | undefined,
  best: BestPrice | undefined,
  limited: Price | undefined,
  voucher?: Voucher,
): Offer {
  const full = original ?? {};
  const sale = best && winningSale(limited, best);
  if (sale) return { now: sale, original: full, sale };
  const served = voucher?.id === best?.voucher?.id ? best : undefined;
  // Nobody knows what a voucher leaves of a price that hasn't been told
  if (!voucher || (!isKnown(full) && !isKnown(served))) return { now: full, original: full };
  const saving = voucherSaving(voucher, id, full);
  const reckoned = changed(full, (value, currency) => value - valueIn(saving, currency));
  if (!served) return { now: reckoned, original: full, voucher };
  // The service has reckoned with it: that price stands on the tile and in the cart, too, in the currencies that it names
  const price_by_currencies = {
    ...reckoned.price_by_currencies,
    ...(typeof served.price === 'number' && { [Currency.VND]: { value: served.price } }),
    ...served.price_by_currencies,
  };
  return { now: { ...served, price_by_currencies }, original: full, voucher };
}

const promotionOf = (item: ShopService): Price | undefined =>
  item.is_promotion_valid
    ? { price: item.promotion_price, price_by_currencies: item.promotion_price_by_currencies }
    : undefined;

/** The prices of the buy page, with the vouchers that are chosen there. */
export function buyPrices(item: ShopService, vouchers: { purchase?: Voucher; unlock?: Voucher } = {}): BuyPrices {
  const { id, best_purchase_price: purchase, best_unlock_price: unlock, limited_sale } = item;
  const list: Price = { price: item.price, price_by_currencies: item.price_by_currencies };
  const original = promotionOf(item) ?? originalOf(purchase) ?? list;
  return {
    purchase: offer(id, original, purchase, limited_sale?.purchase, vouchers.purchase),
    unlock: offer(id, originalOf(unlock), unlock, limited_sale?.unlock, vouchers.unlock),
  };
}

/** What stands on the page: a price, and below it the former one where it differs. */
export interface PriceLine {
  now: Price;
  before?: Price;
}

/** What it cost before, where that is known and something else. */
const former = (now: Price, before: Price): Price | undefined =>
  isKnown(before) && amountOf(before) !== amountOf(now) ? before : undefined;

/** A new purchase, and beside it unlocking, if the item can be unlocked for somebody. */
export function priceLines(
  item: ShopService,
  { purchase, unlock }: BuyPrices,
): { purchase: PriceLine; unlock?: PriceLine } {
  const list: Price = { price: item.price, price_by_currencies: item.price_by_currencies };
  return {
    // A promotion that nothing lowers further is told against the list price
    purchase: { now: purchase.now, before: former(purchase.now, purchase.original) ?? former(purchase.now, list) },
    ...(item.unlockable_customers?.length && {
      unlock: { now: unlock.now, before: former(unlock.now, unlock.original) },
    }),
  };
}

interface Choice {
  /** Loaded from the service, in its order. */
  listed: readonly Voucher[];
  /** What the service has chosen, with what it saves. */
  served?: Voucher;
  /** What the user has chosen. */
  picked?: Voucher;
  /** The cart has changed since the page opened: the voucher may be used up. */
  isRefreshed: boolean;
  savingOf: (voucher: Voucher) => number;
}

/** The voucher that counts: the user's while it is there, else the service's, else the one that saves most. */
export function chooseVoucher({ listed, served, picked, isRefreshed, savingOf }: Choice): Voucher | undefined {
  const isPicked = ({ campaign, id }: Voucher) =>
    picked?.campaign?.id === undefined ? id === picked?.id : campaign?.id === picked.campaign.id;
  const kept = picked && listed.find(isPicked);
  if (kept || served || !isRefreshed) return kept ?? served;
  let best: Voucher | undefined;
  for (const voucher of listed) if (savingOf(voucher) > (best ? savingOf(best) : 0)) best = voucher;
  return best;
}

/** The voucher behind a best price, with what it saves there. */
export const servedVoucher = (best: BestPrice | undefined): Voucher | undefined =>
  best?.voucher
    ? {
        ...best.voucher,
        voucher_amount: valueIn({ price_by_currencies: best.voucher_amount_by_currencies }, Currency.VND),
        voucher_amount_by_currencies: best.voucher_amount_by_currencies,
      }
    : undefined;

/** What unlocking costs for one tested person, with the voucher that is chosen. */
export function unlockPriceFor(
  { best_unlock_price: best }: Pick<UnlockOption, 'best_unlock_price'>,
  { id, limited_sale }: ShopService,
  voucher?: Voucher,
): Pick<Offer, 'now' | 'voucher'> {
  const own = offer(id, originalOf(best), best, undefined, voucher);
  const sale = limited_sale?.unlock;
  const onSale = amountOf(sale);
  return sale && onSale && onSale < (amountOf(own.now) ?? Number.POSITIVE_INFINITY) ? { now: sale } : own;
}
