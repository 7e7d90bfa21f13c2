import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { PaymentRequest } from '../../../core/payments/records';
import { PaymentType } from '../../../foundation/constants/commerce';

/** Where the customer of an order has to transfer its money. */
export const showOrderTransfer = (request: PaymentRequest): void =>
  NavigationHelper.navigate('TransactionDetail', {
    itemTransaction: { ...request, payment_type: PaymentType.MONEY_TRANFER },
    isAdvocate: true,
  });
