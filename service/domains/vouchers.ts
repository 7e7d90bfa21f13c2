import type { Voucher } from '../../src/core/payments/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, page, routes, tell } from '../http';
import { voucherRecord } from '../state/vouchers';

export const vouchers = routes().get('/api/v1/voucher/', (c) =>
  c.json(tell<Page<Voucher>>(c, page(c, accountOf(c).vouchers.map(voucherRecord)))),
);
