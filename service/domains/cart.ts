/*
 * Keeps the carts of an account: adding and removing items, choosing vouchers, and setting items
 * of pay-later carts aside. The same four routes are registered for each version of the cart, and
 * three of those versions work on one stored cart, so a change through one shows in the others. An
 * addition is checked against unpaid orders, reports already owned and lines in the cart before
 * its lines are stored. The remaining routes find carts by id among all that the account has, and
 * replies are built from the stored lines at each request.
 */
import type { Cart, CartAddition, CartVouchers, UpsellProduct } from '../../src/core/cart/records';
import type { Voucher } from '../../src/core/payments/records';
import { PaymentStatus } from '../../src/foundation/constants/commerce';
import type { Id } from '../../src/foundation/id';
import { accountOf, bodyOf, type Call, isSame, notFound, Refusal, routes, tell, withId } from '../http';
import { currencies } from '../money';
import { isTest, partsOf, productOf } from '../samples/products';
import { cartRecord, cartVouchers, type Line, laterRecord, type StoredCart, unlockOf } from '../state/carts';
import { chooseBest, chooseVouchers, lineVouchers } from '../state/lineVouchers';
import { productsOf } from '../state/people';
import { type Worded, words } from '../words';
import type { Account } from '../world';

/** The versions of the cart: the newer ones keep their items by person. */
const versions = [
  { path: '/api/v1/cart', isByPerson: false, of: ({ carts }: Account) => carts.own },
  { path: '/api/v3/cart', isByPerson: true, of: ({ carts }: Account) => carts.own },
  { path: '/api/v6/cart', isByPerson: true, of: ({ carts }: Account) => carts.own },
  { path: '/api/v1/affiliate/cart', isByPerson: false, of: ({ carts }: Account) => carts.advocate },
];

const overlapping = words('This person has this report already.', 'Người này đã có báo cáo này.', '此人已有这份报告。');
/**
 * Said when lines of the cart would be replaced; the text above is for a report that the person
 * owns already.
 */
const replacing = words(
  'It is in the cart for this person, and part of this test. It will be replaced.',
  'Xét nghiệm này đã có trong giỏ hàng cho người này và là một phần của xét nghiệm bạn chọn. Nó sẽ được thay thế.',
  '购物车中已有为此人选择的该项检测，它包含在本检测中，将被替换。',
);

/** What a line would tell once more: reports of the person, and lines of the cart for the same person. */
function overlapOf({ shoppers, people }: Account, cart: StoredCart, line: Line) {
  // An unlock names its person directly, while other lines lead there through their shopper.
  const personId = line.unlockFor ?? shoppers.find(({ id }) => id === line.shopper)?.person;
  const person = people.find(({ id }) => id === personId);
  // Only the same product counts as owned here, not a larger one that contains it.
  const owned = person ? productsOf(person).filter((product) => product === line.product) : [];
  // Parts count only when they are for the same shopper, so one person's test never pushes out
  // another's. A line without a shopper replaces nothing.
  const lines = line.shopper
    ? cart.lines.filter(({ shopper, product }) => shopper === line.shopper && partsOf[line.product]?.includes(product))
    : [];
  // The lines are what would be removed, while the names cover owned reports too. Names without
  // lines therefore mean that the person has the report and nothing in the cart is affected.
  return { lines, names: [...owned, ...lines.map(({ product }) => product)].map((id) => productOf(id)?.name) };
}

/** Of the dearest test one order at a time is open, whoever it is for. */
const DEAREST = 241;

/** An unpaid order that holds the same test for the same person. */
const waitingFor = ({ payments }: Account, { product, shopper }: Line) =>
  payments.find(
    ({ status, items }) =>
      status === PaymentStatus.NEW &&
      items.some(
        ({ test_category, shopping_profile }) =>
          test_category?.id === product && (product === DEAREST || (shopper && shopping_profile?.id === shopper)),
      ),
  );

/**
 * A function, so that each refusal is a fresh error with its own stack.
 */
const unusable = () =>
  new Refusal(
    400,
    words('This voucher can’t be used here.', 'Không thể dùng voucher này ở đây.', '此处无法使用该优惠券。'),
  );

