import { personsChanged } from '../profiles/confirmed';
import type { TrackingProfile } from '../profiles/records';
import { changeAll, outdate } from '../request/loads';
import type { PersonConfirmation, PreviewReports, TestReport } from './records';

/** The details of a tested person, which all of the person's reports and the lists of persons name. */
export function personConfirmed({ customer_id, name, email, gender, dob }: Omit<PersonConfirmation, 'otp'>): void {
  const details = { name, email, gender, dob: dob.split('-').reverse().join('/'), is_confirmed: true };
  const named = (report: TestReport): TestReport =>
    String(report.customer?.id) === String(customer_id)
      ? { ...report, customer: { ...report.customer, ...details } }
      : report;
  changeAll<TestReport>('report', named);
  changeAll<TestReport>('reportCards', named);
  changeAll<PreviewReports>('reportPreviews', (previews) => ({ ...previews, reports: previews.reports?.map(named) }));
  changeAll<TrackingProfile>('persons', (person) =>
    String(person.id) === String(customer_id) ? { ...person, ...details } : person,
  );
  outdate('report');
  personsChanged();
}

/** A new address may have become that of the person. */
export const pdfRequested = (): void => outdate('report');

/** A report has been issued, or a sample has gone further. */
export const reportsChanged = (): void => outdate('reportCards', 'reportPreviews', 'persons', 'samples');
