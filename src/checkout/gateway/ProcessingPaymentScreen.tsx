import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RouteParams } from '../../core/navigation/routes';
import { moneyText } from '../../foundation/formats/missing';
import StatusPage from './StatusPage';
import { usePaymentStatus } from './usePaymentStatus';

/** Shows how a payment stands; links of the service lead here. */
export default function ProcessingPaymentScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'ProcessingPaymentScreen'>) {
  const status = usePaymentStatus(route.params?.uuid, { isReadAtOnce: true });
  return <StatusPage status={status} hasItems amountOf={({ amount }) => moneyText(amount)} />;
}
