import { checkDaoContributionSuccess } from '../../core/dao/contributionStates';
import type { DaoProject } from '../../core/dao/records';
import { FundingStatus } from '../../foundation/constants/wallet';

/** What the bar at the bottom offers: `sent` only tells that a request is on its way. */
export function joinBar(project: DaoProject): 'join' | 'sent' | undefined {
  const { my_contribution: own, funding, has_ongoing_contribution: isUnderWay } = project;
  const isFull = funding?.state === FundingStatus.MAX_REACHED;
  // Nobody pays twice because nothing tells whether the first time counts
  if (own?.id !== undefined && own.state === undefined) return undefined;
  if (checkDaoContributionSuccess(own?.state) || funding?.is_expired || isFull) return undefined;
  return isUnderWay && !own?.payment_info?.gateway_data?.payment_url ? 'sent' : 'join';
}
