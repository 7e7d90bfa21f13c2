import type { CartAddResult } from '../../core/cart/addToCart';
import { dismissPopup, showAlert, showFullModal } from '../../foundation/popup';
import OverlapReportPopup from './OverlapReportPopup';
import PopupServicePendingOrder from './PopupServicePendingOrder';

/** Tells why something has not come into the cart, with the way out that there is. */
export function showRefusal(result: CartAddResult, addAgain: (should_override?: true) => void): void {
  const again = (should_override?: true) => () => {
    dismissPopup();
    addAgain(should_override);
  };
  if (result.is === 'overlap') {
    showFullModal(<OverlapReportPopup overlapText={result.error} replaceReport={again(true)} />);
  } else if (result.is === 'awaitsPayment') {
    showFullModal(<PopupServicePendingOrder isAdd id={result.paymentRequestId} onPressAddToCart={again()} />);
  } else if (result.is !== 'added') showAlert('', result.text);
}
