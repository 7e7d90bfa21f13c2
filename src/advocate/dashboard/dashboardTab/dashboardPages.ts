import { hasOwnBusiness } from '../../../core/advocate/access';
import type { RootState } from '../../../core/store/rootReducer';

/** Which pages the dashboard has, for whom; a supporter without a branch has none. */
export function dashboardPages(state: Pick<RootState, 'advocate' | 'userprofile'>): ('corporate' | 'personal')[] {
  const corporate = state.advocate.affiliate.managedBranch ? (['corporate'] as const) : [];
  return hasOwnBusiness(state) ? [...corporate, 'personal'] : [...corporate];
}
