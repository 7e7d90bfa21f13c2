import { memo } from 'react';
import { type ClassicPriceOptions, classicPrice } from '../../core/money/itemPrices';
import type { OrderInShop } from '../../core/navigation/params/shop';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { openItem } from './openItem';
import PriceLines from './PriceLines';
import ShopTile, { type TileProps } from './ShopTile';

interface Props extends TileProps, ClassicPriceOptions, OrderInShop {}

/** An item of the classic shop, and of the advocates'. */
function NewShopItem(props: Props) {
  const { item, isActivePayment, verticalPrice, isLeadPendingOrder, pendingOrder, ...others } = props;
  const currency = useMultiCurrency();
  const corporation = useAppSelector(({ userprofile }) => userprofile.userprofile.corporate_ref_code?.corporation);
  const hasOwnLook = useCanAccessFeature(USER_PEMISSION.ACCESS_ENTERPRISE_FOCUS_UX);

  const price = isActivePayment ? classicPrice(item, currency, props) : undefined;
  const isOfCorporation =
    hasOwnLook &&
    corporation?.allow_user_to_view_custom_info &&
    price?.corporationId !== undefined &&
    price.corporationId === corporation.id;
  const color = (isOfCorporation && corporation.color) || undefined;

  return (
    <ShopTile
      {...others}
      item={item}
      onPress={() => openItem(item, { isLeadPendingOrder, pendingOrder })}
      saving={price?.saving}
      savingColor={color}
    >
      {price && <PriceLines price={price} isVertical={verticalPrice} voucherColor={color} />}
    </ShopTile>
  );
}

export default memo(NewShopItem);
