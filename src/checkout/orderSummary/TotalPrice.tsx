import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import AmountRow from './AmountRow';

interface Props {
  payable: string;
  /** When only a fifth is paid now: the whole value, and what comes later. */
  later?: { value: string; rest: string };
}

/** What is to be paid now. */
export default function TotalPrice({ payable, later }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const total = <Text style={Fonts.text16Semi}>{t('my_wallet.total_payment')}</Text>;

  if (!later) return <AmountRow label={total} amount={payable} amountStyle={Fonts.text24Bold} testID="total-payment" />;
  return (
    <View>
      <Touchable onPress={() => setOpen(!isOpen)} aria-expanded={isOpen} testID="total-split">
        <AmountRow
          label={
            <View style={styles.folding}>
              {total}
              <Image source={isOpen ? Images.IC_UP_CHEVRON : Images.IC_DOWN_CHEVRON} style={styles.chevron} alt="" />
            </View>
          }
          amount={payable}
          amountStyle={Fonts.text24Bold}
          testID="total-payment"
        />
      </Touchable>
      {isOpen && (
        <>
          <AmountRow label={t('my_wallet.total_value')} amount={later.value} />
          <AmountRow label={t('my_wallet.paid_later_gene_data')} amount={later.rest} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  folding: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  chevron: { width: scale(14), height: scale(14), resizeMode: 'contain' },
});
