import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import List from '../../components/lists/List';
import EmptyState from '../../components/loading/EmptyState';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import PageTitle from '../../components/titles/PageTitle';
import type { RouteParams } from '../../core/navigation/routes';
import { actionUpdateShopFor } from '../../core/shop/shopSlice';
import { useAppDispatch } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ItemCategory from '../categories/ItemCategory';
import ModalSearchBar from '../categories/ModalSearchBar';
import SearchButton from '../categories/SearchButton';
import { useProfileShop } from '../categories/useProfileShop';
import ShopForComponent, { SHOP_FOR_HEIGHT } from '../shoppers/ShopForComponent';
import CategoryBlock from './CategoryBlock';
import HighlightBlock from './HighlightBlock';

type Props = NativeStackScreenProps<RouteParams, 'ShopScreen'>;

const PLACEHOLDERS = [0, 1, 2];

/** The shop from which a prepared order is filled. */
export default function ShopScreen({ route: { params } }: Props) {
  const { t } = useTexts();
  const { Common } = useTheme();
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
    <Wrapper paddingHeader>
      <PageTitle isHidden title={t('search_products')} />
      <View style={[styles.page, Common.backgroundAzure]}>
        <List
          data={isWaiting || (hasHighlights && !isWhole) ? [] : categories}
          renderItem={({ item }) => <CategoryBlock category={item} isRow={hasHighlights} order={order} />}
          extraData={hasHighlights}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={
            <View style={styles.head}>
              <SearchButton onPress={() => setSearching(true)} />
              {hasHighlights && !isWaiting && <HighlightBlock group={highlights[0]} order={order} />}
              {hasHighlights && !isWaiting && !isWhole && (
                <Button kind="link" title={t('cart_and_shop.view_more_products')} onPress={() => setWhole(true)} />
              )}
            </View>
          }
          ListEmptyComponent={
            isWaiting ? (
              <View>
                {PLACEHOLDERS.map((place) => (
                  <ItemCategory key={place} />
                ))}
              </View>
            ) : shop.hasFailed ? (
              <TryAgain onPress={shop.reload} />
            ) : shop.person !== undefined && !hasHighlights ? (
              <EmptyState text={t('nothing_found')} />
            ) : null
          }
          refreshing={shop.isRefreshing}
          onRefresh={shop.refresh}
          testID="prepared-shop"
        />
      </View>
      <ShopForComponent showBack hideIcon />
      <ModalSearchBar
        visible={isSearching}
        setVisible={setSearching}
        allCategories={[...highlights, ...categories]}
        isActivePayment
        {...order}
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: SHOP_FOR_HEIGHT },
  head: { paddingTop: scale(16), paddingHorizontal: percentOfWidth(4.27), marginBottom: scale(20) },
});
