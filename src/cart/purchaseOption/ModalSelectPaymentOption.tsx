import type { ComponentProps, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { Cart } from '../../core/cart/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import PurchaseOption from './PurchaseOption';

interface Props extends Pick<ComponentProps<typeof PurchaseOption>, 'setSending' | 'onSent'> {
  refModal: RefObject<SheetHandle | null>;
  /** The one that is paid, whoever has filled it. */
  cart: Pick<Cart, 'id' | 'purchase_method'>;
}

/** The purchase option in a sheet of its own. */
export default function ModalSelectPaymentOption({ refModal, cart, ...sending }: Props) {
  const { t } = useTexts();
  return (
    <Sheet
      ref={refModal}
      title={t('my_wallet.select_payment_option')}
      maxHeight={90}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <PurchaseOption
        cartId={cart.id}
        method={cart.purchase_method}
        {...sending}
        onChosen={() => refModal.current?.close()}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.azure },
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: Dimens.tabBarPaddingBottom + scale(12) },
});
