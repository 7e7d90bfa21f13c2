import type { CartPayment, DeliveryInfo, PaymentRequest, StartedPayment } from '../../src/core/payments/records';
import type { Page } from '../../src/core/request/types';
import { PaymentType } from '../../src/foundation/constants/commerce';
import { accountOf, bodyOf, type Call, notFound, page, Refusal, routes, tell, withId, worldOf } from '../http';
import { deliveryOf } from '../state/deliveries';
import { visibleLeads } from '../state/holdings';
import { transfersBy } from '../state/orderRecords';
import {
  cancel,
  exitCheckout,
  markPaid,
  payCart,
  paymentRecord,
  type StoredPayment,
  sourceOf,
} from '../state/payments';
import { words } from '../words';
import { GATEWAY } from './gatewayPages';

function paymentWhere(c: Call, matches: (payment: StoredPayment) => boolean): StoredPayment {
  const found = accountOf(c).payments.find(matches);
  if (!found) throw notFound();
  return found;
}

const paymentIn = (c: Call) => withId(accountOf(c).payments, c.req.param('id'));

const changed = () =>
  new Refusal(
    400,
    words(
      'Your cart has changed. Please look at it again.',
      'Giỏ hàng của bạn đã thay đổi. Vui lòng xem lại.',
      '您的购物车已有变化，请重新查看。',
    ),
  );

const cancelIt = (c: Call) => {
  if (cancel(paymentIn(c))) return c.json({});
  throw new Refusal(
    400,
    words('This order can’t be canceled any more.', 'Không thể hủy đơn hàng này nữa.', '此订单已无法取消。'),
  );
};

const pages: readonly string[] = [
  PaymentType.VNPAY,
  PaymentType.ONEPAY_DOMESTIC,
  PaymentType.ONEPAY_INTERNATIONAL,
  PaymentType.ONEPAY_INSTALLMENT,
];

/** What the client needs to go on: the gateway's page, or the data of a wallet application. */
export function started(c: Call, { uuid, reference, type, amount }: StoredPayment): StartedPayment {
  return {
    payment_url: pages.includes(type) ? `${new URL(c.req.url).origin}${GATEWAY}/${uuid}` : null,
    payment_data: {
      uuid,
      ...(type === PaymentType.MOMO && {
        action: 'gettoken',
        partner: 'merchant',
        appScheme: 'tessaron',
        description: 'Tessaron',
        amount,
        merchantname: 'Tessaron',
        merchantcode: 'TESSARON',
        partnerRefId: reference,
      }),
      ...(type === PaymentType.ZALOPAY && { zptranstoken: reference }),
    },
  };
}

export const payments = routes()
  .get('/api/v1/payment-request/', (c) => {
    const { uuid, status, payment_type } = c.req.query();
    const found = accountOf(c).payments.filter(
      (payment) =>
        (!uuid || payment.uuid === uuid.toUpperCase() || payment.reference === uuid) &&
        (!status || String(payment.status) === status) &&
        (!payment_type || payment.type === payment_type),
    );
    const records =
      found.length || !uuid ? found.map(paymentRecord) : transfersBy(visibleLeads(worldOf(c), accountOf(c)), uuid);
    return c.json(tell<Page<PaymentRequest>>(c, page(c, records)));
  })
  .get('/api/v1/payment-request/last-delivery-information/', (c) =>
    c.json(tell<DeliveryInfo>(c, accountOf(c).delivery)),
  )
  .post('/api/v1/payment-request/verify-cart/', async (c) => {
    const { cart_id } = await bodyOf<{ cart_id: number }>(c);
    if (!sourceOf(accountOf(c), cart_id)?.cart.lines.length) throw changed();
    return c.json({});
  })
  .post('/api/v1/payment-request/pay-cart/', async (c) => {
    const account = accountOf(c);
    const wanted = await bodyOf<CartPayment>(c);
    const payment = payCart(account, wanted);
    if (!payment) throw changed();
    account.delivery = deliveryOf(wanted) ?? account.delivery;
    return c.json(started(c, payment));
  })
  .post('/api/v1/payment-request/exit-checkout/', async (c) => {
    const { uuid } = await bodyOf<{ uuid: string }>(c);
    exitCheckout(paymentWhere(c, (payment) => payment.uuid === uuid));
    return c.json({});
  })
  .post('/api/v1/payment-request/momo-pay/', async (c) => {
    const { status, partnerRefId } = await bodyOf<{ status: number | string; partnerRefId: string }>(c);
    const payment = paymentWhere(c, ({ reference }) => reference === partnerRefId);
    if (Number(status) !== 0) throw changed();
    markPaid(payment);
    return c.json({});
  })
  .get('/api/v1/payment-request/:id/', (c) => c.json(tell<PaymentRequest>(c, paymentRecord(paymentIn(c)))))
  .post('/api/v1/payment-request/:id/cancel/', cancelIt)
  .post('/api/v1/payment-request/:id/cancel-payment-immediately/', cancelIt);
