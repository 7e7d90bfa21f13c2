import type { LeadShoppingProfile, OrderableService } from '../../../core/advocate/records';
import type { CartItem } from '../../../core/cart/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { readNumber } from '../../../foundation/formats/missing';

export type Lines = NonNullable<LeadShoppingProfile['items']>;

export interface ServicePress {
  service: OrderableService;
  /** Further results of somebody who has been tested already. */
  isUnlock: boolean;
  isChosen?: boolean;
}

const lineOf = (service: OrderableService, is_unlock: boolean): CartItem => ({
  id: service.id,
  test_category: service,
  is_unlock,
  amount: readNumber(is_unlock ? service.unlock_price : service.new_purchase_price),
});

const isOf = (line: CartItem, { id }: OrderableService) => line.test_category?.id === id;

export const isChosen = (lines: Lines, service: OrderableService, isUnlock: boolean): boolean =>
  lines.some((line) => isOf(line, service) && Boolean(line.is_unlock) === isUnlock);

/** The lines that tell what the service tells, too. */
export function overlapping(lines: Lines, { service, isUnlock, isChosen: isOff }: ServicePress): Lines {
  if (!isUnlock || isOff) return [];
  const names = arrayFormat(service.overlapped_test_category_names).map((name) => String(name).toLowerCase());
  return lines.filter(({ test_category }) => names.includes((test_category?.name ?? '').toLowerCase()));
}

/**
 * What is chosen after a press. There is one new test at most, and another one begins the choice anew; unlocks add up.
 * A service takes the place of what it includes: of a new test as a new test itself.
 */
export function chooseLine(lines: Lines, press: ServicePress): Lines {
  const { service, isUnlock, isChosen: isOff } = press;
  if (!isUnlock) return [lineOf(service, false)];
  const included = overlapping(lines, press);
  if (included.some(({ is_unlock }) => !is_unlock)) return [lineOf(service, false)];
  const others = lines.filter((line) => !isOf(line, service) && !included.includes(line));
  return isOff ? others : [...others, lineOf(service, true)];
}

const FEW = 3;

/** The services that stand first, and all others. */
export function split(services: readonly OrderableService[]) {
  const hasPopular = services.some(({ is_highlighted }) => is_highlighted);
  const isPopular = (service: OrderableService, index: number) =>
    hasPopular ? Boolean(service.is_highlighted) : index < FEW;
  return {
    popular: services.filter(isPopular),
    others: services.filter((service, index) => !isPopular(service, index)),
  };
}
