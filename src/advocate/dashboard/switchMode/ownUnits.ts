import { useEffect } from 'react';
import type { UserProfile } from '../../../core/account/records';
import { type AffiliateMode, actionUpdateAdvocateMode } from '../../../core/advocate/advocateSlice';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { arrayFormat } from '../../../foundation/formats/lists';

const hasUnit = (units: readonly { id: unknown }[], unit: { id: unknown } | undefined) =>
  units.some(({ id }) => id === unit?.id);

/**
 * What has to change so that the stored organisation and branch are the user's own. A branch that a manager has chosen
 * stays; nothing is judged before the profile is there.
 */
export function unitChanges(
  { geneLeadMode, organization, managedBranch }: AffiliateMode,
  { id, affiliator, support_organizations }: Pick<UserProfile, 'id' | 'affiliator' | 'support_organizations'>,
): Partial<AffiliateMode> | undefined {
  if (!id) return undefined;
  const supported = arrayFormat(support_organizations);
  const changes: Partial<AffiliateMode> = {};
  if (!hasUnit(supported, organization) && (organization || supported[0])) [changes.organization] = supported;

  const shown = 'organization' in changes ? changes.organization : organization;
  const branches = arrayFormat(geneLeadMode ? shown?.branches : affiliator?.managed_branches);
  if (!hasUnit(branches, managedBranch) && (managedBranch || branches[0])) changes.managedBranch = branches[0];
  return Object.keys(changes).length > 0 ? changes : undefined;
}

/** Who has another role by now, or none, isn't left with the organisation and branch of the former one. */
export function useOwnUnits(): void {
  const dispatch = useAppDispatch();
  const affiliate = useAppSelector(({ advocate }) => advocate.affiliate);
  const profile = useAppSelector(({ userprofile }) => userprofile.userprofile);
  useEffect(() => {
    const changes = unitChanges(affiliate, profile);
    if (changes) dispatch(actionUpdateAdvocateMode(changes));
  }, [affiliate, profile, dispatch]);
}
