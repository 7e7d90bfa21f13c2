import { ifKnown } from '../../foundation/formats/missing';
import type { Id } from '../../foundation/id';
import { Currency, formatPrice } from '../../foundation/prices';
import type { BestPrice, Price, ShopService } from '../shop/records';
import { getPercentSavings } from './savings';

/** What an item costs, in words. Every page that shows the item takes it from here. */
export interface ItemPrice {
  now: string;
  /** What it cost before, to be struck through; absent when nothing is taken off. */
  before?: string;
  /** In whole per cent, for a badge; absent where none belongs. */
  saving?: number;
  /** A voucher is part of the price. */
  hasVoucher: boolean;
  /** The organisation whose voucher it is. */
  corporationId?: Id | null;
}

type MaybePrice = Price | null | undefined;

const isIn = (price: MaybePrice, currency: string) => typeof price?.price_by_currencies?.[currency]?.value === 'number';

/** Texts of amounts that stand beside each other: in đồng, if one of them isn't given in the currency. */
export function writePrices(prices: readonly MaybePrice[], currency: string): string[] {
  const currencyCode = prices.every((price) => isIn(price, currency)) ? currency : Currency.VND;
  return prices.map((price) => {
    const { value = price?.price, formatted } = price?.price_by_currencies?.[currencyCode] ?? {};
    return formatted || ifKnown(value, (amount) => formatPrice({ value: amount, currencyCode }));
  });
}

/** In đồng: only these are compared, since the service rounds the others. */
export const amountOf = (price: MaybePrice): number | undefined =>
  price?.price ?? price?.price_by_currencies?.[Currency.VND]?.value ?? undefined;

function tell(now: MaybePrice, before: MaybePrice, currency: string) {
  if (!before) return { now: writePrices([now], currency)[0] ?? '' };
  const [text = '', former = ''] = writePrices([now, before], currency);
  return { now: text, before: former };
}

/** In whole per cent, where both are known. */
export function savingOf(now: MaybePrice, before: MaybePrice): number | undefined {
  const [price, regular] = [amountOf(now), amountOf(before)];
  return price === undefined || regular === undefined ? undefined : getPercentSavings(price, regular);
}

/** What a best price was before its voucher. */
export const originalOf = (best: BestPrice | undefined): Price | undefined =>
  best && { price: best.original_price, price_by_currencies: best.original_price_by_currencies };

/** A sale for a limited time, if it is no dearer than the best price. */
export function winningSale(sale: Price | undefined, best: BestPrice | undefined): Price | undefined {
  const price = amountOf(sale);
  return price && price <= (amountOf(best) ?? Number.POSITIVE_INFINITY) ? sale : undefined;
}

export interface ClassicPriceOptions {
  /** The item stands in the list of an organisation. */
  isCorporate?: boolean;
  /** The item stands in the home page's list of discounts. */
  isDiscount?: boolean;
  /** Nothing is taken off. */
  showOriginalPrice?: boolean;
  isAffiliateMode?: boolean;
}

