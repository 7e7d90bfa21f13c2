import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import ModalAddToCart from '../../cart/addToCart/ModalAddToCart';
import ShopCart from '../../cart/shopCart/ShopCart';
import { useShopCart } from '../../cart/shopCart/useShopCart';
import Text from '../../components/elements/Text';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import Loaded from '../../components/loading/Loaded';
import LoadingModal from '../../components/loading/LoadingModal';
import TryAgain from '../../components/loading/TryAgain';
import Page from '../../components/page/Page';
import Picture from '../../components/pictures/Picture';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { Fading, TextBlock } from '../../components/skeletons/blocks';
import { buyPrices, voucherSaving } from '../../core/money/buyPrices';
import { originalOf, writePrices } from '../../core/money/itemPrices';
import type { RouteParams } from '../../core/navigation/routes';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useSellsToPerson } from '../../core/shop/shopKind';
import { actionUpdateShopFor } from '../../core/shop/shopSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import AppliedVoucherRow from '../buyBlocks/AppliedVoucherRow';
import BuyBar from '../buyBlocks/BuyBar';
import PriceBlock from '../buyBlocks/PriceBlock';
import ProfileBuyBar from '../buyBlocks/ProfileBuyBar';
import ShopContentComponent from '../buyBlocks/ShopContentComponent';
import NavbarShopDetail from '../buyVouchers/NavbarShopDetail';
import UnlockExplained from '../buyVouchers/UnlockExplained';
import UnlockSheet from '../buyVouchers/UnlockSheet';
import VoucherPicker from '../buyVouchers/VoucherPicker';
import ShopForComponent from '../shoppers/ShopForComponent';
import AppliedVouchers from './AppliedVouchers';
import RewardRow from './RewardRow';
import { useBuying } from './useBuying';
import { useItem } from './useItem';
import { useItemVouchers } from './useItemVouchers';
import { useUnpaidOrder } from './useUnpaidOrder';

type Props = NativeStackScreenProps<RouteParams, 'ShopDetailScreen'>;

