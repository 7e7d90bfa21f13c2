/*
 * Lists the account's vouchers and shows single ones, in the language of the request. The list
 * passes a page size of 100, so a `page_size` in the query has no effect.
 */
import type { Voucher } from '../../src/core/payments/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, page, routes, tell, withId } from '../http';
import { voucherDetail } from '../state/voucherDetail';
import { voucherRecord } from '../state/vouchers';

export const vouchers = routes()
  .get('/api/v1/voucher/', (c) =>
    c.json(tell<Page<Voucher>>(c, page(c, accountOf(c).vouchers.map(voucherRecord), 100))),
  )
  .get('/api/v2/vouchers/:id/', (c) =>
    c.json(tell<Voucher>(c, voucherDetail(withId(accountOf(c).vouchers, c.req.param('id'))))),
  );
