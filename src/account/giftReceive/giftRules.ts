import dayjs from 'dayjs';
import type { GiftBox } from '../../core/account/records';
import type { TestReport } from '../../core/reports/records';
import { Values } from '../../foundation/constants/reports';

export const countItems = ({ voucher_items, test_report_items }: GiftBox): number =>
  (voucher_items?.length ?? 0) + (test_report_items?.length ?? 0);

/** The report can be read already. */
export const isAvailable = ({ state }: TestReport): boolean =>
  state?.slug === Values.STATE_REPORT_CONSULT || state?.slug === Values.STATE_REPORT_ISSUANCE;

/** In calendar days until the report is due, 0 when it is late; nothing while no day is planned. */
export function daysLeft({ send_to_customer_planned_at }: TestReport): number | undefined {
  const planned = dayjs(send_to_customer_planned_at ?? null);
  return planned.isValid() ? Math.max(planned.startOf('day').diff(dayjs().startOf('day'), 'day'), 0) : undefined;
}