/**
 * Prepares all new lines first, then checks them one by one, and stores them only when the whole
 * list has passed. A refusal for one product thus keeps the others out as well.
 */
async function add(c: Call, cart: StoredCart, isByPerson: boolean): Promise<void> {
  const account = accountOf(c);
  const wanted = await bodyOf<CartAddition>(c);
  const lines = (wanted.product_ids ?? wanted.test_category_ids ?? []).map((id): Line => {
    const product = productOf(id);
    // One unknown id fails the whole addition.
    if (!product) throw notFound();
    // Things that aren't tests get no shopper, even in the versions that sort by person.
    const isForSomebody = isByPerson && isTest(product);
    const shopper = account.shoppers.find((one) => isForSomebody && isSame(one.id, wanted.shopping_profile_id));
    const unlockFor = account.people.find((person) => isSame(person.id, wanted.unlock_customer_id));
    // Line ids build on the cart's: cart 3 with the next number 5 gives 315. An unlock that is
    // asked for outright is taken as it is; otherwise unlockOf decides from the people, the
    // shopper and the product.
    return {
      id: cart.id * 100 + 10 + c.get('world').nextNumber(),
      product: product.id,
      shopper: shopper?.id,
      ...(wanted.is_unlock
        ? { isUnlock: true, unlockFor: unlockFor?.id }
        : unlockOf(account.people, shopper, product.id)),
    };
  });
  const [first] = lines;
  // The voucher is tried on the first new line only, and before that line is in the cart, so an
  // unusable voucher adds nothing.
  if (first && wanted.voucher_id && !chooseVouchers(account, first, [wanted.voucher_id])) throw unusable();
  for (const line of lines) {
    // The refusal carries the id of the waiting payment, so a client can lead the user to that
    // order.
    const waiting = waitingFor(account, line);
    if (waiting) {
      throw new Refusal(
        400,
        words(
          'This test is in an order that waits for payment.',
          'Xét nghiệm này đang nằm trong một đơn hàng chờ thanh toán.',
          '此检测已在待付款的订单中。',
        ),
        { detail: { code: ['8001'], payment_request_id: waiting.id } },
      );
    }
    // Looks at the cart as the previous rounds left it, so a line that was replaced for an earlier
    // product isn't reported again.
    const overlap = overlapOf(account, cart, line);
    if (!overlap.names.length) continue;
    // Without consent the request ends here, with the names for the client to show. If cart lines
    // are affected, their message goes before the one about owned reports.
    if (!wanted.should_override) {
      throw new Refusal(400, overlap.lines.length ? replacing : overlapping, {
        code: 1202,
        detail: { overlapped_service_name: overlap.names },
      });
    }
    // Takes out the parts that the new test contains. An owned report has no line to remove, so
    // with consent it is simply ordered again.
    cart.lines = cart.lines.filter((other) => !overlap.lines.includes(other));
  }
  cart.lines.push(...lines);
  // What an advocate orders is paid with the customer's vouchers
  if (cart !== account.carts.advocate) chooseBest(account, lines);
}

/**
 * The loop below gives it the routes that each version has, and the chain further down adds the
 * rest to the same object.
 */
export const cart = routes();

for (const { path, isByPerson, of } of versions) {
  // Reads the stored cart when it is called, so after a change it tells the new state.
  const reply = (c: Call) => c.json(tell<Cart>(c, cartRecord(accountOf(c), of(accountOf(c)), isByPerson)));
  cart
    .get(`${path}/`, reply)
    .post(`${path}/add-item/`, async (c) => {
      await add(c, of(accountOf(c)), isByPerson);
      return reply(c);
    })
    .post(`${path}/remove-item/`, async (c) => {
      const { cart_item_ids = [] } = await bodyOf<{ cart_item_ids: Id[] }>(c);
      const stored = of(accountOf(c));
      // Builds a new list without the named items; ids that aren't in the cart have no effect.
      stored.lines = stored.lines.filter(({ id }) => !cart_item_ids.some((taken) => isSame(taken, id)));
      return reply(c);
    })
    .delete(`${path}/clear-item/`, async (c) => {
      const { shopping_profile_id } = await bodyOf<{ shopping_profile_id: Id }>(c);
      const stored = of(accountOf(c));
      stored.lines = stored.lines.filter(({ shopper }) => !isSame(shopper, shopping_profile_id));
      // Unlike the others it tells the persons alone
      const { shopping_profiles } = cartRecord(accountOf(c), stored, isByPerson);
      return c.json(tell<Pick<Cart, 'shopping_profiles'>>(c, { shopping_profiles }));
    });
}

