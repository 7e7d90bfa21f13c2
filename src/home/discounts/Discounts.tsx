import { ScrollView, StyleSheet, View } from 'react-native';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useDiscounts } from '../../core/shop/loads';
import { useShopKind } from '../../core/shop/shopKind';
import { useActivePayment, useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import ServiceDiscountItem from '../../shop/priceTiles/ServiceDiscountItem';
import CardTitle from '../cardParts/CardTitle';

/** Tests that cost this user less at the moment. */
export default function Discounts() {
  const { t } = useTexts();
  const isPaying = useActivePayment();
  const hasNewShop = useShopKind() === 'current';
  const isTime = useAppSelector(({ insist }) => insist.isHomeLoaded);
  const { content: tests = [], isLoading } = useDiscounts(isTime);

  if (!isPaying) return null;
  if (!tests.length) return isLoading ? <HomePagePlaceholder.ServiceView /> : null;

  const title = t('homepage.in_the_shop');
  const openAll = () => {
    if (hasNewShop) {
      NavigationHelper.navigate('TabShop', { fromHome: true });
    } else {
      const category = { test_categories: tests, name: title };
      NavigationHelper.navigate('CategoryDetailScreen', { category, isDiscount: true, isHomePage: true });
    }
  };
  return (
    <View style={styles.section}>
      <CardTitle title={title} onViewAll={openAll} eventName={AnalyticTracking.shop.CLICK_SHOP_SCREEN} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {tests.map((test) => (
          <ServiceDiscountItem key={test.id} item={test} isActivePayment={isPaying} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: scale(20) },
  row: { gap: percentOfWidth(4), paddingLeft: percentOfWidth(5.33), paddingRight: 20, paddingVertical: scale(10) },
});
