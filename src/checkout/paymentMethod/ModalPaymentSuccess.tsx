import Dialog from '../../components/dialog/Dialog';
import type { PaymentRequest } from '../../core/payments/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { PaymentStatus } from '../../foundation/constants/commerce';
import { plainText } from '../../foundation/html/parseHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { successText } from './successText';

interface Props extends Omit<Parameters<typeof successText>[0], 'status'> {
  /** Paid, or on its way. */
  request: PaymentRequest;
  onPressSuccess: (request: PaymentRequest) => void;
  onPressHome: () => void;
}

/** The payment has been made, or will be soon. */
export default function ModalPaymentSuccess({ request, onPressSuccess, onPressHome, ...bought }: Props) {
  const { t } = useTexts();
  const { key, text } = successText({ status: request.status, ...bought });
  const message = plainText(key ? t(key) : text);
  const isPaid = request.status === PaymentStatus.PAID;
  return (
    <Dialog
      sign={Images.IC_DONE}
      // What is still on its way has no title: the sentence takes its place
      title={isPaid ? t('payment_success') : message}
      text={isPaid ? message : undefined}
      onClose={onPressHome}
      buttons={[
        {
          kind: 'link',
          title: t('see_detail_oder'),
          onPress: () => onPressSuccess(request),
          eventName: AnalyticTracking.payment.CLICK_SHOW_LIST_TRANSACTION_HISTORY,
          testID: 'see-receipt',
        },
        {
          kind: 'link',
          title: t('back_home'),
          onPress: onPressHome,
          eventName: AnalyticTracking.home.CLICK_HOME_SCREEN,
          testID: 'back-home',
        },
      ]}
      testID="payment-told"
    />
  );
}
