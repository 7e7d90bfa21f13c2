import { type RefObject, useState } from 'react';
import LoadingModal from '../../components/loading/LoadingModal';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { holdsPersons, useShopKind } from '../../core/shop/shopKind';
import ModalCartShoppingProfile from '../personCart/ModalCartShoppingProfile';
import ModalCart from '../serviceCart/ModalCart';
import { useLineChange } from './useLineChange';

interface Props {
  /** See `useShopCart`. */
  sheet: RefObject<SheetHandle | null>;
  /** The cart is asked for before it opens. */
  isOpening?: boolean;
}

/** The cart over a shop page, as the user's shop holds it: by person, or by test. */
export default function ShopCart({ sheet, isOpening = false }: Props) {
  const kind = useShopKind();
  const isAffiliateMode = kind === 'advocate';
  const [isLoading, setLoading] = useState(false);
  const close = () => sheet.current?.close();
  const { isBusy, change } = useLineChange(close);

  const checkOut = () => {
    close();
    NavigationHelper.navigate(isAffiliateMode ? 'CheckoutAdvocateOrder' : 'NewConfirmationInformation');
  };

  return (
    <>
      {holdsPersons(kind) ? (
        <ModalCartShoppingProfile
          refModalCart={sheet}
          hideModalCart={close}
          setLoadingCart={setLoading}
          loadingCart={isLoading}
        />
      ) : (
        <ModalCart
          isAffiliateMode={isAffiliateMode}
          refModalCart={sheet}
          hideModalCart={close}
          onPress={checkOut}
          onPressPlusItem={change}
        />
      )}
      <LoadingModal showModal={isLoading || isBusy || isOpening} />
    </>
  );
}
