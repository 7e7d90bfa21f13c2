import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RouteParams } from '../../core/navigation/routes';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { moneyText } from '../../foundation/formats/missing';
import { getFormattedPriceByCurrency, shownCurrency } from '../../foundation/prices';
import StatusPage from './StatusPage';
import { useWalletPayment } from './useWalletPayment';

/** A payment in a wallet application, and how it stands. */
export default function WalletPaymentScreen({ route }: NativeStackScreenProps<RouteParams, 'CheckoutScreen'>) {
  const currencyCode = useMultiCurrency();
  const { status, isBusy } = useWalletPayment(route.params);
  return (
    <StatusPage
      status={status}
      isBusy={isBusy}
      type={route.params.payment_type}
      amountOf={({ amount, amount_by_currencies: prices }) =>
        getFormattedPriceByCurrency({ prices, currencyCode: shownCurrency({ prices, currencyCode }) }) ||
        moneyText(amount)
      }
    />
  );
}