/** Every cart that the account could mean by an id. */
const allCarts = ({ carts }: Account): StoredCart[] => [
  carts.own,
  carts.advocate,
  ...carts.payLater,
  ...carts.prepared.map((order) => order.cart),
];

/**
 * Finds pay-later and prepared carts as well as the two running ones, but only those of this
 * account.
 */
const cartIn = (c: Call): StoredCart => withId(allCarts(accountOf(c)), c.req.param('id'));

/**
 * Which fields matter depends on the route: updating reads the ids, adding and removing read the
 * codes.
 */
interface VoucherChange {
  cart_item_id: Id;
  voucher_ids: Id[];
  voucher_codes: string[];
}

const idsOf = (vouchers: Worded<Voucher>[]) => vouchers.map(({ id }) => id as Id);

/**
 * The callback returns the complete set of vouchers that the line should have afterwards, not just
 * what is added or removed.
 */
async function changeVouchers(
  c: Call,
  chosen: (now: ReturnType<typeof lineVouchers>, change: Partial<VoucherChange>) => Id[],
) {
  const account = accountOf(c);
  const change = await bodyOf<VoucherChange>(c);
  // Lines of all carts are searched, but not items that were saved for later, since those are kept
  // apart from the lines.
  const line = withId(
    allCarts(account).flatMap(({ lines }) => lines),
    change.cart_item_id,
  );
  const now = lineVouchers(account, line, Number.MAX_SAFE_INTEGER);
  if (!chooseVouchers(account, line, chosen(now, change))) throw unusable();
  return c.json({});
}

/**
 * Searches by hand, so that the 404 can carry a message of its own about the cart.
 */
function laterCart(c: Call) {
  const found = accountOf(c).carts.payLater.find(({ id }) => isSame(id, c.req.param('id')));
  if (!found)
    throw new Refusal(404, words('This cart isn’t yours.', 'Giỏ hàng này không phải của bạn.', '此购物车不属于您。'));
  return found;
}

/** Moves an item between a pay-later cart and what is saved from it. */
const move = (from: 'lines' | 'saved', to: 'lines' | 'saved') => (c: Call) => {
  const id = c.req.param('id');
  // The path names an item and not its cart, so each pay-later cart is searched until one has it.
  for (const later of accountOf(c).carts.payLater) {
    const line = later[from].find((one) => isSame(one.id, id));
    if (!line) continue;
    // The item leaves one list before it enters the other, so it is never in both. It goes to the
    // end, and undoing doesn't bring back its old position.
    later[from] = later[from].filter((one) => one !== line);
    later[to].push(line);
    return c.json({});
  }
  // Also reached when an item is moved twice, because it is no longer in the list it should come
  // from.
  throw notFound();
};

