import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import CartIcon from '../../../cart/cartNotices/CartIcon';
import Touchable from '../../../components/elements/Touchable';
import PagedList from '../../../components/lists/PagedList';
import TryAgain from '../../../components/loading/TryAgain';
import Page from '../../../components/page/Page';
import { useAdvocateShop } from '../../../core/advocate/loads';
import { askAgain } from '../../../core/request/loads';
import { usePull } from '../../../core/request/usePull';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ItemCategory from '../../../shop/categories/ItemCategory';
import ModalSearchBar from '../../../shop/categories/ModalSearchBar';
import AdvocateCart from './AdvocateCart';
import AdvocateShopCategory from './AdvocateShopCategory';
import BannerStrip from './BannerStrip';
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
  const shop = useAdvocateShop();
  const { highlights = [], categories = [] } = shop.content ?? {};
  const pull = usePull(() => askAgain('shop'));
  const cart = useAdvocateCart();
  const [isSearching, setSearching] = useState(false);

  const hasHighlights = highlights.length > 0;
  // Beside a partner's own products the others wait until somebody asks for them
  const [expansion, setExpansion] = useState({ hasHighlights, isExpanded: !hasHighlights });
  if (expansion.hasHighlights !== hasHighlights) setExpansion({ hasHighlights, isExpanded: !hasHighlights });
  const { isExpanded } = expansion;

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
      <PagedList
        toEdge
        list={{ ...shop, ...pull, rows: isExpanded ? categories : [] }}
        keyOf={({ id }) => id}
        renderRow={(category) => <AdvocateShopCategory category={category} isInRow={hasHighlights} />}
        extraData={hasHighlights}
        header={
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
        loading={<ShopLoading />}
        // The own products of an organisation stand in the header
        empty={!hasHighlights && <TryAgain onPress={shop.reload} />}
        footer={<View style={styles.end} />}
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
