import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { OrderInShop } from '../../core/navigation/params/shop';
import type { ShopCategory } from '../../core/shop/records';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import CategoryBanner from '../categories/CategoryBanner';
import TileRow, { inPairs, TILE_SIDE } from '../categories/TileRow';
import ProductShoppingItem from '../priceTiles/ProductShoppingItem';

interface Props {
  category: ShopCategory;
  /** The first items scroll sideways, in place of a grid. */
  isRow: boolean;
  order: OrderInShop;
}

/** A category with its first items, and the way to all of them. */
export default function OrderShopCategory({ category, isRow, order }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const items = arrayFormat(category.test_categories);
  if (!items.length) return null;

  const { number_of_starred_services_to_show: wanted } = category;
  const shown = wanted === undefined ? items : items.slice(0, wanted ?? 0);
  const open = () => NavigationHelper.navigate('CategoryDetailScreen', { category, ...order });
  const tiles = (of: typeof items) =>
    of.map((item) => <ProductShoppingItem key={item.id} item={item} isActivePayment {...order} />);

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text nOfLines={1} role="heading" aria-level={2} style={[Fonts.text20Semi, styles.name]}>
          {category.name}
        </Text>
        {isRow && (
          <Touchable style={styles.arrow} onPress={open} accessibilityLabel={`${t('view_all')}: ${category.name}`}>
            <Image source={Images.IC_RIGHT_CHEVRON} resizeMode="contain" style={Common.image.icon12} />
          </Touchable>
        )}
      </View>
      <CategoryBanner address={category.image} style={styles.banner} />
      {isRow ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {tiles(shown)}
        </ScrollView>
      ) : (
        inPairs(shown).map((pair) => <TileRow key={pair[0]?.id}>{tiles(pair)}</TileRow>)
      )}
      <Touchable
        style={styles.all}
        onPress={open}
        eventName={AnalyticTracking.shop.CLICK_SHOP_CATEGORY_DETAIL}
        eventParams={AnalyticTrackingParams.ShopScreen.onClickCategoryDetail(category)}
        testID={`all-of-${category.id}`}
      >
        <Text style={[Fonts.text16Semi, styles.link]}>{`${t('view_all_products')} (${items.length})`}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: scale(20) },
  head: { flexDirection: 'row', alignItems: 'center', marginHorizontal: TILE_SIDE, marginBottom: scale(12) },
  name: { flex: 1 },
  arrow: { width: scale(44), height: scale(44), alignItems: 'flex-end', justifyContent: 'center' },
  banner: { marginHorizontal: TILE_SIDE, marginBottom: scale(16) },
  row: { paddingLeft: TILE_SIDE, paddingBottom: scale(12) },
  all: { alignSelf: 'center', minHeight: scale(44), justifyContent: 'center', paddingHorizontal: scale(12) },
  link: { color: Colors.janitor },
});