// The three voucher routes differ only in the set they compute. With vouchers A and B applied,
// removing the code of B keeps A, while adding the code of C gives A, B and C, provided C is
// available. Codes that match nothing are ignored.
cart
  .get('/api/v3/cart/:id/available-promotion-voucher/', (c) =>
    c.json(tell<CartVouchers>(c, cartVouchers(accountOf(c), cartIn(c)))),
  )
  .post('/api/v3/cart/update-voucher/', (c) => changeVouchers(c, (_, { voucher_ids = [] }) => voucher_ids))
  .post('/api/v3/cart/add-promotion-voucher/', (c) =>
    changeVouchers(c, ({ applied, available }, { voucher_codes = [] }) => [
      ...idsOf(applied),
      ...idsOf(available.filter(({ code }) => voucher_codes.includes(String(code)))),
    ]),
  )
  .post('/api/v3/cart/remove-voucher/', (c) =>
    changeVouchers(c, ({ applied }, { voucher_codes = [] }) =>
      idsOf(applied.filter(({ code }) => !voucher_codes.includes(String(code)))),
    ),
  )
  .get('/api/v1/cart/:id/upsell/', (c) => {
    const { sample } = accountOf(c);
    const { lines } = cartIn(c);
    const offered = (sample.upsell ?? []).filter((id) => !lines.some(({ product }) => product === id));
    // The index counts what is left after the cart's own products are gone: if the first
    // suggestion is in the cart already, the second becomes the recommended one.
    const products = offered.flatMap((id, index): Worded<UpsellProduct>[] => {
      const product = productOf(id);
      if (!product) return [];
      const { name, price } = product;
      const price_by_currencies = currencies(price);
      return [{ id, name, price, price_by_currencies, is_recommended: index === 0, is_valid: true, is_hidden: false }];
    });
    return c.json(tell<{ upsell: { products: UpsellProduct[] } }>(c, { upsell: { products } }));
  })
  .post('/api/v2/cart/:id/select-purchase-method/', async (c) => {
    const { purchase_method } = await bodyOf<{ purchase_method: number }>(c);
    cartIn(c).purchaseMethod = purchase_method;
    return c.json({});
  })
  .post('/api/v6/cart/back-all-item/', async (c) => {
    const { payment_request_uuid, should_override } = await bodyOf<{
      payment_request_uuid: string;
      should_override: boolean;
    }>(c);
    const account = accountOf(c);
    const { payments, carts } = account;
    // The given uuid is put in capitals before comparing, so a client may send it in small
    // letters.
    const payment = payments.find(({ uuid }) => uuid === payment_request_uuid?.toUpperCase());
    if (!payment) throw notFound();
    // Filling the cart from a payment replaces its lines, so a cart with items needs the user's
    // consent first.
    if (carts.own.lines.length && !should_override) {
      throw new Refusal(
        400,
        words('Your cart is not empty.', 'Giỏ hàng của bạn đang có sản phẩm.', '您的购物车不是空的。'),
        { code: 1204 },
      );
    }
    // Turns the items of the payment back into cart lines and drops those whose product isn't
    // known. Each line gets a new id, and a missing shopper or unlocked person ends up undefined
    // rather than NaN.
    carts.own.lines = payment.items.flatMap((item, index): Line[] => {
      const product = productOf((item.test_category ?? item.product)?.id);
      if (!product) return [];
      return [
        {
          id: carts.own.id * 100 + 10 + c.get('world').nextNumber() + index,
          product: product.id,
          shopper: Number(item.shopping_profile?.id) || undefined,
          isUnlock: item.is_unlock,
          unlockFor: Number(item.unlock_customer?.id) || undefined,
        },
      ];
    });
    // The rebuilt lines carry no vouchers from the payment, so these are chosen anew.
    chooseBest(account, carts.own.lines);
    return c.json({});
  })
  .get('/api/v1/cart/list-cart-pay-later/', (c) => {
    const account = accountOf(c);
    return c.json(
      tell<Cart[]>(
        c,
        account.carts.payLater.map((later) => laterRecord(account, later, later.lines)),
      ),
    );
  })
  .get('/api/v1/cart/list-cart-pay-later-save-for-later/', (c) => {
    // Starts from the same carts as the list above, so one with nothing saved still appears.
    const account = accountOf(c);
    return c.json(
      tell<Cart[]>(
        c,
        account.carts.payLater.map((later) => laterRecord(account, later, later.saved)),
      ),
    );
  })
  .get('/api/v1/cart/:id/find-correct-cart-pay-later/', (c) => {
    // Only the check matters: a cart that isn't the user's ends in a 404, any other gets an empty
    // reply.
    laterCart(c);
    return c.json({});
  })
  .get('/api/v1/cart/:id/', (c) => {
    // The pattern of this route would also take list-cart-pay-later for an id, so the routes with
    // fixed names have to stay registered before it.
    const later = laterCart(c);
    return c.json(tell<Cart>(c, laterRecord(accountOf(c), later, later.lines)));
  })
  .post('/api/v1/cart-item/:id/save-for-later/', move('lines', 'saved'))
  .post('/api/v1/cart-item/:id/undo-save-for-later/', move('saved', 'lines'));
