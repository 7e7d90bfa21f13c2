import { personsChanged } from '../profiles/confirmed';
import type { TrackingProfile } from '../profiles/records';
import { changeAll, outdate } from '../request/loads';
import type { PersonConfirmation, TestReport } from './records';

/** The details of a tested person, which all of the person's reports and the lists of persons name. */
export function personConfirmed({ customer_id, name, email, gender, dob }: Omit<PersonConfirmation, 'otp'>): void {
  const details = { name, email, gender, dob: dob.split('-').reverse().join('/'), is_confirmed: true };
  changeAll<Pick<TestReport, 'customer'>>('report', (report) =>
    String(report.customer?.id) === String(customer_id)
      ? { ...report, customer: { ...report.customer, ...details } }
      : report,
  );
  changeAll<TrackingProfile>('persons', (person) =>
    String(person.id) === String(customer_id) ? { ...person, ...details } : person,
  );
  outdate('report');
  personsChanged();
}

/** A new address may have become that of the person. */
export const pdfRequested = (): void => outdate('report');
