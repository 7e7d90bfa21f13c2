import { leadDefinitionGroup } from '../../foundation/constants/leads';
import type { TextKey } from '../../foundation/texts/keys';
import type { Affiliator } from '../account/records';
import { isAffiliateMode } from '../session/access';
import { useAppSelector } from '../store/hooks';
import type { RootState } from '../store/rootReducer';

type State = Pick<RootState, 'advocate' | 'userprofile'>;

/** Whether the user may see what advocates earn: a supporter by the word of the organisation. */
function seesEarnings({ advocate, userprofile }: State): boolean {
  const { geneLeadMode, organization } = advocate.affiliate;
  return Boolean(
    geneLeadMode ? organization?.can_supporter_see_earnings : userprofile.userprofile.affiliator?.can_see_earnings,
  );
}

export const useEarningsAccess = (): boolean => useAppSelector(seesEarnings);

const partnerGroups: readonly (string | undefined)[] = [leadDefinitionGroup.VOZ, leadDefinitionGroup.RIVORUV];

/**
 * Whether the user has leads, orders and figures of their own. Supporters have none, nor have those who manage a branch
 * of a partner bank.
 */
export function hasOwnBusiness({ advocate, userprofile }: State): boolean {
  const { geneLeadMode, managedBranch } = advocate.affiliate;
  const group = userprofile.userprofile.affiliator?.lead_definition_group_code;
  return !geneLeadMode && !(managedBranch && partnerGroups.includes(group));
}

/** Why somebody in advocate or support mode can't use the advocate's cart. */
export function cartRefusal(state: State): TextKey | undefined {
  if (!isAffiliateMode(state) || hasOwnBusiness(state)) return undefined;
  return state.advocate.affiliate.geneLeadMode ? 'affiliate.feature_not_accessible' : 'affiliate.feature_advocate_only';
}

/** Whose leads are shown: those of the managed branch or of one advocate. */
type LeadOwner = 'branch' | Pick<Affiliator, 'lead_definition_group_code'>;

/**
 * How the leads shown are classified: "BASIC", "VOZ" or "RIVORUV". Without an owner it is the group of the user's own
 * organisation, after which services are named. A supporter works with the supported organisation's group everywhere.
 */
function leadGroupOf({ advocate, userprofile }: State, owner?: LeadOwner): string | undefined {
  const { geneLeadMode, organization, managedBranch } = advocate.affiliate;
  if (geneLeadMode) return organization?.lead_definition_type_group;
  if (owner === 'branch') return managedBranch?.organization?.lead_definition_type_group;
  return owner ? owner.lead_definition_group_code : (userprofile.userprofile.associated_organization ?? undefined);
}

export const useLeadGroup = (owner?: LeadOwner): string | undefined =>
  useAppSelector((state) => leadGroupOf(state, owner));
