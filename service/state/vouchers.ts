/*
 * Creates an account's vouchers from the samples, adds single ones later and turns them into
 * records for the client. Whether a voucher still counts is decided in one place, isUsable, which
 * both the birthday gift and the record's is_valid go by.
 */
import type { Voucher } from '../../src/core/payments/records';
import { dayText, inDays } from '../days';
import { currencies } from '../money';
import { tile, voucherHead } from '../pictures';
import { type SampleVoucher, sampleVouchers } from '../samples/vouchers';
import type { Worded } from '../words';
import type { Account } from '../world';

export interface SampleOffers {
  /** Vouchers by their ids. */
  vouchers?: number[];
  /** The same, used already. */
  usedVouchers?: number[];
  hasGift?: boolean;
}

/** For whose birthday was within the last thirty days. */
const BIRTHDAY_GIFT = 904;
const DAY = 86_400_000;

/** The user's birthday voucher while it lies there unopened. */
export function birthdayGift({ profile: { dob }, vouchers, hasOpenedGift }: Account): number | undefined {
  // The date is read as day/month, and whatever follows is ignored. A missing or unreadable part
  // ends as 0 or NaN, which the next line turns away.
  const [day, month] = (dob ?? '').split('/').map(Number);
  if (!day || !month || hasOpenedGift) return undefined;
  const now = new Date();
  const birthday = new Date(now.getFullYear(), month - 1, day);
  // A birthday still to come this year means that the last one was a year earlier: on 10 January,
  // 25/12 becomes last December's, 16 days ago, and so counts as recent.
  if (birthday > now) birthday.setFullYear(now.getFullYear() - 1);
  const isRecent = now.getTime() - birthday.getTime() < 30 * DAY;
  return vouchers.find((voucher) => isRecent && voucher.id === BIRTHDAY_GIFT && isUsable(voucher))?.id;
}

/**
 * Moves the ids of used copies out of the way, so that a voucher can be there both unused and
 * used: 904 becomes 90904.
 */
const USED = 90_000;

/**
 * Filtering the samples means that an id listed twice gives one voucher and an unknown id gives
 * none.
 */
export const seedVouchers = ({ vouchers = [], usedVouchers = [] }: SampleOffers): SampleVoucher[] => [
  ...sampleVouchers.filter(({ id }) => vouchers.includes(id)),
  ...sampleVouchers
    .filter(({ id }) => usedVouchers.includes(id))
    .map((voucher) => ({ ...voucher, id: USED + voucher.id, used: 12 })),
];

export const voucherCode = ({ id }: Pick<SampleVoucher, 'id'>): string => `GIFT${id}`;

/**
 * A voucher is still good on the day when endsIn is 0. Any number in used, even 0, marks it as
 * used.
 */
export const isUsable = ({ endsIn, used }: SampleVoucher) => endsIn >= 0 && used === undefined;

/** Whoever has it already gets no second one, and the answer is no. */
export function giveVoucher({ vouchers }: Account, id: number): boolean {
  if (vouchers.some((voucher) => voucher.id === id)) return false;
  vouchers.push(...seedVouchers({ vouchers: [id] }));
  return true;
}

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
