import type { Id } from '../id';

interface BestPrice {
  voucher?: unknown;
  voucher_type?: number | null;
  voucher_value?: number | null;
}

export interface Sellable {
  id?: Id;
  best_purchase_price?: BestPrice | null;
  best_unlock_price?: BestPrice | null;
  best_price?: BestPrice | null;
  unlockable_customers?: readonly unknown[] | null;
  included_services?: readonly unknown[] | null;
}

type Groups<T> = readonly { test_categories?: readonly T[] | null }[] | null | undefined;

const FEATURED = 5;

const hasVoucher = (price: BestPrice | null | undefined): boolean =>
  Boolean(price?.voucher && price.voucher_type && price.voucher_value);

/** The services of all groups that pass the test, each once. */
function collect<T extends Sellable>(groups: Groups<T>, isWanted: (service: T) => boolean): T[] {
  const found = new Map<Id | undefined, T>();
  for (const service of (groups ?? []).flatMap((group) => group.test_categories ?? [])) {
    if (!found.has(service.id) && isWanted(service)) found.set(service.id, service);
  }
  return [...found.values()];
}

/** The discounted services that the home page shows. */
export const getListShop = <T extends Sellable>(groups: Groups<T>): T[] =>
  collect(
    groups,
    (service) =>
      hasVoucher(service.best_purchase_price) ||
      (hasVoucher(service.best_unlock_price) && Boolean(service.unlockable_customers?.length)),
  ).slice(0, FEATURED);

/** The services on which a voucher can be used; those that hold other services are no part of it. */
export const getListAvailableVoucher = <T extends Sellable>(groups: Groups<T>): T[] =>
  collect(groups, (service) => Boolean(service.best_price?.voucher) && !service.included_services?.length);
