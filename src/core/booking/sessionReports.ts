import { getTextReportBooking, getTotalTimeBooking } from '../../foundation/formats/bookingLengths';
import { arrayFormat } from '../../foundation/formats/lists';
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

/** How long a session about these reports takes. */
export const minutesFor = (reports: BookableReport[], isForQuestions: boolean): number =>
  getTotalTimeBooking(reports, isForQuestions);
