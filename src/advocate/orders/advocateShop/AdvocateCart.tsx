import ModalCart from '../../../cart/serviceCart/ModalCart';
import LoadingModal from '../../../components/loading/LoadingModal';
import ModalNotAccessibleSupport from '../../dashboard/switchMode/ModalNotAccessibleSupport';
import type { useAdvocateCart } from './useAdvocateCart';

/** What the cart's button opens: the cart, or why there is none. */
export default function AdvocateCart(props: ReturnType<typeof useAdvocateCart>['layers']) {
  const { sheet, isRefused, setRefused, isBusy, change, checkOut } = props;
  return (
    <>
      <ModalCart
        isAffiliateMode
        refModalCart={sheet}
        hideModalCart={() => sheet.current?.close()}
        onPress={checkOut}
        onPressPlusItem={change}
      />
      <ModalNotAccessibleSupport visible={isRefused} setShowModal={setRefused} />
      <LoadingModal showModal={isBusy} />
    </>
  );
}
