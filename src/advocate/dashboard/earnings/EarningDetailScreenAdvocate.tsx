import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Page from '../../../components/page/Page';
import { useEarningsAccess } from '../../../core/advocate/access';
import type { RouteParams } from '../../../core/navigation/routes';
import { arrayFormat } from '../../../foundation/formats/lists';
import { moneyText } from '../../../foundation/formats/missing';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import AmountRow from './AmountRow';
import { earningOf, monthKey, taxLabel, taxOf } from './earningRules';
import MonthSum from './MonthSum';

type Props = NativeStackScreenProps<RouteParams, 'EarningDetailScreenAdvocate'>;

/** A month with each of its paid orders. */
export default function EarningDetailScreenAdvocate({ route }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { formatDateDisplay } = useFormats();
  const { item: month, allow_member_access_earning: isMeantToSee } = route.params;
  // Whoever opens the page, the right is the viewer's own
  const seesEarnings = useEarningsAccess() && isMeantToSee;
  const { apply_advocate_tax: isTaxed } = month;
  const name = monthKey(month.month);
  const green = [Fonts.text16Semi, Fonts.textgreenApple];

  return (
    <Page title={name && t(name)}>
      <View style={styles.block}>
        <MonthSum month={month} seesEarnings={seesEarnings} />
      </View>
      {arrayFormat(month.orders).map((order, index) => (
        <View key={index} style={[styles.block, styles.line]}>
          <AmountRow label={t('affiliate.name')} value={order.lead?.contact_name} style={Fonts.text16Semi} />
          <AmountRow label={t('phone_number')} value={formatPhoneNumber(order.lead?.userprofile?.phone)} />
          {/* Without its date an order would read as paid now */}
          <AmountRow label={t('paid_at')} value={order.paid_at && formatDateDisplay(order.paid_at)} />
          {Boolean(order.cart) && <AmountRow label={t('payment_amount')} value={moneyText(order.total_paid)} />}
          {seesEarnings && (
            <AmountRow label={t('affiliate.earnings')} value={moneyText(earningOf(order))} style={!isTaxed && green} />
          )}
          {seesEarnings && isTaxed && (
            <>
              <AmountRow label={taxLabel(t('affiliate.tax'), order.tax)} value={moneyText(taxOf(order))} />
              <AmountRow
                label={t('affiliate.earnings_aftertax')}
                value={moneyText(order.earning_after_tax)}
                style={green}
              />
            </>
          )}
        </View>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: scale(12) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
});
