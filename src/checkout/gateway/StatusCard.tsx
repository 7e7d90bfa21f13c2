import { StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import OrderedItem from '../../components/rows/OrderedItem';
import { orderLines } from '../../core/payments/orderLines';
import { paymentCode, statusWords } from '../../core/payments/paymentWords';
import type { PaymentRequest } from '../../core/payments/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import AmountRow from '../orderSummary/AmountRow';

interface Props {
  request: PaymentRequest;
  amount: string;
  hasItems?: boolean;
}

/** How a payment stands, in the colour of its state. */
export default function StatusCard({ request, amount, hasItems = false }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { sentence, color } = statusWords(request.status);
  const lines = hasItems ? orderLines(request) : [];
  return (
    <Card testID="payment-status">
      {lines.map((line, index) => (
        <OrderedItem key={index} {...line} />
      ))}
      <View style={lines.length > 0 && styles.part}>
        <AmountRow
          label={t('transaction_id')}
          amount={paymentCode(request)}
          amountStyle={[Fonts.text16Semi, { color }]}
          isText
        />
        <AmountRow label={t('parcel_total_payment')} amount={amount} amountStyle={Fonts.text16Semi} />
      </View>
      {sentence && (
        <Text style={[Fonts.text18Semi, Fonts.textCenter, styles.part, { color }]} accessibilityLiveRegion="polite">
          {t(sentence)}
        </Text>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  part: { marginTop: scale(8), paddingTop: scale(12), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
});
