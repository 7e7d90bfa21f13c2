/*
 * Serves the catalogue, prices and vouchers of several versions of the shop, and the persons for
 * whom the user buys. The versions share the same products and differ in who the price is for: the
 * classic shop prices by account, the third version by the shopper named in the query, and the
 * fifth sends each shopper's record along with the product. Vouchers come from vouchersFor in all
 * of them, so what is listed and what can be applied agree. The routes for shoppers are added at
 * the end, once for each of two paths.
 */
import type { Voucher } from '../../src/core/payments/records';
import type { Relationship } from '../../src/core/profiles/records';
import type { Page } from '../../src/core/request/types';
import type {
  Banner,
  BuyingProfile,
  ShopCategories,
  ShopCategory,
  ShoppingProfile,
  ShoppingProfileChange,
  ShopService,
  UnlockOption,
} from '../../src/core/shop/records';
import { buyType, PaymentStatus } from '../../src/foundation/constants/commerce';
import { searchServiceWithName } from '../../src/foundation/formats/words';
import type { Id } from '../../src/foundation/id';
import {
  accountOf,
  bodyOf,
  type Call,
  isAdvocateMode,
  isSame,
  notFound,
  page,
  Refusal,
  routes,
  tell,
  withId,
  worldOf,
} from '../http';
import { currencies } from '../money';
import { banners } from '../samples/banners';
import { type Product, productOf, products } from '../samples/products';
import { relationships } from '../samples/relationships';
import { type Shopper, shopperRecord } from '../state/carts';
import { categoryRecords, productRecord, saleRecord, unlockable } from '../state/catalogue';
import { usableVouchers } from '../state/lineVouchers';
import { offerOf } from '../state/offers';
import { buyerRecord, productRecordFor } from '../state/shoppers';
import { words } from '../words';

/**
 * Reads the product from the path and throws when there is none, so callers can use the result
 * without a check.
 */
function productIn(c: Call): Product {
  const product = productOf(c.req.param('id'));
  if (!product) throw notFound();
  return product;
}

/**
 * Gives undefined when no shopper matches, for example when the query names none. The records are
 * then built without a shopper, so this is no error.
 */
const shopperWith = (c: Call, wanted: unknown): Shopper | undefined =>
  accountOf(c).shoppers.find(({ id }) => isSame(id, wanted));
const chosen = (c: Call) => shopperWith(c, c.req.query('shopping_profile_id'));

/** Vouchers for one product: its standing offer and the user's own. */
const vouchersFor = (c: Call, product: Product, isUnlock = false) => [
  ...(isUnlock ? [] : [offerOf(product)].filter((offer) => offer !== null)),
  ...usableVouchers(accountOf(c), product, isUnlock),
];

