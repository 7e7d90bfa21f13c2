import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { alertError, withPaymentRequest } from '../../core/navigation/openers';
import { cancelPayment } from '../../core/payments/cancelPayment';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import type { Id } from '../../foundation/id';
import { dismissPopup } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import NoticeCard from './NoticeCard';

interface Props {
  /** Of the payment request that holds the item. */
  id: Id | undefined;
  /** The user has tried to add the item: it can be ordered anew. */
  isAdd?: boolean;
  /** Adds it, once the former order has been cancelled. */
  onPressAddToCart?: () => void;
  /** The former order could not be cancelled: it may have been paid, or cancelled elsewhere. */
  onRefused?: () => void;
}

/** An item stands in an order that isn't paid yet: the content of a popup. */
export default function PopupServicePendingOrder({ id, isAdd = false, onPressAddToCart, onRefused }: Props) {
  const { t } = useTexts();

  const { isBusy, run } = useOneAtATime();

  const orderAnew = () =>
    run(async (isWanted) => {
      try {
        const isCancelled = id !== undefined && (await cancelPayment(id));
        // Whoever has closed the question meanwhile orders nothing
        if (!isWanted()) return onRefused?.();
        dismissPopup();
        if (isCancelled) onPressAddToCart?.();
      } catch (error) {
        if (isWanted()) dismissPopup();
        alertError(error);
        onRefused?.();
      }
    });
  const viewOrder = () => {
    dismissPopup();
    void withPaymentRequest(id, (itemTransaction) =>
      NavigationHelper.navigate('TransactionDetail', { itemTransaction }),
    );
  };

  return (
    <NoticeCard
      title={t(isAdd ? 'cart_and_shop.sure_re_order_service' : 'cart_and_shop.this_service_is_found')}
      text={t(isAdd ? 'cart_and_shop.if_you_re_order' : 'cart_and_shop.payment_is_being_processed')}
      action={t(isAdd ? 'cart_and_shop.re_order' : 'cart_and_shop.view_order')}
      onAction={isAdd ? () => void orderAnew() : viewOrder}
      isBusy={isBusy}
      wayOut={t('cart_and_shop.cancel_close')}
    />
  );
}
