import { ContributionStatus } from '../../foundation/constants/wallet';

const {
  REGISTERED,
  VERIFYING,
  APPROVED,
  WAIT_FOR_PAYMENT,
  PAYMENT_SUCCESS,
  CHECKING_PAYMENT,
  CHECKING_PAYMENT_INTERRUPTED,
  CHECKING_PAYMENT_STOPPED,
  DISTRIBUTING_DAO_TOKEN,
  DISTRIBUTING_DAO_TOKEN_INTERRUPTED,
  READY_TO_RE_DISTRIBUTE_DAO_TOKEN,
  DISTRIBUTING_DAO_TOKEN_SUCCESS,
} = ContributionStatus;

const paid: readonly unknown[] = [
  PAYMENT_SUCCESS,
  CHECKING_PAYMENT_STOPPED,
  DISTRIBUTING_DAO_TOKEN,
  DISTRIBUTING_DAO_TOKEN_INTERRUPTED,
  READY_TO_RE_DISTRIBUTE_DAO_TOKEN,
  DISTRIBUTING_DAO_TOKEN_SUCCESS,
];

const checked: readonly unknown[] = [CHECKING_PAYMENT, CHECKING_PAYMENT_INTERRUPTED];

const pending: readonly unknown[] = [REGISTERED, VERIFYING, APPROVED, WAIT_FOR_PAYMENT, ...checked];

/** Paid: its contributor is a member of the project, and it can't be cancelled any more. */
export const checkDaoContributionSuccess = (state?: unknown): boolean => paid.includes(state);

/** Neither paid nor given up. */
export const checkDaoContributionPending = (state?: unknown): boolean => pending.includes(state);

/** The money may have arrived: nobody should pay again before that is known. */
export const isPaymentChecked = (state?: unknown): boolean => checked.includes(state);
