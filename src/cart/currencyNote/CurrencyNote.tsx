import { Image, StyleSheet } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { showFullModal } from '../../foundation/popup';
import { Currency } from '../../foundation/prices';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import CurrencyDisclaimerPopup, { type DisclaimerType } from './CurrencyDisclaimerPopup';

/** Stands behind a price in another currency than the one that is paid, and explains it. */
export default function CurrencyNote({ type }: { type: DisclaimerType }) {
  const { t } = useTexts();
  const currency = useMultiCurrency();
  if (currency === Currency.VND) return null;
  return (
    <Touchable
      style={styles.button}
      hitSlop={12}
      onPress={() => showFullModal(<CurrencyDisclaimerPopup type={type} />)}
      accessibilityLabel={t('currency')}
      testID="button-currency-note"
    >
      <Image source={Images.IC_INFO} style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { marginLeft: scale(5) },
  icon: { width: scale(14), height: scale(14) },
});
