import type { GiftBox } from '../../core/account/records';
import type { TestReport } from '../../core/reports/records';
import { Values } from '../../foundation/constants/reports';

export const countItems = ({ voucher_items, test_report_items }: GiftBox): number =>
  (voucher_items?.length ?? 0) + (test_report_items?.length ?? 0);

/** The report can be read already. */
export const isAvailable = ({ state }: TestReport): boolean =>
  state?.slug === Values.STATE_REPORT_CONSULT || state?.slug === Values.STATE_REPORT_ISSUANCE;
