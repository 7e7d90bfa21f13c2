import type { Affiliator } from '../account/records';
import { useAppSelector } from '../store/hooks';
import type { RootState } from '../store/rootReducer';

type State = Pick<RootState, 'advocate' | 'userprofile'>;

/** Whether the user may see what advocates earn: a supporter by the word of the organisation. */
export function seesEarnings({ advocate, userprofile }: State): boolean {
  const { geneLeadMode, organization } = advocate.affiliate;
  return Boolean(
    geneLeadMode ? organization?.can_supporter_see_earnings : userprofile.userprofile.affiliator?.can_see_earnings,
  );
}

export const useEarningsAccess = (): boolean => useAppSelector(seesEarnings);

/** Whose leads are shown: those of the managed branch or of one advocate. */
type LeadOwner = 'branch' | Pick<Affiliator, 'lead_definition_group_code'>;

/**
 * How the leads shown are classified: "BASIC", "VOZ" or "RIVORUV". Without an owner it is the group of the user's own
 * organisation, after which services are named. A supporter works with the supported organisation's group everywhere.
 */
export function leadGroupOf({ advocate, userprofile }: State, owner?: LeadOwner): string | undefined {
  const { geneLeadMode, organization, managedBranch } = advocate.affiliate;
  if (geneLeadMode) return organization?.lead_definition_type_group;
  if (owner === 'branch') return managedBranch?.organization?.lead_definition_type_group;
  return owner ? owner.lead_definition_group_code : (userprofile.userprofile.associated_organization ?? undefined);
}

export const useLeadGroup = (owner?: LeadOwner): string | undefined =>
  useAppSelector((state) => leadGroupOf(state, owner));
