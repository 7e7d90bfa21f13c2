import type { Cart, CartItem } from '../../core/cart/records';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';

const keysOf = (items: CartItem[] | undefined, person?: Id): string[] =>
  arrayFormat(items).map(({ test_category, product, is_unlock, shopping_profile, unlock_customer }) =>
    [test_category?.id, product?.id, Boolean(is_unlock), person ?? shopping_profile?.id, unlock_customer?.id].join(),
  );

/** What a cart buys and for whom, in whichever order the lines come: another order has another key. */
export function orderKey(cart: Cart | undefined): string {
  const byPerson = [
    ...arrayFormat(cart?.shopping_profiles).flatMap(({ id, items }) => keysOf(items, id)),
    ...keysOf(cart?.no_shopping_profile_items),
  ];
  return (byPerson.length ? byPerson : keysOf(cart?.items)).sort().join(' ');
}
