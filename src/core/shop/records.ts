import type { Id } from '../request/types';

export interface ShopCategory {
  id: Id;
  name?: string;
  services?: ShopService[];
}

export interface ShopService {
  id: Id;
  name?: string;
}

export interface ShopCategories {
  results?: ShopCategory[];
  highlight_results?: ShopService[];
}

export interface Banner {
  id: Id;
  order_number?: number;
  /** The route that a press opens, with its parameters. */
  router?: string;
  params?: Record<string, unknown>;
}

/** A person for whom the user shops. */
export interface ShoppingProfile {
  id: Id;
  name?: string;
}
