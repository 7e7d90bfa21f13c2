import type { GiftBox } from '../../core/account/records';

export const countItems = ({ voucher_items, test_report_items }: GiftBox): number =>
  (voucher_items?.length ?? 0) + (test_report_items?.length ?? 0);
