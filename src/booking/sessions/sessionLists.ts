import type { Appointment, BookableProfile, Bookings } from '../../core/booking/records';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';

const startOf = ({ scheduled_at = '' }: Appointment): number => Date.parse(scheduled_at);

/** By the code of each character; those without a name come last. */
function byName({ customer: one }: BookableProfile, { customer: other }: BookableProfile): number {
  const [first, second] = [one?.name, other?.name];
  if (first === second) return 0;
  if (!first || !second) return first ? -1 : 1;
  return first < second ? -1 : 1;
}

/** The soonest first. */
export const upcomingSessions = ({ incoming }: Bookings): Appointment[] =>
  [...arrayFormat(incoming)].sort((one, other) => startOf(one) - startOf(other));

/** The latest first. */
export const pastSessions = ({ done }: Bookings): Appointment[] =>
  [...arrayFormat(done)].sort((one, other) => startOf(other) - startOf(one));

/** Who can book: for in-depth sessions first, then for questions. */
export const bookableProfiles = ({ available, available_q_and_a }: Bookings): BookableProfile[] => [
  ...[...arrayFormat(available)].sort(byName),
  ...[...arrayFormat(available_q_and_a)].sort(byName),
];

/** Reports of which the user hasn't been told yet that they can be booked. */
export const unseenReports = (profiles: BookableProfile[]): Id[] =>
  profiles
    .flatMap(({ test_reports }) => arrayFormat(test_reports))
    .filter((report) => !report.has_known_being_able_to_book_consultation)
    .map(({ id }) => id);

export const countReports = (profiles: BookableProfile[] | undefined): number =>
  arrayFormat(profiles).reduce((sum, { test_reports }) => sum + arrayFormat(test_reports).length, 0);
