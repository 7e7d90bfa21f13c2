import type { PaymentRequest, RedeemedCode, Voucher } from '../../src/core/payments/records';
import type { Page } from '../../src/core/request/types';
import { PaymentStatus } from '../../src/foundation/constants/commerce';
import { accountOf, bodyOf, type Call, notFound, page, Refusal, routes, tell } from '../http';
import { sampleVouchers } from '../samples/vouchers';
import { voucherCode, voucherRecord } from '../state/catalogue';
import { paymentRecord } from '../state/payments';
import { words } from '../words';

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
  .post('/api/v1/payment-request/:id/cancel-payment-immediately/', cancel)
  /** Each voucher's own code works once. */
  .post('/api/v2/referral-code/use/', async (c) => {
    const { code } = await bodyOf<{ code: string }>(c);
    const { vouchers } = accountOf(c);
    const gift = sampleVouchers.find((voucher) => voucherCode(voucher) === code && !vouchers.includes(voucher));
    if (!gift) {
      throw new Refusal(
        400,
        words('This code doesn’t work any more.', 'Mã này không còn dùng được.', '此代码已失效。'),
      );
    }
    vouchers.push(gift);
    return c.json(tell<RedeemedCode>(c, { vouchers: [voucherRecord(gift)] }));
  })
  .get('/api/v1/voucher/', (c) => c.json(tell<Page<Voucher>>(c, page(c, accountOf(c).vouchers.map(voucherRecord)))));
