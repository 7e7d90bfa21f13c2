import { ScrollView, StyleSheet, View } from 'react-native';
import LoadingComponent from '../../components/loading/LoadingComponent';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { gatewayName } from '../../core/payments/paymentWords';
import type { PaymentRequest } from '../../core/payments/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useBack } from '../../platform/back/useBack';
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

const goHome = () => NavigationHelper.navigate('TabHome');

/** How a payment stands. Every way back leads home, since the payment goes on by itself. */
export default function StatusPage({ status, isBusy = false, amountOf, hasItems, type }: Props) {
  const { t } = useTexts();
  const { Common } = useTheme();
  const { request, isReading, hasFailed, read } = status;
  const isWaiting = isReading || isBusy;
  // While nothing is drawn there is no bar that answers
  useBack(() => {
    goHome();
    return true;
  }, isWaiting && !request);

  if (isWaiting && !request) {
    return (
      <View style={styles.ground}>
        <LoadingComponent style={Common.backgroundReset} />
      </View>
    );
  }
  const title = gatewayName(request?.payment_type ?? type);
  return (
    <Wrapper paddingHeader>
      <NavBar title={title && t(title)} customBackAction={goHome} />
      <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
        {request ? (
          <StatusCard request={request} amount={amountOf(request)} hasItems={hasItems} />
        ) : (
          hasFailed && <TryAgain onPress={() => void read()} />
        )}
      </ScrollView>
      {isWaiting && <LoadingComponent paddingHeader />}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.azure },
  content: { paddingHorizontal: percentOfWidth(5), paddingTop: scale(20) },
});
