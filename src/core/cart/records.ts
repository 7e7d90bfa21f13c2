import type { Id } from '../request/types';

export interface CartItem {
  id: Id;
}

/** A cart; which of the groups of items it holds depends on the cart generation in use. */
export interface Cart {
  id: Id | null;
  items?: CartItem[];
  shopping_profiles?: { id?: Id; items?: CartItem[] }[];
  no_shopping_profile_items?: CartItem[];
}

export interface CartVouchers {
  items?: { id: Id }[];
}

/** An order that an advocate prepared for this user. */
export interface PendingOrder {
  id: Id;
  cart?: Cart;
}

/** The newest bank transfer that waits for the money; without an id there is none. */
export interface PendingTransaction {
  id?: Id;
}
