import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import Button from '../../components/elements/Button';
import PaymentMethodList from '../../components/payment/PaymentMethodList';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { type MethodType, paymentMethods, validMethod } from '../../core/payments/paymentMethods';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';

interface Props {
  method: RefObject<SheetHandle | null>;
  paymentMethod: string | undefined;
  setPaymentMethod: (type: MethodType) => void;
  onPay: (type: MethodType) => void;
  /** In đồng. */
  finalTotalPrice: number;
  loading: boolean;
}

/** The ways to pay, and the button that does. */
export default function ModalPaymentMethod(props: Props) {
  const { method, paymentMethod, setPaymentMethod, onPay, finalTotalPrice, loading } = props;
  const { t } = useTexts();
  const methods = paymentMethods(useMultiCurrency(), finalTotalPrice);
  const chosen = validMethod(methods, paymentMethod);

  return (
    <Sheet
      ref={method}
      title={t('payment_method')}
      contentStyle={styles.content}
      footer={
        <Button
          title={t('pay_now')}
          disable={!chosen}
          loading={loading}
          onPress={() => chosen && onPay(chosen)}
          eventName={AnalyticTracking.payment.CLICK_PAYMENT}
          testID="pay-now"
        />
      }
      testID="payment-methods"
    >
      <PaymentMethodList
        methods={methods}
        chosen={chosen}
        onChoose={setPaymentMethod}
        eventName={AnalyticTracking.payment.CLICK_PAYMENT_METHOD}
        eventParams={({ title }) => AnalyticTrackingParams.Payment.onClickPaymentMethod({ name: title })}
      />
    </Sheet>
  );
}

const SIDE = 20;

const styles = StyleSheet.create({
  content: { paddingHorizontal: SIDE, paddingBottom: scale(12) },
});
