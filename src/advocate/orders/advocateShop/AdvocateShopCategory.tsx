import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { ShopCategory } from '../../../core/shop/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import NewShopItem from '../../../shop/priceTiles/NewShopItem';
import { SIDE } from './measures';

interface Props {
  category: ShopCategory;
  /** Beside a partner's own products: one row that scrolls. */
  isInRow: boolean;
}

/** The products of a category that the service recommends, and the way to all others. */
export default function AdvocateShopCategory({ category, isInRow }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { name, image, number_of_starred_services_to_show: most } = category;
  const services = arrayFormat(category.test_categories);
  if (services.length === 0) return null;

  const openCategory = () => NavigationHelper.navigate('CategoryDetailScreen', { category });
  const tiles = services
    .slice(0, most === undefined ? undefined : (most ?? 0))
    .map((item) => (
      <NewShopItem
        key={item.id}
        item={item}
        isActivePayment
        showOriginalPrice
        isAffiliateMode
        verticalPrice
        {...(isInRow && { containerStyle: styles.slim, imageStyle: styles.low })}
      />
    ));
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text nOfLines={1} role="heading" aria-level={2} style={[Fonts.text20Semi, styles.name]}>
          {name}
        </Text>
        {isInRow && (
          <Touchable
            style={styles.more}
            onPress={openCategory}
            accessibilityLabel={`${t('view_all_products')}: ${name ?? ''}`}
          >
            <Image source={Images.IC_RIGHT_CHEVRON} style={styles.arrow} resizeMode="contain" alt="" />
          </Touchable>
        )}
      </View>
      {Boolean(image) && <Picture source={image ?? ''} style={styles.picture} />}
      {isInRow ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {tiles}
        </ScrollView>
      ) : (
        <View style={styles.grid}>{tiles}</View>
      )}
      <Touchable style={styles.all} onPress={openCategory} testID={`all-products-${category.id}`}>
        <Text style={[Fonts.text14Semi, styles.link]}>{`${t('view_all_products')} (${services.length})`}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: scale(28) },
  head: { flexDirection: 'row', alignItems: 'center', marginHorizontal: SIDE, marginBottom: scale(12) },
  name: { flexShrink: 1 },
  more: { width: scale(44), height: scale(32), alignItems: 'center', justifyContent: 'center' },
  arrow: { width: scale(12), height: scale(12) },
  picture: {
    height: scale(120),
    marginHorizontal: SIDE,
    marginBottom: scale(12),
    borderRadius: scale(10),
    backgroundColor: themeColors.brilliantWhite,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scale(12), paddingLeft: SIDE },
  row: { paddingHorizontal: SIDE, paddingBottom: 2 },
  slim: { width: percentOfWidth(35) },
  low: { height: percentOfWidth(24) },
  all: { alignItems: 'center', justifyContent: 'center', minHeight: scale(44) },
  link: { color: themeColors.janitor },
});
