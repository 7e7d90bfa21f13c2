import { getTextReportBooking } from '../../foundation/formats/bookingLengths';
import { arrayFormat } from '../../foundation/formats/lists';
import { readNumber } from '../../foundation/formats/missing';
import type { Appointment, BookableReport } from './records';

type Session = Pick<Appointment, 'is_family' | 'family_members' | 'test_report_ids' | 'test_reports'>;

/** What a session or an offer is about: the service names the list in two ways. */
export const ownReports = ({ test_report_ids, test_reports }: Session): BookableReport[] =>
  arrayFormat(test_report_ids ?? test_reports);

/** "Breast cancer, Immunity" */
export const ownReportNames = (session: Session): string => getTextReportBooking(ownReports(session));

/** Of a family, the reports of all who take part. */
export function sessionReports(session: Session): BookableReport[] {
  const members = session.is_family ? arrayFormat(session.family_members) : [];
  return members.length ? members.flatMap(ownReports) : ownReports(session);
}

/** How long a session about these reports takes; nothing as long as the length of one isn't known. */
export function minutesFor(reports: BookableReport[], isForQuestions: boolean): number | undefined {
  const lengths = reports.map((report) =>
    readNumber(isForQuestions ? report.consultation_q_and_a_session_length : report.consultation_session_length),
  );
  return lengths.reduce((sum, length) => (sum === undefined || length === undefined ? undefined : sum + length), 0);
}