/** The price in the classic shop: for whoever can unlock the item, that of unlocking. */
export function classicPrice(
  item: ShopService,
  currency: string,
  { isCorporate, isDiscount, showOriginalPrice, isAffiliateMode }: ClassicPriceOptions = {},
): ItemPrice {
  const { best_purchase_price: purchase, best_unlock_price: unlock, limited_sale, advocate_price } = item;
  const hasSales = !isCorporate && !isDiscount;
  const canUnlock = Boolean(item.unlockable_customers?.length);
  const list: Price = { price: item.price, price_by_currencies: item.price_by_currencies };
  const promotion: Price | undefined = item.is_promotion_valid
    ? { price: item.promotion_price, price_by_currencies: item.promotion_price_by_currencies }
    : undefined;

  const isUnlock = canUnlock && Boolean(isCorporate ? unlock?.voucher : unlock);
  const best = isUnlock ? unlock : purchase;
  const sale = hasSales ? winningSale(isUnlock ? limited_sale?.unlock : limited_sale?.purchase, best) : undefined;
  const original = isUnlock ? originalOf(unlock) : (promotion ?? originalOf(purchase));
  const now = sale ?? best ?? original;
  const before = isUnlock && amountOf(original) === amountOf(now) ? list : original;

  const hasVoucher = !sale && Boolean(best?.voucher);
  const badge = (price: MaybePrice, reference: MaybePrice) =>
    hasVoucher || sale ? { saving: savingOf(price, reference) } : {};

  if (!showOriginalPrice && (isUnlock || amountOf(now) !== amountOf(before))) {
    return {
      ...tell(now, before, currency),
      ...badge(now, before),
      hasVoucher,
      ...(!sale && { corporationId: best?.voucher_corporation_id }),
    };
  }
  if (isAffiliateMode && advocate_price) {
    const lowest = { price: advocate_price.best_price, price_by_currencies: advocate_price.best_price_by_currencies };
    const isLower = (amountOf(lowest) ?? Number.POSITIVE_INFINITY) < (amountOf(advocate_price) ?? 0);
    const told = isLower ? tell(lowest, advocate_price, currency) : tell(advocate_price, undefined, currency);
    return { ...told, hasVoucher: false };
  }
  if (!showOriginalPrice && (promotion || canUnlock)) {
    const [price, reference] = canUnlock ? [{ price: item.unlock_price }, promotion ?? list] : [promotion, list];
    return { ...tell(price, reference, currency), ...badge(price, reference), hasVoucher: false };
  }
  return { ...tell(list, undefined, currency), hasVoucher: false };
}

/** The price for one person, in an item that was read for this person. */
export function profilePrice({ best_price: best }: Pick<ShopService, 'best_price'>, currency: string): ItemPrice {
  const purchase: Price = {
    price: best?.original_new_purchase_price,
    price_by_currencies: best?.original_new_purchase_price_by_currencies,
  };
  const isReduced = amountOf(purchase) !== undefined && amountOf(best) !== amountOf(purchase);
  const hasVoucher = Boolean(best?.voucher);
  return {
    ...tell(best, isReduced ? purchase : undefined, currency),
    ...((hasVoucher || best?.is_use_limited_sale) && { saving: savingOf(best, originalOf(best)) }),
    hasVoucher,
  };
}

/** A range breaks only after its dash. */
const rangeOf = (prices: string[]): string => prices.join('\u00a0- ');

export const isPartnerProduct = ({ partner, type }: Pick<ShopService, 'partner' | 'type'>): boolean =>
  Boolean(partner) || type === 'Product';

/** The price in the current shop, before anybody is chosen: from that of unlocking to that of a new purchase. */
export function salePrice(item: ShopService, currency: string): ItemPrice & { unlock?: string } {
  if (isPartnerProduct(item)) return { ...tell(item, undefined, currency), hasVoucher: false };

  const unlock: Price = { price: item.best_price_unlock, price_by_currencies: item.best_price_unlock_by_currencies };
  const purchase: Price = {
    price: item.best_price_buy_new,
    price_by_currencies: item.best_price_buy_new_by_currencies,
  };
  const fullUnlock: Price = {
    price: item.original_price_unlock,
    price_by_currencies: item.original_price_unlock_by_currencies,
  };
  const fullPurchase: Price = {
    price: item.original_price_buy_new,
    price_by_currencies: item.original_price_buy_new_by_currencies,
  };
  const isLower = (now: Price, full: Price) => (amountOf(now) ?? Number.POSITIVE_INFINITY) < (amountOf(full) ?? 0);
  const isReduced = isLower(purchase, fullPurchase);
  const hasRange = Boolean(unlock.price) && unlock.price !== purchase.price;

  const prices = hasRange ? [unlock, purchase] : [purchase];
  const former = unlock.price && fullUnlock.price ? [fullUnlock, fullPurchase] : [fullPurchase];
  // One currency for all that stands together
  const texts = writePrices([...prices, ...former], currency);
  return {
    now: rangeOf(texts.slice(0, prices.length)),
    ...((isReduced || isLower(unlock, fullUnlock)) && {
      before: rangeOf(texts.slice(prices.length)),
      saving: isReduced ? savingOf(purchase, fullPurchase) : savingOf(unlock, fullUnlock),
    }),
    ...(Boolean(unlock.price) && { unlock: writePrices([unlock], currency)[0] }),
    hasVoucher: false,
  };
}
