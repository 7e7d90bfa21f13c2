import { buildKeys } from '../../foundation/config';
import { PaymentType } from '../../foundation/constants/commerce';
import { withWalletApp } from '../../platform/walletApps';

/** Begins a payment with the press itself: some ways to pay lead to another application. */
export const payBy = <Result>(method: string, pay: () => Promise<Result>): Promise<Result> =>
  method === PaymentType.MOMO || method === PaymentType.ZALOPAY
    ? withWalletApp(pay, buildKeys.WALLET_TEST_PAGE)
    : pay();
