import { type RefObject, useState } from 'react';
import LoadingModal from '../../components/loading/LoadingModal';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAffiliateMode, useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import ModalCartShoppingProfile from '../personCart/ModalCartShoppingProfile';
import ModalCart from '../serviceCart/ModalCart';
import { useLineChange } from './useLineChange';

interface Props {
  /** See `useShopCart`. */
  sheet: RefObject<SheetHandle | null>;
}

/** The cart over a shop page, as the user's shop holds it: by person, or by test. */
export default function ShopCart({ sheet }: Props) {
  const isAffiliateMode = useAffiliateMode();
  const isCurrent = useCanAccessFeature(USER_PEMISSION.ACCESS_NEW_SHOPFOR);
  const isOfPerson = useCanAccessFeature(USER_PEMISSION.ACCESS_SHOPPING_PROFILE);
  const [isLoading, setLoading] = useState(false);
  const close = () => sheet.current?.close();
  const { isBusy, change } = useLineChange(close);

  const checkOut = () => {
    close();
    NavigationHelper.navigate(isAffiliateMode ? 'CheckoutAdvocateOrder' : 'NewConfirmationInformation');
  };

  return (
    <>
      {(isCurrent || isOfPerson) && !isAffiliateMode ? (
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
      <LoadingModal showModal={isLoading || isBusy} />
    </>
  );
}