/** The page on which a test of the older shops is bought: new, or to unlock further results. */
export default function ShopDetailScreen({ route: { params } }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const dispatch = useAppDispatch();
  const currency = useMultiCurrency();
  const isForPerson = useSellsToPerson(params.isLeadPendingOrder);
  const selected = useAppSelector(({ shop }) => shop.shoppingProfile.select_profile?.id);
  const person = isForPerson ? selected : undefined;
  const { isLeadPendingOrder, pendingOrder, fromShop } = params;

  const page = useItem(params, isForPerson, person);
  const { id, item, isPriced, isLoading, reload } = page;
  const choice = useItemVouchers({ ...page, person });
  const { sheet, openCart, pressCart, isOpening } = useShopCart();
  const pending = useUnpaidOrder(id, person);
  const buying = useBuying({
    itemId: id,
    person,
    orderId: isLeadPendingOrder ? pendingOrder?.id : undefined,
    openCart,
    reload,
  });

  const [isScrolled, setScrolled] = useState(false);
  const [isExplaining, setExplaining] = useState(false);
  const unlockSheet = useRef<SheetHandle>(null);

  // Who comes from elsewhere is asked for whom it is
  const askForWhom = useEffectEvent(() => {
    if (isForPerson && !(fromShop && selected)) dispatch(actionUpdateShopFor({ show_dropdown: true }));
  });
  useEffect(() => askForWhom(), []);

  const prices = item && buyPrices(item, choice.vouchers);
  const isUnlock = isForPerson ? Boolean(item?.best_price?.is_unlock) : choice.open === 'unlock';
  const hasFailed = !(item && isPriced) && (page.hasFailed || page.isRefused);
  // Of an item that a list has shown its price is known, too
  const hasReloadFailed = page.hasReloadFailed || (page.hasFailed && isPriced);
  // The bar below comes and goes with each load
  useNoFloatingButtons(!hasFailed);
  const add = () => {
    pending.forget();
    buying.buy(isForPerson ? choice.applied?.voucher.id : prices?.purchase.voucher?.id);
  };

  return (
    <Page
      isHidden
      // Nothing is known before somebody has said for whom it is
      title={item?.display_name || item?.name || (isForPerson ? t('cart_and_shop.shop_for') : undefined)}
      hasList
      isUnderHead={!isForPerson}
      head={
        isForPerson ? (
          <ShopForComponent showBack hideIcon={isLeadPendingOrder} onPressViewCart={pressCart} />
        ) : (
          <NavbarShopDetail item={item} isScrolled={isScrolled} onPressViewCart={pressCart} />
        )
      }
    >
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > percentOfWidth(9))}
        contentContainerStyle={styles.page}
      >
        <Picture source={item?.images?.[0]?.medium} style={styles.picture} />
        {(item || isLoading || hasFailed) && (
          <Loaded page={{ content: item, hasFailed, hasReloadFailed, reload }}>
            {(known) => (
              <>
                <View style={styles.block}>
                  <Text role="heading" aria-level={2} style={Fonts.text24Semi}>
                    {known.display_name || known.name}
                  </Text>
                  {prices && isPriced && (
                    <PriceBlock
                      item={known}
                      isForPerson={isForPerson}
                      prices={prices}
                      applied={choice.applied?.price}
                      onExplainUnlock={() => setExplaining(true)}
                    />
                  )}
                  {isLoading && !isPriced && (
                    <Fading>
                      <TextBlock width="40%" line={scale(24)} style={styles.priceToCome} />
                    </Fading>
                  )}
                  {hasFailed && <TryAgain isPart onPress={reload} />}
                  <RewardRow item={known} />
                  {prices && !isForPerson && <AppliedVouchers item={known} prices={prices} onChange={choice.setOpen} />}
                  {isForPerson && isPriced && (
                    <AppliedVoucherRow
                      item={known}
                      applied={choice.applied?.price}
                      onChange={() => choice.setOpen(isUnlock ? 'unlock' : 'purchase')}
                    />
                  )}
                </View>
                <View style={styles.band} />
                <ShopContentComponent serviceItem={known} />
              </>
            )}
          </Loaded>
        )}
      </ScrollView>
      {item && isPriced && !isLoading && isForPerson && (
        <ProfileBuyBar
          item={item}
          isBusy={buying.isBusy}
          paymentId={pending.paymentId}
          isLeadPendingOrder={isLeadPendingOrder}
          pendingOrder={pendingOrder}
          onAdd={add}
          onOrderGone={() => {
            pending.reload();
            reload();
          }}
          onCart={pressCart}
          onSomeoneElse={buying.buyForSomeoneElse}
        />
      )}
      {item && prices && page.hasEnded && page.hasOptions && !isForPerson && (
        <BuyBar item={item} prices={prices} onAdd={add} onUnlock={() => unlockSheet.current?.open()} />
      )}
      {item && (
        <UnlockSheet
          sheet={unlockSheet}
          item={item}
          options={page.options}
          voucher={prices?.unlock.voucher}
          onUnlock={(customer) => buying.unlock(customer, prices?.unlock.voucher?.id)}
          onCart={openCart}
          close={() => unlockSheet.current?.close()}
          onReload={reload}
        />
      )}
      {item && prices && choice.open && (
        <VoucherPicker
          isUnlock={isUnlock}
          vouchers={page.offered?.[isUnlock ? 'unlock' : 'purchase'] ?? []}
          chosen={
            isForPerson
              ? (choice.applied?.voucher ?? item.best_price?.voucher ?? undefined)
              : choice.vouchers[choice.open]
          }
          savingOf={(voucher) => {
            const price = isForPerson ? originalOf(item.best_price) : prices[choice.open ?? 'purchase'].original;
            return writePrices([voucherSaving(voucher, item.id, price)], currency)[0] ?? '';
          }}
          onChoose={choice.choose}
          onClose={() => choice.setOpen(undefined)}
        />
      )}
      {buying.buyers && item && (
        <ModalAddToCart
          showModalAddToCart
          setShowModalAddToCart={buying.closeBuyers}
          item={{ test_category: item }}
          listProfilePurchasable={buying.buyers}
          showModalCart={openCart}
          isLeadPendingOrder={isLeadPendingOrder}
          pendingOrderId={pendingOrder?.id}
        />
      )}
      <UnlockExplained isOpen={isExplaining} onClose={() => setExplaining(false)} />
      <ShopCart sheet={sheet} isOpening={isOpening} />
      <LoadingModal showModal={buying.isBusy || choice.isApplying} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: scale(28) },
  picture: {
    width: Dimens.screenWidth,
    height: (Dimens.screenWidth * 250) / 375,
    backgroundColor: Colors.brilliantWhite,
  },
  block: { paddingHorizontal: percentOfWidth(5), paddingVertical: scale(20) },
  priceToCome: { marginTop: scale(8) },
  band: { height: scale(10), backgroundColor: Colors.azure },
});
