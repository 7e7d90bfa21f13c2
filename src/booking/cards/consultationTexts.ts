import type { Appointment, BookableReport } from '../../core/booking/records';
import { ownReports } from '../../core/booking/sessionReports';
import type { LiteCustomer } from '../../core/profiles/records';
import type { TestReport } from '../../core/reports/records';
import { getTextReportBooking } from '../../foundation/formats/bookingLengths';
import { formatPhoneNumber } from '../../foundation/formats/phone';
import { inOnePiece } from '../../foundation/formats/words';

/** A session as it is booked, or the offer of a free one. */
export type Consultation = Partial<Appointment>;

/** On a report, an offer is about that report alone. */
export function reportsAtHand(item: Consultation, isOffer: boolean, shown?: TestReport): BookableReport[] {
  const reports = ownReports(item);
  return isOffer && shown ? reports.filter(({ service_id }) => service_id === shown.service?.id) : reports;
}

/** Its reports by name; nothing for a family session, which has a text of its own. */
export const reportNames = (item: Consultation, reports: BookableReport[]): string | undefined =>
  item.is_family ? undefined : getTextReportBooking(reports);

/** Minutes */
export function scheduledLength({ scheduled_at = '', scheduled_end_at = '' }: Consultation): number | undefined {
  const length = Math.floor((Date.parse(scheduled_end_at) - Date.parse(scheduled_at)) / 60_000);
  return Number.isNaN(length) ? undefined : length;
}

/** With its dial code, as far as that is known by itself; no line breaks in it. */
export const writtenNumber = ({ phone, country_code, national_number }: Partial<LiteCustomer>): string =>
  inOnePiece(
    phone && country_code && national_number ? `+${country_code} ${national_number}` : formatPhoneNumber(phone),
  );

/** Who is called, and under which number: `ownPhone` is the user's, when the session names none. */
export function callLine(session: Consultation, ownPhone?: string | null): { name: string; phone: string } {
  const { customer, customer_listen_consultation: listener, is_family, family_members } = session;
  // Never the number of somebody else beside a name
  if (listener?.name) return { name: listener.name, phone: writtenNumber(listener) };
  if (listener?.phone) return { name: '', phone: writtenNumber(listener) };
  const person = is_family ? family_members?.[0]?.customer : customer;
  return { name: customer?.name ?? '', phone: writtenNumber({ phone: person?.phone || ownPhone }) };
}
