import type { GiftBox } from '../../core/account/records';
import { arrayFormat } from '../../foundation/formats/lists';

/** What a gift holds. */
export const contentOf = ({ voucher_items, test_report_items }: GiftBox) => ({
  vouchers: arrayFormat(voucher_items).flatMap(({ gifted_voucher }) => gifted_voucher ?? []),
  reports: arrayFormat(test_report_items).flatMap(({ gifted_report }) => gifted_report ?? []),
});

export function countItems(gift: GiftBox): number {
  const { vouchers, reports } = contentOf(gift);
  return vouchers.length + reports.length;
}
