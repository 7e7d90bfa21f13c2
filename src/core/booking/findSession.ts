import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import type { Appointment, Bookings, ConsultationType } from './records';
import { sessionReports } from './sessionReports';

/** A session that was asked for. */
export interface Wanted {
  /** Unix seconds */
  start: number;
  reportIds: Id[];
  type_of_consultation?: ConsultationType | null;
  /** An existing session is moved. */
  isMove?: boolean;
}

export const isSameKind = (
  one: Pick<Wanted, 'type_of_consultation'>,
  other: Pick<Wanted, 'type_of_consultation'>,
): boolean => (one.type_of_consultation || '') === (other.type_of_consultation || '');

/** The session among those that are still to come: the same instant, the same kind and all of the reports. */
export function findSession(lists: Bookings, wanted: Wanted): Appointment | undefined {
  return arrayFormat(lists.incoming).find((session) => {
    const reports = new Set(sessionReports(session).map(({ id }) => String(id)));
    return (
      Date.parse(session.scheduled_at ?? '') === wanted.start * 1000 &&
      isSameKind(session, wanted) &&
      wanted.reportIds.every((id) => reports.has(String(id)))
    );
  });
}
