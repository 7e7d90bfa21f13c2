import type { Id } from '../../foundation/id';
import type { CurrencyPrices } from '../../foundation/prices';
import type { Voucher } from '../payments/records';
import type { Relationship } from '../profiles/records';
import type { TestReport } from '../reports/records';

/** A picture of the service in several sizes, each an address. */
export interface Picture {
  thumbnail?: string;
  medium?: string;
  origin?: string;
}

/** Plain prices are VND; the maps hold the same price in every currency. */
export interface Price {
  price?: number;
  price_by_currencies?: CurrencyPrices;
}

/** The best price that this user gets, and the voucher behind it. */
export interface BestPrice extends Price {
  /** Before the voucher. */
  original_price?: number;
  original_price_by_currencies?: CurrencyPrices;
  voucher?: Voucher | null;
  voucher_type?: number;
  voucher_value?: number;
  voucher_amount_by_currencies?: CurrencyPrices;
  voucher_corporation_id?: Id | null;
}

/** The same for one person for whom the user shops. */
export interface ProfilePrice extends BestPrice {
  /** A new purchase without any discount. */
  original_new_purchase_price?: number;
  original_new_purchase_price_by_currencies?: CurrencyPrices;
  /** The person has been tested before and pays for further results only. */
  is_unlock?: boolean;
  is_upgrade?: boolean;
  is_use_limited_sale?: boolean;
}

/**
 * A test that can be bought, or a partner's product. Which of the prices it has depends on where it was read:
 * the classic shop, the shop of one person, or the current shop.
 */
export interface ShopService extends Price {
  id: Id;
  name?: string;
  /** Shown in place of the name when it isn't empty. */
  display_name?: string | null;
  voz_display_name?: string | null;
  hint_text?: string | null;
  images?: Picture[];
  preview_images?: Picture[];
  detail_images?: Picture[];
  /** HTML, as are the next two. */
  short_description?: string;
  introduction?: string;
  description?: string;
  tag_lines?: { name?: string }[];
  /** Set for a partner's product. */
  partner?: unknown;
  /** "Product" marks a partner's product too. */
  type?: string;
  /** The code "health" marks a health test. */
  product_categories?: { code?: string }[];
  sample_report?: TestReport | null;
  for_sale?: boolean;

  // Classic shop
  lowest_price_by_currencies?: CurrencyPrices;
  promotion_price?: number;
  promotion_price_by_currencies?: CurrencyPrices;
  is_promotion_valid?: boolean;
  unlock_price?: number;
  best_purchase_price?: BestPrice;
  best_unlock_price?: BestPrice;
  /** A price of 0 or none is no sale. */
  limited_sale?: { purchase?: Price; unlock?: Price };
  unlockable_customers?: { id?: Id; name?: string }[];
  advocate_price?: Price & { best_price?: number; best_price_by_currencies?: CurrencyPrices };

  // Shop of one person
  best_price?: ProfilePrice;
  /** Whether and why not this person can buy it: a code of buyType. */
  buy_type?: number;
  can_buy?: boolean;
  included_services?: { name?: string }[];
  selected_affiliate_order_id?: Id | null;

  // Current shop
  shopping_profiles?: BuyingProfile[];
  best_price_buy_new?: number;
  best_price_buy_new_by_currencies?: CurrencyPrices;
  original_price_buy_new?: number;
  original_price_buy_new_by_currencies?: CurrencyPrices;
  best_price_unlock?: number;
  best_price_unlock_by_currencies?: CurrencyPrices;
  original_price_unlock?: number;
  original_price_unlock_by_currencies?: CurrencyPrices;
}

export interface ShopCategory {
  id: Id;
  name?: string;
  image?: string;
  icon?: string;
  /** 3 marks the category that the home page opens. */
  type?: number;
  is_starred?: boolean;
  number_of_starred_services_to_show?: number;
  /** Absent in the current shop, which loads them by category. */
  test_categories?: ShopService[];
}

export interface ShopCategories {
  results?: ShopCategory[];
  highlight_results?: ShopCategory[];
}

export interface Banner {
  id: Id;
  name?: string;
  order_number?: number;
  /** "home_page" among them: shown there. */
  display_positions?: string[];
  images?: Picture[];
  images_vi?: Picture[];
  images_en?: Picture[];
  'images_zh-CN'?: Picture[];
  // What a press opens: the first that is set
  test_category?: ShopService | null;
  page_link?: string | null;
  product?: ShopService | null;
  /** A route of the client, with its parameters. */
  router?: string | null;
  params?: Record<string, unknown> | null;
}

/** A person for whom the user shops. */
export interface ShoppingProfile {
  id: Id;
  name?: string;
  relationship?: Relationship;
  can_update_name?: boolean;
  can_delete?: boolean;
}

/** Such a person as a product lists them. */
export interface BuyingProfile extends ShoppingProfile {
  buy_type?: number;
  best_price?: ProfilePrice;
  /** Names of the person's services that include this one already. */
  included_services?: string[];
}

export interface ShoppingProfileChange {
  name: string;
  /** Only the current shop knows it. */
  relationship?: Id;
}

/** A tested person for whom a test's results can be unlocked. */
export interface UnlockOption {
  customer?: { id?: Id; name?: string };
  best_unlock_price?: BestPrice;
  unlockable_customers?: { id?: Id; name?: string }[];
}

/** An item as a shop sells it, or why there is none. */
export interface LoadedItem {
  item?: ShopService;
  error?: unknown;
}
