import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { alertError } from '../../core/navigation/openers';
import { cancelPayment } from '../../core/payments/cancelPayment';
import { useAwaitedTransfer } from '../../core/payments/loads';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { logEvent } from '../../foundation/logEvent';
import { showConfirm } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';

const { CONFIRMATION_CANCEL_TRANSACTION, CANCEL_CANCEL_TRANSACTION } = AnalyticTracking.advocate;

/** The bank transfer that the service waits for, if any. */
export function useDueTransfer() {
  const request = useAwaitedTransfer() ?? {};
  const { isBusy, run } = useOneAtATime();
  const { id, uuid, amount } = request;

  const cancel = async () => {
    if (!id) return;
    try {
      await cancelPayment(id);
    } catch (error) {
      alertError(error, 'cancel_failed');
    }
  };

  // The answer is about the request that was asked about, whatever has been loaded meanwhile
  const askToCancel = () => {
    const yes = t('yes');
    showConfirm('', t('confirm_cancel'), yes, t('no'), async (answer) => {
      const isSure = answer === yes;
      if (isSure) await run(cancel);
      logEvent(isSure ? CONFIRMATION_CANCEL_TRANSACTION : CANCEL_CANCEL_TRANSACTION, { uuid, amount });
    });
  };

  const pay = () => NavigationHelper.navigate('TransactionDetail', { itemTransaction: request });

  return { request, isBusy, pay, askToCancel };
}
