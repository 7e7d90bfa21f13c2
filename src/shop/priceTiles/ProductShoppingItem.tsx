import { memo } from 'react';
import Text from '../../components/elements/Text';
import { profilePrice } from '../../core/money/itemPrices';
import type { OrderInShop } from '../../core/navigation/params/shop';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { buyState } from '../../core/shop/buyState';
import { useTexts } from '../../foundation/texts/useTexts';
import { useTheme } from '../../foundation/theme/useTheme';
import { openItem } from './openItem';
import PriceLines from './PriceLines';
import ShopTile, { type TileProps } from './ShopTile';

interface Props extends TileProps, OrderInShop {}

/** An item as it is sold to the person for whom the user shops. */
function ProductShoppingItem(props: Props) {
  const { item, isActivePayment, verticalPrice, isLeadPendingOrder, pendingOrder, ...others } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currency = useMultiCurrency();

  const state = isActivePayment ? buyState(item) : undefined;
  const price = isActivePayment && !state && item.can_buy ? profilePrice(item, currency) : undefined;

  return (
    <ShopTile
      {...others}
      item={item}
      onPress={() => openItem(item, { fromShop: true, isLeadPendingOrder, pendingOrder })}
      saving={price?.saving}
    >
      {state && <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t(...state)}</Text>}
      {price && <PriceLines price={price} isVertical={verticalPrice} />}
    </ShopTile>
  );
}

export default memo(ProductShoppingItem);
