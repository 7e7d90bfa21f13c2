import { StyleSheet, View } from 'react-native';
import CurrencyNote from '../../cart/currencyNote/CurrencyNote';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import OrderedItem from '../../components/rows/OrderedItem';
import { orderLines } from '../../core/payments/orderLines';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { disclaimerType } from '../../foundation/constants/commerce';
import { moneyText } from '../../foundation/formats/missing';
import { getFormattedPriceByCurrency, shownCurrency } from '../../foundation/prices';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useDueTransfer } from './useDueTransfer';

/** Reminds of a bank transfer that has not arrived. */
export default function PendingPayment() {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const currencyCode = useMultiCurrency();
  const { request, isBusy, pay, askToCancel } = useDueTransfer();
  const prices = request.amount_by_currencies;

  // Right after the order its code may be all that is known
  if (!request.id && !request.uuid) return null;
  return (
    <View style={[Common.shadowReport, styles.card]} testID="pending-payment">
      <Text role="heading" aria-level={2} style={Fonts.text18Semi}>
        {t('pending_transaction')}
      </Text>
      <Text style={[Fonts.text14, Fonts.textDardGray, styles.message]}>{t('pending_transaction_message')}</Text>
      {orderLines(request).map((line, index) => (
        <OrderedItem key={index} {...line} />
      ))}
      <View style={[styles.row, styles.first]}>
        <Text style={[Fonts.text14, Fonts.textDardGray]}>{t('transaction_id')}</Text>
        <Text nOfLines={1} style={[Fonts.text14Semi, Fonts.textCeruleanBlue, styles.value]}>
          {request.uuid}
        </Text>
      </View>
      <View style={styles.row}>
        <Text style={[Fonts.text14, Fonts.textDardGray]}>{t('parcel_total_payment')}</Text>
        <View style={styles.total}>
          <Text style={Fonts.text16Semi}>
            {getFormattedPriceByCurrency({ prices, currencyCode: shownCurrency({ prices, currencyCode }) }) ||
              moneyText(request.amount)}
          </Text>
          <CurrencyNote type={disclaimerType.DISCLAIMER_TYPE_TRANSACTION} />
        </View>
      </View>
      <View style={[styles.row, styles.buttons]}>
        {request.id !== undefined && (
          <Touchable
            style={styles.cancel}
            loading={isBusy}
            spinColor={Colors.darkGray}
            onPress={askToCancel}
            eventName={AnalyticTracking.payment.CLICK_CANCEL_TRANSACTION}
          >
            <Text style={[Fonts.text14Semi, Fonts.textDardGray, Fonts.textCenter]}>{t('cancel_transaction')}</Text>
          </Touchable>
        )}
        <Touchable
          style={[Common.button.buttonBottom, styles.pay]}
          disable={isBusy}
          onPress={pay}
          eventName={AnalyticTracking.payment.CLICK_PAYMENT}
        >
          <Text style={[Fonts.text14Semi, Fonts.textWhite]}>{t('pay_now')}</Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: percentOfWidth(5.33),
    marginBottom: scale(30),
    padding: scale(16),
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  message: { marginBottom: scale(8) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: scale(8) },
  first: { paddingTop: scale(12), borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.lightGray },
  value: { flexShrink: 1, marginLeft: scale(12) },
  total: { flexDirection: 'row', alignItems: 'center' },
  buttons: { marginTop: scale(16), gap: scale(10) },
  cancel: { flex: 1, justifyContent: 'center', height: scale(44) },
  pay: { flex: 1, height: scale(44) },
});
