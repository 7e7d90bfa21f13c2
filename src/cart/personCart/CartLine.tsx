import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { lineName, linePrices } from '../../core/cart/lineLook';
import type { CartItem } from '../../core/cart/records';
import type { Voucher } from '../../core/payments/records';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import VoucherRow from '../lineVouchers/VoucherRow';
import LineButtons from './LineButtons';
import LineHead from './LineHead';
import LinePrice from './LinePrice';
import WhatIsUnlockPopup from './WhatIsUnlockPopup';

const { onClickAddCart, onClickRemoveItemCart } = AnalyticTrackingParams.ModalCart;

interface Props {
  line: CartItem;
  /** Of the whole cart. */
  currencyCode: string;
  /** Another one follows for the same person. */
  hasLine: boolean;
  isBusy: boolean;
  /** The vouchers that it could take, where the cart doesn't hold them in its lines. */
  listed?: readonly Voucher[] | null;
  onRemove: () => void;
  /** Buys the same for somebody else. */
  onAdd: () => void;
  onVouchersOpen: () => void;
  onVouchersReturn: () => void;
}

/** One test for one person in the cart. */
export default function CartLine({ line, currencyCode, hasLine, isBusy, listed, ...actions }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { is_unlock, is_upgrade, product } = line;
  const canBuyMore = !is_unlock && !product;

  return (
    <View style={[styles.line, hasLine && styles.parted]} testID={`cart-line-${line.id}`}>
      <LineHead line={line} />
      <View style={styles.row}>
        <View style={styles.price}>
          <LinePrice {...linePrices(line, currencyCode)} />
          {(is_unlock || is_upgrade) && (
            <Touchable
              style={styles.explain}
              hitSlop={12}
              onPress={() => showFullModal(<WhatIsUnlockPopup is_upgrade={is_upgrade} />)}
              eventName={AnalyticTracking.shopV2.SHOW_WHAT_IS_UNLOCK}
              eventParams={{ form: 'Cart' }}
              testID="what-is-unlock"
            >
              <Text style={[Fonts.text14, Fonts.textDavyGrey]}>
                {t(is_upgrade ? 'cart_and_shop.upgrade_price' : 'cart_and_shop.unlock_price')}
              </Text>
              <Image source={Images.IC_INFO} style={styles.info} alt="" />
            </Touchable>
          )}
        </View>
        <LineButtons
          name={lineName(line)}
          remove={{
            onPress: isBusy ? undefined : actions.onRemove,
            eventName: AnalyticTracking.modalCart.CLICK_REMOVE_ITEM_CART,
            eventParams: onClickRemoveItemCart(line),
          }}
          add={
            canBuyMore
              ? {
                  onPress: isBusy ? undefined : actions.onAdd,
                  eventName: AnalyticTracking.modalCart.CLICK_ADD_ITEM_CART,
                  eventParams: onClickAddCart(line),
                }
              : undefined
          }
        />
      </View>
      <VoucherRow
        line={line}
        listed={listed}
        isBusy={isBusy}
        onOpen={actions.onVouchersOpen}
        onReturn={actions.onVouchersReturn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingTop: scale(16) },
  parted: { paddingBottom: scale(16), borderBottomWidth: 1, borderBottomColor: Colors.whisperGrey },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: scale(8) },
  price: { flex: 1, marginRight: scale(12) },
  explain: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: scale(6) },
  info: { width: scale(14), height: scale(14) },
});
