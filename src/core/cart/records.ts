import type { Id } from '../../foundation/id';
import type { CurrencyPrices } from '../../foundation/prices';
import type { Voucher } from '../payments/records';
import type { Price, ShopService } from '../shop/records';

/** One unit of one test or product for one person. Plain amounts are VND. */
export interface CartItem {
  id: Id;
  test_category?: ShopService;
  /** In place of a test: a consultation or a partner's product. */
  product?: ShopService & { limit_report?: number };
  /** Unlocks further results of a person who has been tested already. */
  is_unlock?: boolean;
  /** Upgrades a package; counts before is_unlock. */
  is_upgrade?: boolean;
  unlock_customer?: { id?: Id; name?: string } | null;
  shopping_profile?: { id?: Id; name?: string } | null;
  /** What it costs after vouchers; may be negative. */
  amount?: number;
  amount_by_currencies?: CurrencyPrices;
  new_purchase_amount?: number;
  new_purchase_amount_by_currencies?: CurrencyPrices;
  /** The full price, on which vouchers count. */
  original_amount?: number;
  original_amount_by_currencies?: CurrencyPrices;
  vouchers?: Voucher[];
  available_vouchers?: Voucher[];
  voucher_extra_data?: { voucher_amount?: number } | null;
}

/** The items for one person; without an id those for nobody. */
export interface CartGroup {
  id?: Id;
  name?: string;
  items?: CartItem[];
}

/** A cart; which of the groups of items it holds depends on the cart generation in use. */
export interface Cart {
  id: Id | null;
  items?: CartItem[];
  shopping_profiles?: CartGroup[];
  no_shopping_profile_items?: CartItem[];
  /** 1 pay everything now, 2 pay a deposit; empty while none is chosen. */
  purchase_method?: number | null;
  /** Of a pay-later cart, "DD/MM/YYYY": the last day of its prices. */
  expired_date?: string;
  /** 1, 2 or 4 */
  pay_later_status?: number;
}

/** One entry an item of the cart, by the item's id. */
export interface CartVouchers {
  items?: { id: Id; vouchers?: Voucher[] }[];
}

/** What is added to a cart: tests, or the products alone. */
export interface CartAddition {
  test_category_ids?: Id[];
  product_ids?: Id[];
  voucher_id?: Id | null;
  is_unlock?: boolean;
  unlock_customer_id?: Id;
  shopping_profile_id?: Id | null;
  /** Takes the place of items that conflict. */
  should_override?: boolean;
}

/** A consultation offered before checkout. */
export interface UpsellProduct extends Price {
  id?: Id;
  name?: string;
  is_recommended?: boolean;
  is_valid?: boolean;
  is_hidden?: boolean;
}

/** An order that an advocate prepared for this user. */
export interface PendingOrder {
  id: Id;
  advocate?: { name?: string };
  cart?: Cart;
}
