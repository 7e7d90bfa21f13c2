import { StyleSheet } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import SectionTitle from '../../components/titles/SectionTitle';
import { type BuyPrices, type Offer, voucherSaving } from '../../core/money/buyPrices';
import { writePrices } from '../../core/money/itemPrices';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import type { ShopService } from '../../core/shop/records';
import { useActivePayment } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import VoucherTicket from '../buyVouchers/VoucherTicket';

interface Props {
  item: ShopService;
  prices: BuyPrices;
  onChange: (kind: 'purchase' | 'unlock') => void;
}

/** The vouchers that are part of the prices above: one as a ticket, two as lines. */
export default function AppliedVouchers({ item, prices, onChange }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currency = useMultiCurrency();
  const isActivePayment = useActivePayment();
  const canUnlock = Boolean(item.unlockable_customers?.length);
  const { purchase, unlock } = prices;
  const hasPurchase = Boolean(purchase.voucher);
  const hasUnlock = canUnlock && Boolean(unlock.voucher);
  if (!item.for_sale || !isActivePayment || !(hasPurchase || hasUnlock)) return null;

  const savingOf = ({ voucher, original }: Offer) => voucherSaving(voucher, item.id, original);
  const single = hasPurchase ? purchase : unlock;
  const line = (kind: 'purchase' | 'unlock') => (
    <Touchable style={styles.line} onPress={() => onChange(kind)} testID={`change-${kind}-voucher`}>
      <HtmlParagraph
        htmlContent={t(
          kind === 'purchase' ? 'cart_and_shop.voucher_for_new_purchase' : 'cart_and_shop.voucher_for_unlock',
          { value: writePrices([savingOf(prices[kind])], currency)[0] ?? '' },
        )}
        FontStyle={Fonts.text14}
      />
    </Touchable>
  );

  return (
    <>
      <SectionTitle title={t('cart_and_shop.applied_voucher')} />
      {hasPurchase && hasUnlock ? (
        <>
          {line('purchase')}
          {line('unlock')}
        </>
      ) : (
        single.voucher && (
          <VoucherTicket
            voucher={single.voucher}
            saving={writePrices([savingOf(single)], currency)[0] ?? ''}
            onChange={() => onChange(hasPurchase ? 'purchase' : 'unlock')}
          />
        )
      )}
    </>
  );
}

const styles = StyleSheet.create({ line: { minHeight: scale(44), justifyContent: 'center' } });
