import { getProfileHaveMiniGenetic } from '../../foundation/formats/lists';
import type { TrackingProfile } from '../profiles/records';
import type { RootState } from '../store/rootReducer';

/** Whose genetic profile the home page shows: that of who was chosen last, else the user's own, else the newest. */
export function personToShow(
  { reports, userprofile }: Pick<RootState, 'reports' | 'userprofile'>,
  tested: readonly TrackingProfile[] | undefined,
): TrackingProfile | undefined {
  const persons = getProfileHaveMiniGenetic(tested);
  const ownId = userprofile.userprofile.tessaron_id?.toUpperCase();
  return (
    persons.find(({ id }) => id === reports.shownPerson) ??
    (ownId ? persons.findLast(({ tessaron_id }) => tessaron_id === ownId) : undefined) ??
    persons[0]
  );
}
