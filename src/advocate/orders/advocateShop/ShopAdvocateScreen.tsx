import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import CartIcon from '../../../cart/cartNotices/CartIcon';
import Button from '../../../components/elements/Button';
import Touchable from '../../../components/elements/Touchable';
import PagedList from '../../../components/lists/PagedList';
import TryAgain from '../../../components/loading/TryAgain';
import Page from '../../../components/page/Page';
import { useLeadGroup } from '../../../core/advocate/access';
import { useAdvocateShop } from '../../../core/advocate/loads';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { askAgain } from '../../../core/request/loads';
import { usePull } from '../../../core/request/usePull';
import { leadDefinitionGroup } from '../../../foundation/constants/leads';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import CategoryBlock from '../../../shop/categories/CategoryBlock';
import ItemCategory from '../../../shop/categories/ItemCategory';
import ModalSearchBar from '../../../shop/categories/ModalSearchBar';
import { TILE_SIDE } from '../../../shop/categories/TileRow';
import NewShopItem from '../../../shop/priceTiles/NewShopItem';
import AdvocateCart from './AdvocateCart';
import BannerStrip from './BannerStrip';
import QuickLinks from './QuickLinks';
import { useAdvocateCart } from './useAdvocateCart';
import { useAdvocateStart } from './useAdvocateStart';

/** The same in every language. */
const TITLE = 'Shop';

const PLACEHOLDERS = [0, 1, 2];
const prices = { isActivePayment: true, showOriginalPrice: true, isAffiliateMode: true, verticalPrice: true };

/** What advocates sell, at their prices; the first tab of their mode. */
export default function ShopAdvocateScreen() {
  useAdvocateStart();
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const shop = useAdvocateShop();
  const { highlights = [], categories = [] } = shop.content ?? {};
  const pull = usePull(() => askAgain('shop'));
  const cart = useAdvocateCart();
  const isOfBank = useLeadGroup() === leadDefinitionGroup.VOZ;
  const [isSearching, setSearching] = useState(false);

  /** Of the user's own organisation, before all others. */
  const [own] = highlights;
  const hasHighlights = own !== undefined;
  // Beside these the others wait until somebody asks for them
  const [isWhole, setWhole] = useState(false);
  const isExpanded = isWhole || !hasHighlights;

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
        renderRow={(category) => (
          <CategoryBlock
            category={category}
            all={{ onPress: () => NavigationHelper.navigate('CategoryDetailScreen', { category }) }}
            isRow={hasHighlights}
            renderItem={(item) => (
              <NewShopItem
                key={item.id}
                item={item}
                {...prices}
                {...(hasHighlights && { containerStyle: styles.slim, imageStyle: styles.low })}
              />
            )}
          />
        )}
        extraData={hasHighlights}
        header={
          <>
            <BannerStrip />
            <QuickLinks />
            {own && (
              <CategoryBlock
                category={own}
                renderItem={(item) => (
                  <NewShopItem key={item.id} item={item} {...prices} isRivOruv displayName={isOfBank} />
                )}
              />
            )}
            {!isExpanded && (
              <Button
                kind="outline"
                title={t('cart_and_shop.view_more_products')}
                onPress={() => setWhole(true)}
                style={styles.more}
                testID="more-products"
              />
            )}
          </>
        }
        loading={PLACEHOLDERS.map((place) => <ItemCategory key={place} />)}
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

const styles = StyleSheet.create({
  title: { left: percentOfWidth(4.3), justifyContent: 'flex-start' },
  search: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  slim: { width: percentOfWidth(35) },
  low: { height: percentOfWidth(24) },
  more: { marginTop: scale(4), marginHorizontal: TILE_SIDE },
  end: { height: 80 },
});
