import { WithdawState } from '../../foundation/constants/wallet';

const { CANCELLED, FAILED, REJECTED } = WithdawState;
const failures: readonly unknown[] = [CANCELLED, FAILED, REJECTED];

/** Nothing has left the account, or it has come back. */
export const hasWithdrawalFailed = (state: number | undefined): boolean => failures.includes(state);
