import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import CartIcon from '../../../cart/cartNotices/CartIcon';
import Touchable from '../../../components/elements/Touchable';
import List from '../../../components/lists/List';
import TryAgain from '../../../components/loading/TryAgain';
import Page from '../../../components/page/Page';
import { actionGetListBanner, actionGetListService } from '../../../core/shop/shopSlice';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ItemCategory from '../../../shop/categories/ItemCategory';
import ModalSearchBar from '../../../shop/categories/ModalSearchBar';
import AdvocateCart from './AdvocateCart';
import BannerStrip from './BannerStrip';
import CategoryBlock from './CategoryBlock';
import HighlightBlock from './HighlightBlock';
import QuickLinks from './QuickLinks';
import { useAdvocateCart } from './useAdvocateCart';
import { useAdvocateStart } from './useAdvocateStart';

/** The same in every language. */
const TITLE = 'Shop';

/** What advocates sell, at their prices; the first tab of their mode. */
export default function ShopAdvocateScreen() {
  useAdvocateStart();
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const dispatch = useAppDispatch();
  const categories = useAppSelector(({ shop }) => shop.services);
  const highlights = useAppSelector(({ shop }) => shop.highlightService).filter(
    ({ test_categories }) => test_categories?.length,
  );
  const hasNone = useAppSelector(({ shop }) => shop.hasNoServices);
  const cart = useAdvocateCart();
  const [isSearching, setSearching] = useState(false);

  const hasHighlights = highlights.length > 0;
  // Beside a partner's own products the others wait until somebody asks for them
  const [expansion, setExpansion] = useState({ hasHighlights, isExpanded: !hasHighlights });
  if (expansion.hasHighlights !== hasHighlights) setExpansion({ hasHighlights, isExpanded: !hasHighlights });
  const { isExpanded } = expansion;

  const refresh = () => {
    dispatch(actionGetListBanner());
    dispatch(actionGetListService());
  };

  return (
    <Page
      title={TITLE}
      ground={Colors.azure}
      hasList
      bar={{
        hideBackButton: true,
        titleStyle: Fonts.text24Semi,
        titleTextView: styles.title,
        rightItemComponent: () => (
          <>
            <Touchable
              style={styles.search}
              onPress={() => setSearching(true)}
              accessibilityLabel={t('search_products')}
              testID="open-search"
            >
              <Image source={Images.IC_BAR_SEARCH} resizeMode="contain" style={Common.image.icon24} />
            </Touchable>
            <CartIcon count={cart.count} onPress={cart.open} />
          </>
        ),
      }}
    >
      <List
        data={isExpanded ? categories : []}
        renderItem={({ item }) => <CategoryBlock category={item} isInRow={hasHighlights} />}
        extraData={hasHighlights}
        keyExtractor={({ id }) => String(id)}
        refreshing={false}
        onRefresh={refresh}
        ListHeaderComponent={
          <>
            <BannerStrip />
            <QuickLinks />
            {hasHighlights && (
              <HighlightBlock
                group={highlights[0]}
                isExpanded={isExpanded}
                onExpand={() => setExpansion({ hasHighlights, isExpanded: true })}
              />
            )}
          </>
        }
        // The own products of an organisation stand in the header
        ListEmptyComponent={hasHighlights ? null : hasNone ? <TryAgain onPress={refresh} /> : <ShopLoading />}
        ListFooterComponent={<View style={styles.end} />}
        testID="advocate-shop"
      />
      <ModalSearchBar
        visible={isSearching}
        setVisible={setSearching}
        allCategories={[...highlights, ...categories]}
        isActivePayment
        showOriginalPrice
      />
      <AdvocateCart {...cart.layers} />
    </Page>
  );
}

const ShopLoading = () => (
  <View style={styles.loading}>
    <ItemCategory />
    <ItemCategory />
    <ItemCategory />
  </View>
);

const styles = StyleSheet.create({
  title: { left: percentOfWidth(4.3), justifyContent: 'flex-start' },
  search: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  loading: { marginTop: scale(28) },
  end: { height: 80 },
});
