import { useAppSelector } from '../../core/store/hooks';
import OrderAffiliateItem from './OrderAffiliateItem';

/** The card of the home page. */
export default function PreparedOrders() {
  return <OrderAffiliateItem orderCustomer={useAppSelector(({ cart }) => cart.pendingOrder)} />;
}
