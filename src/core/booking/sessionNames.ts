import { arrayFormat } from '../../foundation/formats/lists';
import type { TestReport } from '../reports/records';
import type { Appointment } from './records';

export interface SessionNames {
  name: string;
  /** How many more persons take part; 0 for a session of one. */
  others: number;
}

/** Who takes part. On a report its own person comes first. */
export function sessionNames(session: Partial<Appointment>, report?: TestReport): SessionNames {
  if (!session.is_family) return { name: session.customer?.name ?? '', others: 0 };
  const members = arrayFormat(session.family_members);
  const first = members[0]?.customer?.name ?? '';
  if (members.length === 1) return { name: first, others: 0 };
  return { name: report?.customer?.name ?? first, others: Math.max(members.length - 1, 0) };
}
