import type { RedeemedCode } from '../../src/core/payments/records';
import { accountOf, bodyOf, Refusal, routes, tell } from '../http';
import { sampleVouchers } from '../samples/vouchers';
import { voucherCode, voucherRecord } from '../state/vouchers';
import { words } from '../words';

/** Codes that users give to each other. */
export const referral = routes()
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
  });
