import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import PagedList from '../../components/lists/PagedList';
import Page from '../../components/page/Page';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { actionUpdateShopFor } from '../../core/shop/shopSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { leadDefinitionGroup } from '../../foundation/constants/leads';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import CategoryBlock from '../categories/CategoryBlock';
import ItemCategory from '../categories/ItemCategory';
import ModalSearchBar from '../categories/ModalSearchBar';
import SearchButton from '../categories/SearchButton';
import { TILE_SIDE } from '../categories/TileRow';
import { useProfileShop } from '../categories/useProfileShop';
import ProductShoppingItem from '../priceTiles/ProductShoppingItem';
import ShopForComponent from '../shoppers/ShopForComponent';

type Props = NativeStackScreenProps<RouteParams, 'ShopScreen'>;

const PLACEHOLDERS = [0, 1, 2];

/** The shop from which a prepared order is filled. */
export default function ShopScreen({ route: { params } }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const shop = useProfileShop();
  const { categories, highlights } = shop;
  const [isSearching, setSearching] = useState(false);
  const [isWhole, setWhole] = useState(false);
  useEffect(() => void dispatch(actionUpdateShopFor({ show_dropdown: true })), [dispatch]);

  const isOfBank = useAppSelector(
    ({ userprofile }) => userprofile.userprofile.associated_organization === leadDefinitionGroup.VOZ,
  );
  /** What the shop recommends before all else. */
  const [own] = highlights;
  const hasHighlights = own !== undefined;
  const order = { isLeadPendingOrder: true, pendingOrder: params?.pendingOrder };
  const isWaiting = shop.isLoading || shop.isRefreshing;

  return (
    <Page
      isHidden
      title={t('search_products')}
      hasList
      ground={Colors.azure}
      head={<ShopForComponent showBack hideIcon />}
    >
      <PagedList
        toEdge
        list={{ ...shop, rows: categories, isLoading: isWaiting }}
        rows={isWaiting || (hasHighlights && !isWhole) ? [] : categories}
        keyOf={({ id }) => id}
        renderRow={(category) => (
          <CategoryBlock
            category={category}
            all={{
              onPress: () => NavigationHelper.navigate('CategoryDetailScreen', { category, ...order }),
              eventName: AnalyticTracking.shop.CLICK_SHOP_CATEGORY_DETAIL,
              eventParams: AnalyticTrackingParams.ShopScreen.onClickCategoryDetail(category),
            }}
            isRow={hasHighlights}
            renderItem={(item) => <ProductShoppingItem key={item.id} item={item} isActivePayment {...order} />}
          />
        )}
        extraData={hasHighlights}
        header={
          <>
            <View style={styles.search}>
              <SearchButton onPress={() => setSearching(true)} />
            </View>
            {own && !isWaiting && (
              <CategoryBlock
                category={own}
                renderItem={(item) => (
                  <ProductShoppingItem
                    key={item.id}
                    item={item}
                    isActivePayment
                    isRivOruv
                    displayName={isOfBank}
                    {...order}
                  />
                )}
              />
            )}
            {own && !isWaiting && !isWhole && (
              <Button kind="link" title={t('cart_and_shop.view_more_products')} onPress={() => setWhole(true)} />
            )}
          </>
        }
        loading={PLACEHOLDERS.map((place) => <ItemCategory key={place} />)}
        empty={shop.person === undefined || hasHighlights ? null : t('cart_and_shop.nothing_on_sale')}
        testID="prepared-shop"
      />
      <ModalSearchBar
        visible={isSearching}
        setVisible={setSearching}
        allCategories={[...highlights, ...categories]}
        isActivePayment
        {...order}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { paddingTop: scale(16), paddingHorizontal: TILE_SIDE },
});