export const shop = routes()
  .get('/api/v1/mobile-banner/', (c) => {
    // Advocates and supporters have a shop of their own
    const isInMode = Boolean(c.req.header('g-x')?.includes('_mode'));
    return c.json(tell<Banner[]>(c, banners(products, isInMode ? 'advocate_shop' : 'home_page')));
  })
  // The classic shop
  .get('/api/v2/shop-category/', (c) => {
    // Prices come from the account, since productRecord gets it along with each product.
    const account = accountOf(c);
    const { profile } = account;
    const categories = categoryRecords((product) => productRecord(product, account));
    // Supporters ask for the shop of the organisation that they look after
    if (!isAdvocateMode(c) && !c.req.query('org_id')) {
      // The first category is also the highlighted one. With no categories, slice gives an empty
      // list.
      return c.json(tell<ShopCategories>(c, { results: categories, highlight_results: categories.slice(0, 1) }));
    }
    // Only the staff of a partner bank have products of their own, before all others
    const results = categories.map((category) => ({ ...category, image: '' }));
    // Takes the second category and renames it after the organisation. slice keeps this a list,
    // empty if there are fewer than two categories, and map copies the record, so results keeps
    // its own names.
    const own = results.slice(1, 2).map((category) => ({ ...category, name: profile.affiliator?.organization?.name }));
    return c.json(tell<ShopCategories>(c, { results, highlight_results: profile.associated_organization ? own : [] }));
  })
  .get('/api/v2/test-category/:id/', (c) => c.json(tell<ShopService>(c, productRecord(productIn(c), accountOf(c)))))
  .get('/api/v2/products/:id/', (c) => {
    const product = productIn(c);
    const { description, introduction } = product.texts;
    // No account is passed, so this record isn't made for a particular user. The introduction
    // stands in only when there is no description.
    return c.json(tell<ShopService>(c, { ...productRecord(product), description: description ?? introduction }));
  })
  .get('/api/v1/test-category/:id/unlock/', (c) => {
    const product = productIn(c);
    const account = accountOf(c);
    // One price holds for all customers of the product. Each option repeats it, together with the
    // full list of customers.
    const { best_unlock_price } = productRecord(product, account);
    const customers = unlockable(product, account.people);
    const options = customers.map((customer) => ({ customer, best_unlock_price, unlockable_customers: customers }));
    return c.json(tell<Page<UnlockOption>>(c, page(c, options)));
  })
  .post('/api/v1/voucher/search-voucher-by-service/', async (c) => {
    const wanted = await bodyOf<{ test_category_id: Id; is_unlock_without_customer: boolean }>(c);
    const product = productOf(wanted.test_category_id);
    if (!product) throw notFound();
    // For an unlock the standing offer is left out, and only the user's own vouchers remain.
    return c.json(tell<Voucher[]>(c, vouchersFor(c, product, wanted.is_unlock_without_customer)));
  })
  // The shop of one person
  .get('/api/v3/shop-category/', (c) => {
    const categories = categoryRecords((product) => productRecordFor(product, accountOf(c), chosen(c)));
    return c.json(tell<ShopCategories>(c, { results: categories, highlight_results: [] }));
  })
  .get('/api/v3/test-category/:id/', (c) =>
    c.json(tell<ShopService>(c, productRecordFor(productIn(c), accountOf(c), chosen(c)))),
  )
  .get('/api/v3/test-category/:id/purchasable-shopping-profile/', (c) => {
    const account = accountOf(c);
    // Records are built for all shoppers first, because buy_type is known only from the record.
    // Those with another type than NOT_BUY are then left out.
    const buyers = account.shoppers.map((shopper) => buyerRecord(productIn(c), account, shopper));
    return c.json(
      tell<BuyingProfile[]>(
        c,
        buyers.filter(({ buy_type }) => buy_type === buyType.NOT_BUY),
      ),
    );
  })
  .get('/api/v3/test-category/:id/available-voucher/', (c) => {
    const { best_price } = productRecordFor(productIn(c), accountOf(c), chosen(c));
    // Without a best price the price counts as 0, and so does the saving of every voucher.
    const price = best_price?.original_price ?? 0;
    const vouchers = vouchersFor(c, productIn(c), best_price?.is_unlock).map((voucher) => {
      // A voucher can't save more than the price: one of 500,000 on a price of 300,000 saves
      // 300,000.
      const saving = Math.min(voucher.value ?? 0, price);
      return { ...voucher, voucher_amount: saving, voucher_amount_by_currencies: currencies(saving) };
    });
    return c.json(tell<Voucher[]>(c, vouchers));
  })
  .post('/api/v3/test-category/:id/apply-voucher/', async (c) => {
    const { shopping_profile_id, voucher_id } = await bodyOf<{ shopping_profile_id: Id; voucher_id: Id }>(c);
    const product = productIn(c);
    const { best_price } = productRecordFor(product, accountOf(c), shopperWith(c, shopping_profile_id));
    // Looked up among the vouchers on offer for this product, not among all vouchers, so that only
    // one that the list above would show can be applied.
    const voucher = withId(vouchersFor(c, product, best_price?.is_unlock), voucher_id);
    // Never below zero: 300,000 less a voucher of 500,000 is 0, not -200,000.
    const price = Math.max((best_price?.original_price ?? 0) - (voucher.value ?? 0), 0);
    return c.json({ price, price_by_currencies: currencies(price) });
  })
  .get('/api/v1/test-category/:id/pending-payment-request/', (c) => {
    const { id: wanted } = productIn(c);
    const shopper = c.req.query('shopping_profile_id');
    // Product and shopper must match within the same item. A payment that has the product for one
    // person and something else for this one doesn't count. If there is none, the reply is an
    // empty object.
    const pending = accountOf(c).payments.find(
      ({ status, items }) =>
        status === PaymentStatus.NEW &&
        items.some(({ test_category, shopping_profile }) => {
          return isSame(test_category?.id, wanted) && isSame(shopping_profile?.id, shopper);
        }),
    );
    return c.json(pending ? { id: pending.id } : {});
  })
  // The current shop
  .get('/api/v5/shop-categories/', (c) => {
    // The products are taken out of the categories here, as the client fetches them through the
    // sale items.
    const categories = categoryRecords((product) => saleRecord(product)).map(
      ({ test_categories: _, ...category }) => category,
    );
    return c.json(tell<Page<ShopCategory>>(c, page(c, categories)));
  })
  .get('/api/v5/sale-items', (c) => {
    const wanted = c.req.query('shop_category_id');
    // Without a category in the query all products stay in.
    const records = products
      .filter(({ category }) => !wanted || isSame(category, wanted))
      .map((product) => saleRecord(product, accountOf(c)));
    const items = tell<ShopService[]>(c, records);
    // The search runs on the records that tell returned and comes before page, so that the pages
    // are cut from the matches alone.
    return c.json(page(c, searchServiceWithName(items, c.req.query('filter[search]') ?? '')));
  })
  .get('/api/v5/test-categories/:id/', (c) => {
    const account = accountOf(c);
    const product = productIn(c);
    return c.json(
      tell<ShopService>(c, {
        ...saleRecord(product, account),
        shopping_profiles: account.shoppers.map((shopper) => buyerRecord(product, account, shopper)),
      }),
    );
  })
  .get('/api/v5/test-categories/:id/available-vouchers/', (c) =>
    c.json(tell<Voucher[]>(c, vouchersFor(c, productIn(c)))),
  )
  .get('/api/v2/relationships/for-shopping-profiles/', (c) => c.json(tell<Relationship[]>(c, relationships)));

