import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { isRefused } from '../navigation/useLeaveRefused';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import {
  getListReferralReward,
  getMyReferralCode,
  getVoucherDetail,
  getVoucherList,
  paymentTransactions,
} from './endpoints';
import type { PaymentRequest, Voucher } from './records';

/** All payments of the user, the newest first. */
export const usePayments = () =>
  usePagedList<PaymentRequest>(() => paymentTransactions(), undefined, { key: ['payments', useLanguage()] });

export const useVouchers = () =>
  useLoaded(['vouchers', useLanguage()], async () => {
    const page = bodyOf(await getVoucherList());
    return page && arrayFormat(page.results);
  });

/** One voucher, or why the user has no such one. */
export function useVoucher(id: Id | undefined) {
  const language = useLanguage();
  const { content, ...load } = useLoaded(
    id === undefined ? undefined : (['vouchers', id, language] as const),
    async ([, known]): Promise<{ voucher?: Voucher; error?: unknown } | undefined> => {
      try {
        const voucher = bodyOf(await getVoucherDetail(known));
        return voucher && { voucher };
      } catch (error) {
        if (isRefused(error)) return { error };
        throw error;
      }
    },
  );
  return { ...content, ...load };
}

/** The code that the user shares, with what it brings. */
export const useMyReferralCode = () =>
  useLoaded(['referral', 'code', useLanguage()], async () => bodyOf(await getMyReferralCode()));

/** The kinds of reward among which the user chooses. */
export const useReferralRewards = () =>
  useLoaded(['referral', 'rewards', useLanguage()], async () => {
    const reply = bodyOf(await getListReferralReward());
    return reply && arrayFormat(reply);
  });
