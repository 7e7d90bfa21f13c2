import { StyleSheet, View } from 'react-native';
import type { EarningMonth } from '../../../core/advocate/records';
import { moneyText } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { useTheme } from '../../../foundation/theme/useTheme';
import AmountRow from './AmountRow';
import { taxLabel } from './earningRules';

interface Props {
  month: EarningMonth;
  seesEarnings: boolean;
}

/** What a month brought; the earnings only for whoever may see them. */
export default function MonthSum({ month, seesEarnings }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <>
      <AmountRow label={t('affiliate.revenue')} value={moneyText(month.revenue)} />
      {seesEarnings && <AmountRow label={t('affiliate.earnings')} value={moneyText(month.earning)} />}
      {seesEarnings && month.apply_advocate_tax && (
        <>
          <AmountRow label={taxLabel(t('affiliate.tax'), month.tax)} value={moneyText(month.tax_value)} />
          <View style={styles.result}>
            <AmountRow
              label={t('affiliate.earnings_aftertax')}
              value={moneyText(month.earning_after_tax)}
              style={[Fonts.text18Semi, Fonts.textgreenApple]}
            />
          </View>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ result: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey } });
