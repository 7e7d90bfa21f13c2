import type { Voucher } from '../../src/core/payments/records';
import { dayText } from '../days';
import { currencies } from '../money';
import { banner, tile } from '../pictures';
import { type SampleVoucher, sampleVouchers } from '../samples/vouchers';
import type { Worded } from '../words';

export interface SampleOffers {
  /** Vouchers by their ids. */
  vouchers?: number[];
  hasGift?: boolean;
}

export const seedVouchers = ({ vouchers = [] }: SampleOffers): SampleVoucher[] =>
  sampleVouchers.filter(({ id }) => vouchers.includes(id));

export const voucherCode = ({ id }: Pick<SampleVoucher, 'id'>): string => `GIFT${id}`;

export const voucherRecord = ({ id, title, terms, value, motif, colour, endsIn }: SampleVoucher): Worded<Voucher> => ({
  id,
  code: voucherCode({ id }),
  value,
  value_by_currencies: currencies(value),
  is_valid: endsIn >= 0,
  used_at: null,
  expired_at: dayText(endsIn),
  campaign: {
    id,
    name: title,
    voucher_title: title,
    apply_voucher_type: 1,
    is_infinite_voucher: false,
    preview_image: tile(motif, colour),
    campaign_banner_image: [{ image: banner(motif, colour) }],
    term_and_conditions: terms,
  },
});
