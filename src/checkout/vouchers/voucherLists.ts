import { filterVoucher } from '../../core/money/vouchers';
import type { Voucher } from '../../core/payments/records';

export type VoucherEntry = Voucher & { count: number };

/** Those that can be used, one entry a kind. */
export const usableVouchers = (vouchers: readonly Voucher[]): VoucherEntry[] =>
  filterVoucher(vouchers.filter(({ is_valid }) => is_valid !== false));

/** Used ones singly, each with its day; expired ones by kind, counted among themselves. */
export function archivedVouchers(vouchers: readonly Voucher[]): VoucherEntry[] {
  const gone = vouchers.filter(({ is_valid }) => is_valid === false);
  const expired = filterVoucher(gone.filter(({ used_at }) => !used_at));
  return gone.flatMap((voucher) =>
    voucher.used_at ? [{ ...voucher, count: 1 }] : expired.filter(({ id }) => id === voucher.id),
  );
}
