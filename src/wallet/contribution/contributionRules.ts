import {
  checkDaoContributionPending,
  checkDaoContributionSuccess,
  isPaymentChecked,
} from '../../core/dao/contributionStates';
import { decimal } from '../../core/dao/decimal';
import type { DaoContribution, DaoCurrency, DaoProject, DaoProjectRole } from '../../core/dao/records';
import { CurrencyType, DaoMemberType, paymentMethodCode } from '../../foundation/constants/wallet';

export const DOLLAR = 'USD';

const transfers: readonly unknown[] = [paymentMethodCode.ALL_BANK_TRANSFER, paymentMethodCode.VOZ_BANK_TRANSFER];

export const isContributionTransfer = (method: string | undefined): boolean => transfers.includes(method);

export const decimalsOf = ({ type }: DaoCurrency): number => (type === CurrencyType.Crypto ? 8 : 2);

/** US dollars that individuals may still contribute; not every project limits them. */
export const leftOf = ({ amount_left_by_roles: left }: DaoProject): number | undefined =>
  left?.[DaoMemberType.INDIVIDUAL_CONTRIBUTOR]?.amount;

/** Which networks take part isn't known: this much is true of the addresses of all of them. */
export const isReceiptAddress = (address: string): boolean => /^\S{25,120}$/.test(address);

export type Bound = 'range' | 'left';

/** Which bound a pledge breaks, in US dollars. The bounds themselves are allowed; what isn't known binds nobody. */
export function brokenBound(
  pledge: string | number | undefined,
  { min_contribution_amount, max_contribution_amount }: DaoProjectRole,
  left: number | undefined,
): Bound | undefined {
  // What another currency is worth has more decimals than dollars have
  const dollars = decimal(pledge)?.round(2);
  const [least, most, rest] = [min_contribution_amount, max_contribution_amount, left].map(decimal);
  if (!dollars) return undefined;
  if (rest && dollars.gt(rest)) return 'left';
  if ((least && dollars.lt(least)) || (most && dollars.gt(most))) return 'range';
  return undefined;
}

/**
 * What has become of a contribution that nobody answered. `none`: nothing happened. `lost`: it stands, but nobody
 * knows any more how to pay it. `member` and `checked`: the project's page tells. `open`: its page can be opened.
 */
type Found = 'none' | 'member' | 'checked' | 'open' | 'lost';

export function foundContribution(own: DaoContribution | undefined, sent: { amount: string; currency: string }): Found {
  if (!own) return 'none';
  if (checkDaoContributionSuccess(own.state)) return 'member';
  if (!checkDaoContributionPending(own.state)) return 'none';
  const isSent = own.currency === sent.currency && decimal(own.amount)?.eq(decimal(sent.amount) ?? -1);
  if (!isSent) return 'member';
  if (isPaymentChecked(own.state)) return 'checked';
  return own.payment_info?.gateway_data?.payment_url ? 'open' : 'lost';
}
