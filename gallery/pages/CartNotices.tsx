/*
 * Draws the cart icon and two cart popups side by side, one `State` for each situation they can be
 * in. The page keeps no state of its own: counts, the refusal and the order id are fixed values
 * handed down as props, and the handlers it passes do nothing. To show a further situation, add a
 * `State` with other props.
 */
import { View } from 'react-native';
import CartIcon from '../../src/cart/cartNotices/CartIcon';
import OverlapReportPopup from '../../src/cart/cartNotices/OverlapReportPopup';
import PopupServicePendingOrder from '../../src/cart/cartNotices/PopupServicePendingOrder';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

/**
 * Shared by the icons and popups here, so a press leaves the page as it is.
 */
const doNothing = () => undefined;
/**
 * Goes whole into `overlapText`, which therefore takes an object here and not a string. The names
 * of the overlapping services lie deep inside, as an array under `errors_detail.detail`.
 */
const refusal = {
  statusCode: 400,
  message: 'This person has this report already.',
  errors_detail: { code: 1202, detail: { overlapped_service_name: ['Nutrition'] } },
};

export default function CartNoticesPage() {
  const { Layout } = useTheme();
  return (
    <States>
      <State name="empty cart">
        <View style={Layout.row}>
          <CartIcon onPress={doNothing} access_new_shopfor />
        </View>
      </State>
      <State name="15 items">
        <View style={Layout.row}>
          <CartIcon onPress={doNothing} count={15} access_new_shopfor />
        </View>
      </State>
      <State name="older shops">
        <View style={Layout.row}>
          <CartIcon onPress={doNothing} count={2} />
        </View>
      </State>
      <State name="over a picture">
        <View style={Layout.row}>
          <CartIcon onPress={doNothing} count={120} borderCircle />
        </View>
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
