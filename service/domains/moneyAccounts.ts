import { routes } from '../http';

/** Money accounts of the wallet: balance, transactions, withdrawals. */
export const moneyAccounts = routes();
