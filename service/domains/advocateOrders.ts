import type { AdvocateOrder } from '../../src/core/advocate/records';
import type { PaymentRequest } from '../../src/core/payments/records';
import type { PageOrList } from '../../src/core/request/paging';
import type { Id, Page } from '../../src/core/request/types';
import { PaymentType } from '../../src/foundation/constants/commerce';
import { accountOf, bodyOf, notFound, page, pageOrList, Refusal, routes, tell } from '../http';
import { orderRecord } from '../state/advocateOrders';
import { orderFromCart } from '../state/cartOrders';
import { addPayment, paymentRecord } from '../state/payments';
import { ADMIN, ownAdvocate } from './advocate';

/** What advocates have ordered for their leads. */
export const advocateOrders = routes()
  .get(`${ADMIN}/:id/personal-orders/`, (c) => {
    const { orders, leads } = ownAdvocate(c);
    const records = orders.map((order) => orderRecord(order, leads));
    return c.json(tell<PageOrList<AdvocateOrder>>(c, pageOrList(c, records)));
  })
  .post('/api/v1/affiliate-order/', async (c) => {
    const account = accountOf(c);
    const { cart_id, lead_id } = await bodyOf<{ cart_id: Id; lead_id: Id }>(c);
    const lead = account.leads.find(({ id }) => String(id) === String(lead_id));
    const order = lead && String(cart_id) === String(account.carts.advocate.id) && orderFromCart(account, lead.id);
    if (!order) {
      throw new Refusal(400, {
        en: 'There is nothing to order.',
        vi: 'Không có gì để đặt hàng.',
        zh: '没有可下单的内容。',
      });
    }
    return c.json(tell<AdvocateOrder>(c, orderRecord(order, account.leads)), 201);
  })
  .get('/api/v2/advocate/leads/:id/orders/', (c) => {
    const { orders, leads } = accountOf(c);
    const own = orders.filter(({ lead }) => String(lead) === c.req.param('id'));
    return c.json(
      tell<Page<AdvocateOrder>>(
        c,
        page(
          c,
          own.map((order) => orderRecord(order, leads)),
        ),
      ),
    );
  })
  .post('/api/v1/payment-request/create-payment-request-by-affiliate-order/', async (c) => {
    const account = accountOf(c);
    const { affiliate_order_id } = await bodyOf<{ affiliate_order_id: Id }>(c);
    const order = account.orders.find(({ id }) => String(id) === String(affiliate_order_id));
    if (!order) throw notFound();
    const { cart } = orderRecord(order, account.leads);
    const items = (cart?.shopping_profiles ?? []).flatMap((person) => person.items ?? []);
    const amount = items.reduce((sum, item) => sum + Number(item.amount ?? 0), 0);
    // One request an order: asked for again it is the same
    const known = account.payments.find(({ uuid }) => uuid === order.payment?.uuid);
    const payment = known ?? addPayment(account, { type: PaymentType.MONEY_TRANFER, amount, items });
    order.payment = { uuid: payment.uuid, message: payment.message };
    return c.json(tell<PaymentRequest>(c, paymentRecord(payment)), known ? 200 : 201);
  });