/** Both versions of the persons for whom the user shops; the older one knows names alone. */
for (const path of ['/api/v1/shopping-profile/', '/api/v2/shopping-profiles/']) {
  // A missing name and one of blanks alone are both refused. A valid one is returned as it was
  // typed, blanks around it included.
  const nameOf = ({ name = '' }: Partial<ShoppingProfileChange>) => {
    if (name.trim()) return name;
    throw new Refusal(400, words('Please enter a name.', 'Vui lòng nhập tên.', '请输入姓名。'));
  };
  // The user's own entry among the shoppers is treated as not found, so it can be neither changed
  // nor deleted here.
  const shopperIn = (c: Call) => {
    const shopper = shopperWith(c, c.req.param('id'));
    if (!shopper || shopper.isUser) throw notFound();
    return shopper;
  };
  shop
    .get(path, (c) => c.json(tell<Page<ShoppingProfile>>(c, page(c, accountOf(c).shoppers.map(shopperRecord), 50))))
    .post(path, async (c) => {
      const wanted = await bodyOf<ShoppingProfileChange>(c);
      const { shoppers, profile } = accountOf(c);
      // Joins the user's id and a running number: profile 7 and number 12 give 70,012. This keeps
      // ids of different users apart as long as the number stays below 10,000.
      const id = profile.id * 10_000 + worldOf(c).nextNumber();
      const shopper = { id, name: nameOf(wanted), relationship: wanted.relationship };
      shoppers.push(shopper);
      return c.json(tell<ShoppingProfile>(c, shopperRecord(shopper)), 201);
    })
    .put(`${path}:id/`, async (c) => {
      const wanted = await bodyOf<ShoppingProfileChange>(c);
      // Changes the shopper in place. The name is checked before Object.assign writes anything, so
      // a refused name leaves the shopper as it was. The relationship is written only if it was
      // sent; null counts as sent.
      const shopper = Object.assign(shopperIn(c), {
        name: nameOf(wanted),
        ...(wanted.relationship !== undefined && { relationship: wanted.relationship }),
      });
      return c.json(tell<ShoppingProfile>(c, shopperRecord(shopper)));
    })
    .delete(`${path}:id/`, (c) => {
      const account = accountOf(c);
      // Found before anything is removed, so an unknown id changes neither the list nor the cart.
      const gone = shopperIn(c);
      account.shoppers = account.shoppers.filter((shopper) => shopper !== gone);
      // The lines in the cart refer to the shopper by id, so they have to go too, or they would
      // point to a person who no longer exists.
      account.carts.own.lines = account.carts.own.lines.filter(({ shopper }) => shopper !== gone.id);
      return c.json({});
    });
}
