import CartIcon from '../../src/cart/cartNotices/CartIcon';
import OverlapReportPopup from '../../src/cart/cartNotices/OverlapReportPopup';
import PopupServicePendingOrder from '../../src/cart/cartNotices/PopupServicePendingOrder';
import { State, States } from '../States';

const doNothing = () => undefined;
const refusal = {
  statusCode: 400,
  message: 'This person has this report already.',
  errors_detail: { code: 1202, detail: { overlapped_service_name: ['Nutrition'] } },
};

export default function CartNoticesPage() {
  return (
    <States>
      <State name="empty cart">
        <CartIcon onPress={doNothing} access_new_shopfor />
      </State>
      <State name="15 items">
        <CartIcon onPress={doNothing} count={15} access_new_shopfor />
      </State>
      <State name="older shops">
        <CartIcon onPress={doNothing} count={2} />
      </State>
      <State name="over a picture">
        <CartIcon onPress={doNothing} count={120} borderCircle />
      </State>
      <State name="the report is there already">
        <OverlapReportPopup overlapText={refusal} replaceReport={doNothing} />
      </State>
      <State name="in an unpaid order">
        <PopupServicePendingOrder id={1} />
      </State>
      <State name="order anew">
        <PopupServicePendingOrder id={1} isAdd onPressAddToCart={doNothing} />
      </State>
    </States>
  );
}
