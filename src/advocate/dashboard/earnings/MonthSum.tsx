import { StyleSheet, View } from 'react-native';
import type { EarningMonth } from '../../../core/advocate/records';
import { formatNumberToMoney } from '../../../foundation/formats/money';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { useTheme } from '../../../foundation/theme/useTheme';
import AmountRow from './AmountRow';

interface Props {
  month: EarningMonth;
  seesEarnings: boolean;
}

/** What a month brought; the earnings only for whoever may see them. */
export default function MonthSum({ month, seesEarnings }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const money = (amount?: number) => formatNumberToMoney(amount, 'đ');
  return (
    <>
      <AmountRow label={t('affiliate.revenue')} value={money(month.revenue)} />
      {seesEarnings && <AmountRow label={t('affiliate.earnings')} value={money(month.earning)} />}
      {seesEarnings && month.apply_advocate_tax && (
        <>
          <AmountRow label={`${t('affiliate.tax')} (${month.tax ?? 0}%)`} value={money(month.tax_value)} />
          <View style={styles.result}>
            <AmountRow
              label={t('affiliate.earnings_aftertax')}
              value={money(month.earning_after_tax)}
              style={[Fonts.text18Semi, Fonts.textgreenApple]}
            />
          </View>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ result: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey } });
