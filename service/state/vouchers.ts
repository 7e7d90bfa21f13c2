import type { Voucher } from '../../src/core/payments/records';
import { dayText, inDays } from '../days';
import { currencies } from '../money';
import { tile, voucherHead } from '../pictures';
import { type SampleVoucher, sampleVouchers } from '../samples/vouchers';
import type { Worded } from '../words';

export interface SampleOffers {
  /** Vouchers by their ids. */
  vouchers?: number[];
  /** The same, used already. */
  usedVouchers?: number[];
  hasGift?: boolean;
  /** Friends have come through the user's code. */
  hasReferrals?: boolean;
}

const USED = 90_000;

export const seedVouchers = ({ vouchers = [], usedVouchers = [] }: SampleOffers): SampleVoucher[] => [
  ...sampleVouchers.filter(({ id }) => vouchers.includes(id)),
  ...sampleVouchers
    .filter(({ id }) => usedVouchers.includes(id))
    .map((voucher) => ({ ...voucher, id: USED + voucher.id, used: 12 })),
];

export const voucherCode = ({ id }: Pick<SampleVoucher, 'id'>): string => `GIFT${id}`;

const isUsable = ({ endsIn, used }: SampleVoucher) => endsIn >= 0 && used === undefined;

export const voucherRecord = (voucher: SampleVoucher): Worded<Voucher> => {
  const { id, campaign, value, motif, colour, endsIn, used } = voucher;
  return {
    id,
    code: voucherCode({ id }),
    value,
    value_by_currencies: currencies(value),
    is_valid: isUsable(voucher),
    used_at: used === undefined ? null : inDays(-used),
    expired_at: dayText(endsIn),
    campaign: {
      ...campaign,
      preview_image: tile(motif, colour),
      campaign_banner_image: [{ image: voucherHead(motif, colour) }],
    },
  };
};
