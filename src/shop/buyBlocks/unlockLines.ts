import type { CartItem } from '../../core/cart/records';
import type { Id } from '../../foundation/id';

/** Whether an item is in the cart already to be unlocked for a tested person. */
export const isUnlockedInCart = (lines: readonly CartItem[], itemId: Id, personId: Id | undefined): boolean =>
  lines.some(
    ({ is_unlock, test_category, unlock_customer }) =>
      is_unlock && test_category?.id === itemId && unlock_customer?.id === personId,
  );
