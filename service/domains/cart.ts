import type { Cart, CartAddition, CartVouchers } from '../../src/core/cart/records';
import type { Id } from '../../src/core/request/types';
import { accountOf, bodyOf, type Call, notFound, Refusal, routes, tell } from '../http';
import { productOf } from '../samples/products';
import { cartRecord, cartVouchers, type Line, laterRecord, type StoredCart } from '../state/carts';
import { words } from '../words';
import type { Account } from '../world';

/** The versions of the cart: the newer ones keep their items by person. */
const versions = [
  { path: '/api/v1/cart', isByPerson: false, of: ({ carts }: Account) => carts.own },
  { path: '/api/v3/cart', isByPerson: true, of: ({ carts }: Account) => carts.own },
  { path: '/api/v6/cart', isByPerson: true, of: ({ carts }: Account) => carts.own },
  { path: '/api/v1/affiliate/cart', isByPerson: false, of: ({ carts }: Account) => carts.advocate },
];

const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/** A person doesn't buy twice what the report already tells. */
function refuseOverlap({ shoppers, people }: Account, line: Line): void {
  const { person: personId } = shoppers.find(({ id }) => id === line.shopper) ?? {};
  const hasIt = people.find(({ id }) => id === personId)?.tests.some(({ product }) => product === line.product);
  const name = productOf(line.product)?.name;
  if (!hasIt || !name) return;
  throw new Refusal(
    400,
    words('This person has this report already.', 'Người này đã có báo cáo này.', '此人已有这份报告。'),
    { code: 1202, detail: { overlapped_service_name: [name] } },
  );
}

async function add(c: Call, cart: StoredCart): Promise<void> {
  const account = accountOf(c);
  const wanted = await bodyOf<CartAddition>(c);
  const lines = (wanted.product_ids ?? wanted.test_category_ids ?? []).map((id): Line => {
    const product = productOf(id);
    if (!product) throw notFound();
    const shopper = account.shoppers.find((one) => isSame(one.id, wanted.shopping_profile_id));
    const unlockFor = account.people.find((person) => isSame(person.id, wanted.unlock_customer_id));
    return {
      id: cart.id * 100 + 10 + c.get('world').nextNumber(),
      product: product.id,
      shopper: shopper?.id,
      isUnlock: wanted.is_unlock,
      unlockFor: unlockFor?.id,
    };
  });
  if (!wanted.should_override) for (const line of lines) refuseOverlap(account, line);
  cart.lines.push(...lines);
}

export const cart = routes();

for (const { path, isByPerson, of } of versions) {
  const reply = (c: Call) => c.json(tell<Cart>(c, cartRecord(accountOf(c), of(accountOf(c)), isByPerson)));
  cart
    .get(`${path}/`, reply)
    .post(`${path}/add-item/`, async (c) => {
      await add(c, of(accountOf(c)));
      return reply(c);
    })
    .post(`${path}/remove-item/`, async (c) => {
      const { cart_item_ids = [] } = await bodyOf<{ cart_item_ids: Id[] }>(c);
      const stored = of(accountOf(c));
      stored.lines = stored.lines.filter(({ id }) => !cart_item_ids.some((taken) => isSame(taken, id)));
      return reply(c);
    })
    .delete(`${path}/clear-item/`, async (c) => {
      const { shopping_profile_id } = await bodyOf<{ shopping_profile_id: Id }>(c);
      const stored = of(accountOf(c));
      stored.lines = stored.lines.filter(({ shopper }) => !isSame(shopper, shopping_profile_id));
      return reply(c);
    });
}

/** Every cart that the account could mean by an id. */
const allCarts = ({ carts }: Account): StoredCart[] => [
  carts.own,
  carts.advocate,
  ...carts.payLater,
  ...carts.prepared.map((order) => order.cart),
];

function laterCart(c: Call) {
  const found = accountOf(c).carts.payLater.find(({ id }) => isSame(id, c.req.param('id')));
  if (!found)
    throw new Refusal(404, words('This cart isn’t yours.', 'Giỏ hàng này không phải của bạn.', '此购物车不属于您。'));
  return found;
}

/** Moves an item between a pay-later cart and what is saved from it. */
const move = (from: 'lines' | 'saved', to: 'lines' | 'saved') => (c: Call) => {
  const id = c.req.param('id');
  for (const later of accountOf(c).carts.payLater) {
    const line = later[from].find((one) => isSame(one.id, id));
    if (!line) continue;
    later[from] = later[from].filter((one) => one !== line);
    later[to].push(line);
    return c.json({});
  }
  throw notFound();
};

cart
  .get('/api/v3/cart/:id/available-promotion-voucher/', (c) => {
    const found = allCarts(accountOf(c)).find(({ id }) => isSame(id, c.req.param('id')));
    if (!found) throw notFound();
    return c.json(tell<CartVouchers>(c, cartVouchers(accountOf(c), found)));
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
    const account = accountOf(c);
    return c.json(
      tell<Cart[]>(
        c,
        account.carts.payLater.map((later) => laterRecord(account, later, later.saved)),
      ),
    );
  })
  .get('/api/v1/cart/:id/find-correct-cart-pay-later/', (c) => {
    laterCart(c);
    return c.json({});
  })
  .get('/api/v1/cart/:id/', (c) => {
    const later = laterCart(c);
    return c.json(tell<Cart>(c, laterRecord(accountOf(c), later, later.lines)));
  })
  .post('/api/v1/cart-item/:id/save-for-later/', move('lines', 'saved'))
  .post('/api/v1/cart-item/:id/undo-save-for-later/', move('saved', 'lines'));
