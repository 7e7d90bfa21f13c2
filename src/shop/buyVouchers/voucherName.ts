import type { Voucher } from '../../core/payments/records';
import { plainText } from '../../foundation/html/parseHtml';

/** What a voucher is called on the buy page and where it is chosen there. */
export const voucherName = ({ campaign, code }: Voucher): string =>
  campaign?.voucher_title || campaign?.name || plainText(campaign?.highlight) || code || '';
