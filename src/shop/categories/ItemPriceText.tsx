import Text from '../../components/elements/Text';
import { classicPrice, profilePrice } from '../../core/money/itemPrices';
import type { OrderInShop } from '../../core/navigation/params/shop';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { buyState } from '../../core/shop/buyState';
import type { ShopService } from '../../core/shop/records';
import { useSellsToPerson } from '../../core/shop/shopKind';
import { useAffiliateMode } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import { useTheme } from '../../foundation/theme/useTheme';
import PriceLines from '../priceTiles/PriceLines';

interface Props extends Pick<OrderInShop, 'isLeadPendingOrder'> {
  item: ShopService;
  /** Nothing is taken off. */
  showOriginalPrice: boolean;
}

/** What an item costs, in a list of names. */
export default function ItemPriceText({ item, showOriginalPrice, isLeadPendingOrder }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currency = useMultiCurrency();
  const isAffiliateMode = useAffiliateMode();
  const isForPerson = useSellsToPerson(isLeadPendingOrder);

  if (isForPerson && (item.best_price || item.buy_type !== undefined)) {
    const state = buyState(item);
    if (state) return <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t(...state)}</Text>;
    return item.can_buy ? <PriceLines price={{ ...profilePrice(item, currency), hasVoucher: false }} /> : null;
  }
  if (!item.for_sale) return null;
  const options = { showOriginalPrice: showOriginalPrice || isAffiliateMode, isAffiliateMode };
  return <PriceLines price={{ ...classicPrice(item, currency, options), hasVoucher: false }} />;
}
