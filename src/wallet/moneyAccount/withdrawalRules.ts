import Big from 'big.js';
import { decimal } from '../../core/dao/decimal';
import type { DisplayAmount, WithdrawalConfig } from '../../core/dao/records';
import { arrayFormat } from '../../foundation/formats/lists';

export const NETWORK = 'BSC';
export const CURRENCY = 'DORU';

export const feeOf = (config: WithdrawalConfig | undefined): DisplayAmount | undefined =>
  arrayFormat(config?.transaction_fee?.[NETWORK]).find(({ currency }) => currency === CURRENCY);

/** More than the fee takes, and no more than there is. */
export function isPayable(amount: string, balance: number | undefined, fee: number | undefined): boolean {
  const wanted = decimal(amount);
  return Boolean(wanted?.gt(decimal(fee) ?? 0) && wanted.lte(decimal(balance) ?? 0));
}

export const isWalletAddress = (address: string): boolean => /^0x[\da-f]{40}$/i.test(address);

/** What arrives, in up to eight decimals; nobody knows as long as the fee isn't known. */
export function arriving(amount: string, fee: number | undefined): string | undefined {
  const taken = decimal(fee);
  if (!taken) return undefined;
  const rest = (decimal(amount) ?? new Big(0)).minus(taken);
  return rest.gt(0) ? new Big(rest.toFixed(8)).toFixed() : '0';
}
