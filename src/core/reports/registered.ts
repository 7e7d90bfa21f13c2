import type { TrackingProfile } from '../profiles/records';

/** The persons of a list, and first those who were registered and whom it doesn't have yet. */
export const withRegistered = (
  persons: TrackingProfile[],
  registered: readonly TrackingProfile[] = [],
): TrackingProfile[] => [
  ...registered.filter((one) => !persons.some(({ tessaron_id }) => tessaron_id === one.tessaron_id)),
  ...persons,
];
