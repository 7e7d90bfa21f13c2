import type { PaymentRequest } from '../../src/core/payments/records';
import type { Page } from '../../src/core/request/types';
import { PaymentStatus } from '../../src/foundation/constants/commerce';
import { accountOf, type Call, notFound, page, routes, tell } from '../http';
import { paymentRecord } from '../state/payments';

function paymentIn(c: Call) {
  const found = accountOf(c).payments.find(({ id }) => String(id) === c.req.param('id'));
  if (!found) throw notFound();
  return found;
}

const cancel = (c: Call) => {
  paymentIn(c).status = PaymentStatus.CANCELLED;
  return c.json({});
};

export const payments = routes()
  .get('/api/v1/payment-request/', (c) => {
    const { uuid, status, payment_type } = c.req.query();
    const found = accountOf(c).payments.filter(
      (payment) =>
        (!uuid || payment.uuid === uuid) &&
        (!status || String(payment.status) === status) &&
        (!payment_type || payment.type === payment_type),
    );
    return c.json(tell<Page<PaymentRequest>>(c, page(c, found.map(paymentRecord))));
  })
  .get('/api/v1/payment-request/:id/', (c) => c.json(tell<PaymentRequest>(c, paymentRecord(paymentIn(c)))))
  .post('/api/v1/payment-request/:id/cancel/', cancel)
  .post('/api/v1/payment-request/:id/cancel-payment-immediately/', cancel);
