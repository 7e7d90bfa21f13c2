import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import List from '../../components/lists/List';
import EmptyState from '../../components/loading/EmptyState';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import Picture from '../../components/pictures/Picture';
import PageTitle from '../../components/titles/PageTitle';
import type { RouteParams } from '../../core/navigation/routes';
import type { ShopService } from '../../core/shop/records';
import { actionUpdateShopFor } from '../../core/shop/shopSlice';
import { useActivePayment, useAffiliateMode, useAppDispatch, useCanAccessFeature } from '../../core/store/hooks';
import { SHOP_CATEGORY } from '../../foundation/constants/commerce';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { arrayFormat } from '../../foundation/formats/lists';
import { getListAvailableVoucher } from '../../foundation/formats/shopLists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import NewShopItem from '../priceTiles/NewShopItem';
import ProductShoppingItem from '../priceTiles/ProductShoppingItem';
import ShopCart from '../shopCart/ShopCart';
import { useShopCart } from '../shopCart/useShopCart';
import ShopForComponent, { SHOP_FOR_HEIGHT } from '../shoppers/ShopForComponent';
import ItemCategory from './ItemCategory';
import ModalSearchBar from './ModalSearchBar';
import SearchButton from './SearchButton';
import TileRow, { inPairs, TILE_SIDE } from './TileRow';
import { useProfileShop } from './useProfileShop';

type Props = NativeStackScreenProps<RouteParams, 'CategoryDetailScreen'>;

/** The items of one category of the older shops, two in a row. */
export default function CategoryDetailScreen({ route: { params } }: Props) {
  const { category, iconTitle, isCorporate, isDiscount, isHomePage, isLeadPendingOrder, pendingOrder } = params;
  const { t } = useTexts();
  const { Common } = useTheme();
  const dispatch = useAppDispatch();
  const isActivePayment = useActivePayment();
  const isAffiliateMode = useAffiliateMode();
  const hasPersons = useCanAccessFeature(USER_PEMISSION.ACCESS_SHOPPING_PROFILE);
  const isOtherService = category.id === SHOP_CATEGORY.OTHER_SERVICE;
  const isForPerson = hasPersons && !isAffiliateMode && !isOtherService;
  const shop = useProfileShop(isForPerson);
  const { sheet, pressCart } = useShopCart();
  const [isSearching, setSearching] = useState(false);

  const askForWhom = useEffectEvent(() => {
    if (shop.person === undefined || isHomePage) dispatch(actionUpdateShopFor({ show_dropdown: true }));
  });
  useEffect(() => askForWhom(), []);

  const own = isForPerson
    ? isDiscount
      ? getListAvailableVoucher(shop.categories)
      : shop.categories.find(({ id }) => id === category.id)?.test_categories
    : category.test_categories;
  const order = { isLeadPendingOrder, pendingOrder };
  const tile = (item: ShopService) =>
    isForPerson ? (
      <ProductShoppingItem key={item.id} item={item} isActivePayment={isActivePayment} {...order} />
    ) : (
      <NewShopItem
        key={item.id}
        item={item}
        isActivePayment={isActivePayment}
        showOriginalPrice={isAffiliateMode}
        isAffiliateMode={isAffiliateMode}
        isCorporate={isCorporate}
        isDiscount={isDiscount}
        {...order}
      />
    );

  const head = (
    <View style={styles.head}>
      {(isForPerson || (isOtherService && hasPersons)) && <SearchButton onPress={() => setSearching(true)} />}
      <View style={styles.name}>
        <PageTitle title={category.name ?? ''} style={styles.title} />
        {Boolean(iconTitle) && <Picture source={iconTitle} contentFit="contain" style={Common.image.icon24} />}
      </View>
      {Boolean(category.image) && <Picture source={category.image} contentFit="cover" style={styles.banner} />}
    </View>
  );
  const empty = shop.isLoading ? (
    <ItemCategory />
  ) : shop.hasFailed ? (
    <TryAgain onPress={shop.reload} />
  ) : isForPerson && shop.person === undefined ? null : (
    <EmptyState text={t('cart_and_shop.nothing_on_sale')} />
  );

  return (
    <Wrapper paddingHeader>
      {!isForPerson && (
        <NavBar
          rightItems={[
            {
              key: 'search',
              icon: Images.IC_BAR_SEARCH,
              label: t('search_products'),
              onPress: () => setSearching(true),
            },
          ]}
        />
      )}
      <View style={[styles.page, Common.backgroundAzure, isForPerson && styles.belowHead]}>
        <List
          data={inPairs(arrayFormat(own))}
          renderItem={({ item: pair }) => <TileRow>{pair.map(tile)}</TileRow>}
          extraData={[isActivePayment, isForPerson]}
          keyExtractor={(_, index) => String(index)}
          ListHeaderComponent={head}
          ListEmptyComponent={empty}
          testID="category"
        />
      </View>
      {isForPerson && <ShopForComponent showBack hideIcon={isLeadPendingOrder} onPressViewCart={pressCart} />}
      {isForPerson && <ShopCart sheet={sheet} />}
      <ModalSearchBar
        visible={isSearching}
        setVisible={setSearching}
        allCategories={[category]}
        isActivePayment={isActivePayment}
        {...order}
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  belowHead: { marginTop: SHOP_FOR_HEIGHT },
  head: { paddingTop: scale(16), paddingHorizontal: TILE_SIDE },
  name: { flexDirection: 'row', alignItems: 'center', gap: scale(8), marginVertical: scale(16) },
  title: { flexShrink: 1, marginTop: 0, marginBottom: 0 },
  banner: { width: '100%', height: scale(120), marginBottom: scale(16), borderRadius: scale(10) },
});
