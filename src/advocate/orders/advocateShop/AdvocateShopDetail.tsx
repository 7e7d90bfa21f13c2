import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import Picture from '../../../components/pictures/Picture';
import type { RouteParams } from '../../../core/navigation/routes';
import { useLeaveRefused } from '../../../core/navigation/useLeaveRefused';
import { useOlderItem } from '../../../core/shop/loads';
import type { ShopService } from '../../../core/shop/records';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTrackingParams } from '../../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { moneyText, readNumber } from '../../../foundation/formats/missing';
import { sameId } from '../../../foundation/id';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ComingBar from '../../../shop/buyBlocks/ComingBar';
import ShopContentComponent from '../../../shop/buyBlocks/ShopContentComponent';
import NavbarShopDetail from '../../../shop/buyVouchers/NavbarShopDetail';
import AdvocateCart from './AdvocateCart';
import { useAdvocateCart } from './useAdvocateCart';

/** What an advocate pays, and the list price where that is more. */
function AdvocatePrice({ item }: { item: ShopService }) {
  const { Fonts } = useTheme();
  const price = readNumber(item.advocate_price?.price);
  const best = readNumber(item.advocate_price?.best_price) ?? price;
  const isReduced = price !== undefined && best !== undefined && best < price;
  return (
    <View style={styles.prices}>
      <Text style={[Fonts.text18Semi, isReduced && Fonts.textJapaneseLaurel]} testID="price">
        {moneyText(best)}
      </Text>
      {isReduced && <Text style={[Fonts.text14, Fonts.textDimGray, Fonts.textDecorationLine]}>{moneyText(price)}</Text>}
    </View>
  );
}

/** One product as advocates buy it for their leads. */
export default function AdvocateShopDetail({
  route: { params },
  navigation,
}: NativeStackScreenProps<RouteParams, 'ShopDetailScreen'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const org_id = useAppSelector(({ advocate }) => advocate.affiliate.organization?.id);
  const cart = useAdvocateCart();
  const [isScrolled, setScrolled] = useState(false);

  const id = params.idItem ?? params.serviceItem?.id;
  const { content, ...load } = useOlderItem(id === undefined ? undefined : { id, person: null, org_id });
  useLeaveRefused(content?.error);
  // A message may have asked for another product meanwhile. Its ids are text
  const isListed = sameId(params.serviceItem?.id, id);
  const item = content?.item ?? (isListed ? params.serviceItem : undefined);

  useFocusEffect(
    useCallback(() => {
      if (id === undefined) navigation.goBack();
    }, [id, navigation]),
  );

  const isInCart = cart.leadsToCart(item?.id);
  const { shopDetail } = AnalyticTracking;
  const press = () => {
    if (cart.isBlocked || isInCart) cart.open();
    else if (item) cart.add(item.id);
  };

  return (
    <Page
      isHidden
      title={item?.display_name || item?.name}
      hasList
      isUnderHead
      head={<NavbarShopDetail item={item} isScrolled={isScrolled} onPressViewCart={cart.open} />}
    >
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > percentOfWidth(9))}
      >
        <Picture source={item?.images?.[0]?.medium} style={styles.picture} />
        <Loaded page={{ ...load, content: item }}>
          {(known) => (
            <>
              <View style={styles.block}>
                <Text role="heading" aria-level={2} style={Fonts.text24Semi}>
                  {known.display_name || known.name}
                </Text>
                <AdvocatePrice item={known} />
              </View>
              <View style={styles.band} />
              <ShopContentComponent serviceItem={known} />
            </>
          )}
        </Loaded>
      </ScrollView>
      {item && (
        <ComingBar>
          <Button
            title={t(isInCart ? 'view_cart' : 'add_to_cart')}
            onPress={press}
            eventName={isInCart ? shopDetail.CLICK_SHOW_CART : shopDetail.CLICK_ADD_TO_CART}
            eventParams={
              isInCart
                ? AnalyticTrackingParams.ShopDetail.onClickShowCart()
                : AnalyticTrackingParams.ShopDetail.onClickAddToCart(item)
            }
            testID="button-buy"
          />
        </ComingBar>
      )}
      <AdvocateCart {...cart.layers} />
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: scale(250), backgroundColor: themeColors.brilliantWhite },
  block: { paddingHorizontal: percentOfWidth(5), paddingVertical: scale(16) },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 20, marginTop: scale(8) },
  band: { height: 10, backgroundColor: Colors.azure },
});
