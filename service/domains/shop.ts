import type { Page } from '../../src/core/request/types';
import type { Banner, ShopCategories, ShoppingProfile } from '../../src/core/shop/records';
import { accountOf, page, routes, tell } from '../http';
import { banners } from '../samples/banners';
import { products } from '../samples/products';
import { shopperRecord } from '../state/carts';
import { categoryRecords, productRecord, productRecordFor } from '../state/catalogue';

export const shop = routes()
  .get('/api/v2/shop-category/', (c) => {
    const { people } = accountOf(c);
    const categories = categoryRecords((product) => productRecord(product, people));
    return c.json(tell<ShopCategories>(c, { results: categories, highlight_results: categories.slice(0, 1) }));
  })
  .get('/api/v3/shop-category/', (c) => {
    const { people, shoppers } = accountOf(c);
    const shopper = shoppers.find(({ id }) => String(id) === c.req.query('shopping_profile_id'));
    const person = people.find(({ id }) => id === shopper?.person);
    const categories = categoryRecords((product) => productRecordFor(product, person));
    return c.json(tell<ShopCategories>(c, { results: categories, highlight_results: categories.slice(0, 1) }));
  })
  .get('/api/v1/shopping-profile/', (c) =>
    c.json(tell<Page<ShoppingProfile>>(c, page(c, accountOf(c).shoppers.map(shopperRecord)))),
  )
  .get('/api/v1/mobile-banner/', (c) => c.json(tell<Banner[]>(c, banners(products))));
