import type { Appointment, BookableReport } from '../../core/booking/records';
import type { TestReport } from '../../core/reports/records';
import { getTextReportBooking } from '../../foundation/formats/bookingLengths';
import { arrayFormat } from '../../foundation/formats/lists';

/** A session as it is booked, or the offer of a free one. */
export type Consultation = Partial<Appointment>;

const reportsOf = ({ test_report_ids, test_reports }: Consultation) => arrayFormat(test_report_ids ?? test_reports);

/** On a report, an offer is about that report alone. */
export function reportsAtHand(item: Consultation, isOffer: boolean, shown?: TestReport): BookableReport[] {
  const reports = reportsOf(item);
  return isOffer && shown ? reports.filter(({ service_id }) => service_id === shown.service?.id) : reports;
}

/** Its reports by name; nothing for a family session, which has a text of its own. */
export const reportNames = (item: Consultation, reports: BookableReport[]): string | undefined =>
  item.is_family ? undefined : getTextReportBooking(reports);

/** Minutes */
export function scheduledLength({ scheduled_at = '', scheduled_end_at = '' }: Consultation): number {
  const length = Math.floor((Date.parse(scheduled_end_at) - Date.parse(scheduled_at)) / 60_000);
  return Number.isNaN(length) ? 0 : length;
}

export interface Participants {
  name: string;
  /** How many more persons take part; 0 for a session of one. */
  others: number;
}

export function participantsOf(item: Consultation, shown?: TestReport): Participants {
  if (!item.is_family) return { name: item.customer?.name ?? '', others: 0 };
  const members = arrayFormat(item.family_members);
  const first = members[0]?.customer?.name ?? '';
  if (members.length === 1) return { name: first, others: 0 };
  return { name: shown?.customer?.name ?? first, others: Math.max(members.length - 1, 0) };
}

/** The number that the counsellor calls. */
export const callNumber = ({ customer, customer_listen_consultation }: Consultation): string =>
  customer_listen_consultation?.phone || customer?.phone || '';
