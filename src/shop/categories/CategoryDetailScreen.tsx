import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ShopCart from '../../cart/shopCart/ShopCart';
import { useShopCart } from '../../cart/shopCart/useShopCart';
import Text from '../../components/elements/Text';
import PagedList from '../../components/lists/PagedList';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import Page from '../../components/page/Page';
import Picture from '../../components/pictures/Picture';
import type { RouteParams } from '../../core/navigation/routes';
import type { ShopService } from '../../core/shop/records';
import { useSellsToPerson } from '../../core/shop/shopKind';
import { actionUpdateShopFor } from '../../core/shop/shopSlice';
import { useActivePayment, useAffiliateMode, useAppDispatch } from '../../core/store/hooks';
import { SHOP_CATEGORY } from '../../foundation/constants/commerce';
import { arrayFormat } from '../../foundation/formats/lists';
import { getListAvailableVoucher } from '../../foundation/formats/shopLists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import NewShopItem from '../priceTiles/NewShopItem';
import ProductShoppingItem from '../priceTiles/ProductShoppingItem';
import ShopForComponent from '../shoppers/ShopForComponent';
import CategoryBanner from './CategoryBanner';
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
  const { Common, Fonts } = useTheme();
  const dispatch = useAppDispatch();
  const isActivePayment = useActivePayment();
  const isAffiliateMode = useAffiliateMode();
  const hasPersons = useSellsToPerson(isLeadPendingOrder);
  const isOtherService = category.id === SHOP_CATEGORY.OTHER_SERVICE;
  const isForPerson = hasPersons && !isOtherService;
  const shop = useProfileShop(isForPerson);
  const { sheet, pressCart, isOpening } = useShopCart();
  const [isSearching, setSearching] = useState(false);
  useWindowTitle(category.name ?? '');

  const askForWhom = useEffectEvent(() => {
    if (shop.person === undefined || isHomePage) dispatch(actionUpdateShopFor({ show_dropdown: true }));
  });
  useEffect(() => askForWhom(), []);

  const own = isForPerson
    ? isDiscount
      ? getListAvailableVoucher(shop.categories)
      : arrayFormat(shop.categories.find(({ id }) => id === category.id)?.test_categories)
    : arrayFormat(category.test_categories);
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
      {hasPersons && <SearchButton onPress={() => setSearching(true)} />}
      <View style={styles.name}>
        <Text role="heading" aria-level={1} nOfLines={2} style={[Fonts.text24Bold, styles.title]}>
          {category.name}
        </Text>
        {Boolean(iconTitle) && <Picture source={iconTitle} contentFit="contain" style={Common.image.icon24} />}
      </View>
      <CategoryBanner address={category.image} />
    </View>
  );
  const empty =
    isForPerson && shop.person === undefined
      ? null
      : t(isForPerson && isDiscount ? 'cart_and_shop.no_discounts_for_person' : 'cart_and_shop.nothing_on_sale');
  const search = {
    key: 'search',
    icon: Images.IC_BAR_SEARCH,
    label: t('search_products'),
    onPress: () => setSearching(true),
  };

  return (
    <>
      <Page
        hasList
        ground={Colors.azure}
        bar={{ barTintColor: Colors.white, rightItems: [search] }}
        head={isForPerson && <ShopForComponent showBack hideIcon={isLeadPendingOrder} onPressViewCart={pressCart} />}
      >
        <PagedList
          toEdge
          list={{ ...shop, rows: inPairs(own) }}
          keyOf={([first]) => first?.id}
          renderRow={(pair) => <TileRow>{pair.map(tile)}</TileRow>}
          extraData={[isActivePayment, isForPerson]}
          header={head}
          loading={<ItemCategory />}
          empty={empty}
          testID="category"
        />
      </Page>
      {isForPerson && <ShopCart sheet={sheet} isOpening={isOpening} />}
      <ModalSearchBar
        visible={isSearching}
        setVisible={setSearching}
        allCategories={[{ test_categories: own }]}
        isActivePayment={isActivePayment}
        {...order}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: { gap: scale(16), paddingVertical: scale(16), paddingHorizontal: TILE_SIDE },
  name: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  title: { flexShrink: 1 },
});
