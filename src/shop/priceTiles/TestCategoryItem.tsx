import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import Picture from '../../components/pictures/Picture';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { isPartnerProduct, salePrice } from '../../core/money/itemPrices';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import type { ShopService } from '../../core/shop/records';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { pictureOf } from './pictureOf';
import SavingPill from './SavingPill';

interface Props {
  item: ShopService;
  /** Without it no price is shown. */
  isActivePayment: boolean;
}

/** An item of the current shop, as wide as the page. Long lists hold many: it is drawn anew only for other properties. */
function TestCategoryItem({ item, isActivePayment }: Props) {
  const { Common, Fonts } = useTheme();
  const price = salePrice(item, useMultiCurrency());
  const tag = item.tag_lines?.[0]?.name;

  const open = () =>
    NavigationHelper.navigate(isPartnerProduct(item) ? 'NewShopDetailScreen' : 'ProductDetail', { serviceItem: item });

  return (
    <Card
      style={[Common.marginContent, styles.card]}
      onPress={open}
      eventName={AnalyticTracking.shop.CLICK_PRODUCT_DETAIL}
      eventParams={AnalyticTrackingParams.ShopScreen.onClickProductDetail(item)}
      testID={`item-${item.id}`}
    >
      <Picture source={pictureOf(item)} style={styles.picture} />
      <View style={styles.words}>
        {Boolean(item.hint_text) && <Text style={[Fonts.text12, styles.hint]}>{item.hint_text}</Text>}
        <Text nOfLines={2} style={Fonts.text16Bold}>
          {item.display_name || item.name}
        </Text>
        {isActivePayment && <Text style={[Fonts.text16Semi, styles.price]}>{price.now}</Text>}
        <HtmlParagraph htmlContent={item.short_description} FontStyle={styles.about} />
      </View>
      {price.saving !== undefined && <SavingPill saving={price.saving} style={[styles.onEdge, styles.saving]} />}
      {Boolean(tag) && (
        <Text nOfLines={1} style={[Fonts.text12Semi, styles.onEdge, styles.tag]}>
          {tag}
        </Text>
      )}
    </Card>
  );
}

export default memo(TestCategoryItem);

const PILL = scale(20);

const styles = StyleSheet.create({
  // The pills stand half outside
  card: { flexDirection: 'row', gap: scale(12), marginTop: PILL / 2, marginBottom: scale(14) },
  picture: {
    width: scale(64),
    height: scale(64),
    borderRadius: scale(5),
    backgroundColor: Colors.brilliantWhite,
  },
  words: { flex: 1, gap: scale(2) },
  hint: { color: Colors.dimGray },
  price: { color: Colors.japaneseLaurel },
  about: { fontSize: scale(14), lineHeight: scale(22), color: Colors.davyGrey },
  onEdge: { position: 'absolute', top: -PILL / 2 },
  saving: { left: scale(16) },
  tag: {
    right: scale(16),
    height: PILL,
    maxWidth: '60%',
    lineHeight: PILL,
    paddingTop: 0,
    paddingHorizontal: scale(8),
    borderRadius: PILL / 2,
    overflow: 'hidden',
    color: Colors.darkCerulean,
    backgroundColor: Colors.pattensBlue,
  },
});
