import { StyleSheet } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import OrderedItem from '../../components/rows/OrderedItem';
import { useSecondsUntil } from '../../components/useSecondsUntil';
import { useHeldUntil } from '../../core/booking/loads';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { orderLines } from '../../core/payments/orderLines';
import { isTransfer } from '../../core/payments/paymentMethods';
import type { PaymentRequest } from '../../core/payments/records';
import { useFormats } from '../../foundation/formats/useFormats';
import { inOnePiece } from '../../foundation/formats/words';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** A session that is held until it is paid. Its payment has its own page, where it is made or cancelled. */
export default function HeldSession({ payment }: { payment: PaymentRequest }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateTimestamp } = useFormats();
  const until = useHeldUntil(payment.pending_appointment).content;
  const secondsLeft = useSecondsUntil((until ?? 0) * 1000);
  // Too late to pay: it is free again
  if (until !== undefined && !secondsLeft) return null;
  return (
    <Card
      style={styles.card}
      onPress={() => NavigationHelper.navigate('TransactionDetail', { itemTransaction: payment })}
      testID={`held-item-${payment.id}`}
    >
      <Text style={Fonts.text16Semi}>
        {until ? t('booking.held_until', { time: inOnePiece(dateTimestamp(until, 'h:mm A')) }) : t('booking.held')}
      </Text>
      {orderLines(payment).map((line, index) => (
        <OrderedItem key={index} {...line} />
      ))}
      <Text style={[Fonts.text14Semi, styles.next]}>
        {t(isTransfer(payment.payment_type) ? 'pay_now' : 'cancel_transaction')}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: scale(16), marginBottom: 0 },
  next: { marginTop: scale(8), color: Colors.janitor },
});
