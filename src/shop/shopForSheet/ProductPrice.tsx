import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Picture from '../../components/pictures/Picture';
import { amountOf, salePrice, writePrices } from '../../core/money/itemPrices';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import type { BuyingProfile, ShopService } from '../../core/shop/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import UnlockNote from './UnlockNote';

interface Props {
  item: ShopService;
  /** For whom it is bought, as soon as that is known. */
  buyer?: BuyingProfile;
}

/** What is bought, and what it costs for the chosen person. */
export default function ProductPrice({ item, buyer }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currency = useMultiCurrency();
  const best = buyer?.best_price;
  const isOwn = amountOf(best) !== undefined;
  const sale = salePrice(item, currency);
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <Picture source={item.images?.[0]?.medium} style={styles.picture} />
        <View style={styles.words}>
          <Text nOfLines={2} style={Fonts.text16Semi}>
            {item.display_name || item.name}
          </Text>
          <Text style={[Fonts.text16Semi, styles.price]} testID="price-for-person">
            {isOwn ? writePrices([best], currency)[0] : sale.now}
          </Text>
        </View>
      </View>
      {!buyer && sale.unlock && (
        <UnlockNote
          price={sale.unlock}
          text={t('cart_and_shop.unlock_price_is')}
          eventParams={{ from: 'ModalShopFor' }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginTop: scale(12), marginHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  picture: { width: scale(65), height: scale(65), borderRadius: scale(8), backgroundColor: Colors.brilliantWhite },
  words: { flex: 1, gap: scale(4) },
  price: { color: Colors.japaneseLaurel },
});
