import type { AffiliateMode } from '../../../core/advocate/advocateSlice';
import { leadDefinitionGroup } from '../../../foundation/constants/leads';

/** Partner banks show their branch managers the branch alone. */
const partnerGroups: readonly (string | undefined)[] = [leadDefinitionGroup.VOZ, leadDefinitionGroup.RIVORUV];

/** Which pages the dashboard has, for whom; a supporter without a branch has none. */
export function dashboardPages(
  { geneLeadMode, managedBranch }: Pick<AffiliateMode, 'geneLeadMode' | 'managedBranch'>,
  ownGroup: string | undefined,
): ('corporate' | 'personal')[] {
  const corporate = managedBranch ? (['corporate'] as const) : [];
  const hasPersonal = !geneLeadMode && !(managedBranch && partnerGroups.includes(ownGroup));
  return hasPersonal ? [...corporate, 'personal'] : [...corporate];
}
