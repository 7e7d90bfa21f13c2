import Outdated from '../../components/loading/Outdated';
import { useCart } from '../../core/cart/loads';

/** Above an open cart: keeps it up to date, and says so when nothing comes. */
export default function CartAge() {
  const { hasReloadFailed, reload } = useCart(true);
  return hasReloadFailed && <Outdated onPress={reload} />;
}
