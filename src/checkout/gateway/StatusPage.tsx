import { StyleSheet } from 'react-native';
import Loaded from '../../components/loading/Loaded';
import LoadingComponent from '../../components/loading/LoadingComponent';
import Page from '../../components/page/Page';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { gatewayName } from '../../core/payments/paymentWords';
import type { PaymentRequest } from '../../core/payments/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import StatusCard from './StatusCard';
import type { usePaymentStatus } from './usePaymentStatus';

interface Props {
  status: ReturnType<typeof usePaymentStatus>;
  /** Something else runs, too. */
  isBusy?: boolean;
  amountOf: (request: PaymentRequest) => string;
  hasItems?: boolean;
  /** Of the method, while the service has told none. */
  type?: string;
}

/** How a payment stands. Every way back leads home, since the payment goes on by itself. */
export default function StatusPage({ status, isBusy = false, amountOf, hasItems, type }: Props) {
  const { t } = useTexts();
  const { request, isReading, hasFailed, read } = status;
  const isWaiting = isReading || isBusy;
  const title = gatewayName(request?.payment_type ?? type);
  const page = {
    // Nobody acts on what is being asked for again
    content: isWaiting ? undefined : request,
    hasFailed: hasFailed && !isWaiting,
    hasReloadFailed: hasFailed,
    reload: () => void read(),
  };
  return (
    <Page
      title={title && t(title)}
      bar={{ customBackAction: () => NavigationHelper.navigate('TabHome') }}
      ground={Colors.azure}
      contentStyle={styles.content}
    >
      <Loaded page={page} loading={<LoadingComponent style={styles.loading} text={t('payment_pending')} />}>
        {(known) => <StatusCard request={known} amount={amountOf(known)} hasItems={hasItems} />}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(20) },
  loading: { position: 'relative', minHeight: scale(240), backgroundColor: 'transparent' },
});
