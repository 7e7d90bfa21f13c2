import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import PagedList from '../../components/lists/PagedList';
import Page from '../../components/page/Page';
import type { RouteParams } from '../../core/navigation/routes';
import { actionUpdateShopFor } from '../../core/shop/shopSlice';
import { useAppDispatch } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import ItemCategory from '../categories/ItemCategory';
import ModalSearchBar from '../categories/ModalSearchBar';
import SearchButton from '../categories/SearchButton';
import { useProfileShop } from '../categories/useProfileShop';
import ShopForComponent from '../shoppers/ShopForComponent';
import HighlightBlock from './HighlightBlock';
import OrderShopCategory from './OrderShopCategory';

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

  const hasHighlights = highlights.length > 0;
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
        renderRow={(category) => <OrderShopCategory category={category} isRow={hasHighlights} order={order} />}
        extraData={hasHighlights}
        header={
          <View style={styles.head}>
            <SearchButton onPress={() => setSearching(true)} />
            {hasHighlights && !isWaiting && <HighlightBlock group={highlights[0]} order={order} />}
            {hasHighlights && !isWaiting && !isWhole && (
              <Button kind="link" title={t('cart_and_shop.view_more_products')} onPress={() => setWhole(true)} />
            )}
          </View>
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
  head: { paddingTop: scale(16), paddingHorizontal: percentOfWidth(4.27), marginBottom: scale(20) },
});
