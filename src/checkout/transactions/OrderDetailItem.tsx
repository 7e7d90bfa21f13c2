import { StyleSheet, View } from 'react-native';
import CurrencyNote from '../../cart/currencyNote/CurrencyNote';
import Button from '../../components/elements/Button';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import OrderedItem from '../../components/rows/OrderedItem';
import { orderLines } from '../../core/payments/orderLines';
import { methodWords, paymentCode, statusWords } from '../../core/payments/paymentWords';
import type { PaymentRequest } from '../../core/payments/records';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useAffiliateMode, useCanAccessFeature } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { disclaimerType, PaymentStatus, purchaseMethod } from '../../foundation/constants/commerce';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { ifKnown, readNumber } from '../../foundation/formats/missing';
import { useFormats } from '../../foundation/formats/useFormats';
import { Currency, type CurrencyPrices, formatPrice, shownCurrency, toCents } from '../../foundation/prices';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import AmountRow from '../orderSummary/AmountRow';

interface Props {
  item: PaymentRequest;
  onPressItem?: () => void;
  onBuyAgain: (item: PaymentRequest) => void;
}

const canBuyAgain = ({ status }: PaymentRequest): boolean =>
  status === PaymentStatus.CANCELLED || status === PaymentStatus.PAYMENT_FAILED;

/** A payment: what was ordered, and how it stands. */
export default function OrderDetailItem({ item, onPressItem, onBuyAgain }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { formatDateDisplay } = useFormats();
  const chosenCurrency = useMultiCurrency();
  const isAdvocate = useAffiliateMode();
  const hasWallet = useCanAccessFeature(USER_PEMISSION.ACCESS_GENE_WALLET);
  const isLoan = useCanAccessFeature(USER_PEMISSION.ACCESS_LOAN_SHOP) && hasWallet;

  const { amount_by_currencies: paid, total_new_purchase_price_by_currencies: value } = item;
  const currencyCode = shownCurrency({ prices: paid, currencyCode: chosenCurrency });
  const inText = (amount: unknown) => ifKnown(amount, (known) => formatPrice({ value: known, currencyCode }));
  const inCurrency = (prices: CurrencyPrices | undefined) => readNumber(prices?.[currencyCode]?.value);
  const whole = inCurrency(value);
  // The plain amount is in đồng
  const now = inCurrency(paid) ?? (currencyCode === Currency.VND ? readNumber(item.amount) : undefined);
  const isSplit = isLoan && item.purchase_method === purchaseMethod.pay20;
  const { name, color } = statusWords(item.status);
  const method = methodWords(item.payment_type, item.amount === '0');

  const code = paymentCode(item);
  const number = (
    <AmountRow label={t('transaction_id')} amount={code} amountStyle={[Fonts.text16Semi, { color }]} isText />
  );

  return (
    <Card
      onPress={onPressItem}
      eventName={AnalyticTracking.payment.CLICK_TRANSACTION_DETAIL}
      // What is inside stays within reach
      accessible={false}
      focusable={false}
      testID={`payment-${item.id}`}
    >
      {orderLines(item).map((line, index) => (
        <OrderedItem key={index} {...line} />
      ))}
      <View style={styles.part}>
        {onPressItem ? (
          <Touchable
            onPress={onPressItem}
            eventName={AnalyticTracking.payment.CLICK_TRANSACTION_DETAIL}
            accessibilityLabel={`${t('affiliate.details')}: ${code}`}
            testID={`payment-details-${item.id}`}
          >
            {number}
          </Touchable>
        ) : (
          number
        )}
        {isSplit && <AmountRow label={t('my_wallet.parcel_total_value')} amount={inText(whole)} />}
        <AmountRow
          label={
            <View style={styles.label}>
              <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t('parcel_total_payment')}</Text>
              <CurrencyNote type={disclaimerType.DISCLAIMER_TYPE_TRANSACTION} />
            </View>
          }
          amount={inText(now)}
          amountStyle={Fonts.text16Semi}
        />
        {isSplit && (
          <AmountRow
            label={t('my_wallet.paid_later_gene_data')}
            amount={inText(whole === undefined || now === undefined ? undefined : toCents(whole - now))}
          />
        )}
        <AmountRow
          label={t('payment_time')}
          // The two letters stay with their hour
          amount={formatDateDisplay(item.paid_at || item.created_at).replace(/ (?=[AP]M)/, '\u00a0')}
          isText
        />
        <AmountRow
          label={t('status')}
          amount={name ? t(name) : ''}
          amountStyle={[Fonts.text16Semi, { color }]}
          isText
          testID="payment-state"
        />
        <AmountRow label={t('payment_method')} amount={method.key ? t(method.key) : (method.text ?? '')} isText />
      </View>
      {canBuyAgain(item) && !isAdvocate && (
        <Button
          kind="outline"
          title={t('cart_and_shop.buy_again')}
          onPress={() => onBuyAgain(item)}
          eventName={AnalyticTracking.payment.CLICK_BUY_AGAIN_ORDER}
          style={styles.button}
          testID="buy-again"
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  part: { marginTop: scale(8), paddingTop: scale(8), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  label: { flexDirection: 'row', alignItems: 'center' },
  button: { minHeight: scale(44), marginTop: scale(12) },
});
