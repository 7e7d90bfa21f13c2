import type { DaoFunding, DaoProject } from '../../core/dao/records';
import { FundingStatus } from '../../foundation/constants/wallet';
import { type Amount, usdAmount } from '../../foundation/formats/money';

/** "$1.50K" */
export const dollars = (amount: Amount): string => `$${usdAmount(amount)}`;

export type Phase = 'reached' | 'open' | 'failed';

/** A project that has reached its goal stays so, whether or not it still takes contributions. */
export function phaseOf({ state, is_expired }: DaoFunding = {}): Phase {
  if (state === FundingStatus.MIN_REACHED || state === FundingStatus.MAX_REACHED) return 'reached';
  return is_expired ? 'failed' : 'open';
}

/** What fills the bar, in per cent: more than the goal can't be drawn. */
export const filled = ({ funding_percentage: share = 0 }: DaoProject): number => Math.min(Math.max(share, 0), 100);
