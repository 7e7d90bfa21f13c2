import { arrayFormat } from '../../foundation/formats/lists';
import { arrangeServiceInCart } from '../money/cartArithmetic';
import type { PaymentRequest } from './records';

export interface OrderLine {
  name: string;
  picture?: string;
  count: number;
  /** Further results of a person who has been tested already. */
  isUnlock: boolean;
}

/** What a payment request pays for: each test once with its number, then single unlocks, then partners' products. */
export function orderLines({ items, order }: PaymentRequest): OrderLine[] {
  const tests = [false, true]
    .flatMap((unlock) => arrangeServiceInCart(arrayFormat(items), unlock))
    .map((group) => {
      const [first] = group;
      const service = first?.test_category ?? first?.product;
      return {
        name: service?.display_name || service?.name || '',
        picture: service?.images?.[0]?.origin || service?.preview_images?.[0]?.origin,
        count: group.length,
        isUnlock: Boolean(first?.is_unlock),
      };
    });
  const products = arrayFormat(order?.buy_product).map(({ product }) => ({
    name: product?.name ?? '',
    picture: product?.preview_images?.[0]?.origin,
    count: 1,
    isUnlock: false,
  }));
  return [...tests, ...products];
}
