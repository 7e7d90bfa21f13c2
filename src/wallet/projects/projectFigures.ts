import type { DaoFunding, DaoProject } from '../../core/dao/records';
import { FundingStatus } from '../../foundation/constants/wallet';
import { ifKnown, readNumber } from '../../foundation/formats/missing';
import { type Amount, usdAmount } from '../../foundation/formats/money';

/** "$1.50K" */
export const dollars = (amount: Amount): string => ifKnown(amount, (known) => `$${usdAmount(known)}`);

type Phase = 'reached' | 'open' | 'failed';

/**
 * A project that has reached its goal stays so, whether or not it still takes contributions; nothing where nobody can
 * tell how it stands.
 */
export function phaseOf(funding: DaoFunding | undefined): Phase | undefined {
  if (!funding) return undefined;
  const { state, is_expired } = funding;
  if (state === FundingStatus.MIN_REACHED || state === FundingStatus.MAX_REACHED) return 'reached';
  if (!is_expired) return 'open';
  return state === undefined ? undefined : 'failed';
}

/** What fills the bar, in per cent: more than the goal can't be drawn. */
export function filled({ funding_percentage }: DaoProject): number | undefined {
  const share = readNumber(funding_percentage);
  return share === undefined ? undefined : Math.min(Math.max(share, 0), 100);
}
