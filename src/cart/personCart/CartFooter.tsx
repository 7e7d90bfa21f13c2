import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import TryAgain from '../../components/loading/TryAgain';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { optionName } from '../purchaseOption/PurchaseOption';
import LinePrice from './LinePrice';

interface TotalProps {
  total: string;
  /** Before discounts, where that is another amount. */
  before?: string;
}

export function CartTotal({ total, before }: TotalProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.total}>
      <Text style={[Fonts.text16, styles.label]}>{t('total')}</Text>
      <LinePrice
        now={total}
        before={before}
        isAtEnd
        textStyle={[Fonts.text24Semi, styles.amount]}
        style={styles.prices}
      />
    </View>
  );
}

interface Props extends TotalProps {
  /** Only for whoever may pay a part later. */
  option?: { method: number | null | undefined; onPress: () => void };
  /** A price is missing: what asks for the cart anew. */
  onReload?: () => void;
  isBusy: boolean;
  onCheckOut: () => void;
  /** For the log. */
  totalBefore?: number;
}

/** The end of the cart's sheet: total and next step. */
export default function CartFooter({ option, onReload, isBusy, onCheckOut, totalBefore, ...total }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <>
      {option && (
        <View style={styles.option}>
          <Text style={Fonts.text16}>{t('my_wallet.payment_option')}</Text>
          <Touchable style={styles.link} onPress={option.onPress} testID="purchase-option">
            <Text style={[Fonts.text16Semi, styles.linkText]}>{t(optionName(option.method))}</Text>
          </Touchable>
        </View>
      )}
      <CartTotal {...total} />
      {onReload && <TryAgain isPart onPress={onReload} />}
      <Button
        title={t('check_out')}
        disable={Boolean(onReload) || (Boolean(option) && !option?.method)}
        loading={isBusy}
        onPress={onCheckOut}
        eventName={AnalyticTracking.payment.CLICK_CONFIRMATION_INFORMATION}
        eventParams={AnalyticTrackingParams.ModalCart.onClickConfirmInformation({ total: totalBefore })}
        testID="cart-checkout"
      />
    </>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { minHeight: scale(44), justifyContent: 'center' },
  linkText: { color: Colors.janitor },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: scale(12) },
  label: { flexShrink: 0 },
  prices: { flexShrink: 1, marginLeft: scale(12) },
  amount: { color: Colors.textBlack },
});
