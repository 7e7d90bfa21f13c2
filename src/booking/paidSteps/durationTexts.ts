import type { BookingDuration, BookingDurations } from '../../core/booking/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { formatPrice, getFormattedPriceByCurrency, shownCurrency } from '../../foundation/prices';

/** In đồng where it has no price in the chosen currency. */
export function durationPrice({ price, price_by_currencies: prices }: BookingDuration, currencyCode: string): string {
  if (!price) return '';
  const text = getFormattedPriceByCurrency({ prices, currencyCode: shownCurrency({ prices, currencyCode }) });
  return text || formatPrice({ value: price });
}

/** The length that suits the reports best, if it is longer than this one. */
export function isQuiteShort({ duration = 0 }: BookingDuration, { tracks, products }: BookingDurations): boolean {
  const isBest = (one: BookingDuration) => one.is_recommended;
  const best = arrayFormat(tracks).find(isBest) ?? arrayFormat(products).find(isBest);
  return (best?.duration ?? 0) > duration;
}
