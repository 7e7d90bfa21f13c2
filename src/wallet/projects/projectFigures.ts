import type { DaoFunding, DaoProject } from '../../core/dao/records';
import { FundingStatus } from '../../foundation/constants/wallet';
import { ifKnown, readNumber } from '../../foundation/formats/missing';
import { type Amount, usdAmount } from '../../foundation/formats/money';

/** "$1.50K" */
export const dollars = (amount: Amount): string => ifKnown(amount, (known) => `$${usdAmount(known)}`);

type Phase = 'reached' | 'open' | 'failed';

/** A project that has reached its goal stays so, whether or not it still takes contributions. */
export function phaseOf({ state, is_expired }: DaoFunding = {}): Phase {
  if (state === FundingStatus.MIN_REACHED || state === FundingStatus.MAX_REACHED) return 'reached';
  return is_expired ? 'failed' : 'open';
}

/** What fills the bar, in per cent: more than the goal can't be drawn. */
export function filled({ funding_percentage }: DaoProject): number | undefined {
  const share = readNumber(funding_percentage);
  return share === undefined ? undefined : Math.min(Math.max(share, 0), 100);
}
