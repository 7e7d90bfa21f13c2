import { StyleSheet, View } from 'react-native';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { originalOf, savingOf } from '../../core/money/itemPrices';
import type { Price, ShopService } from '../../core/shop/records';
import { ifKnown } from '../../foundation/formats/missing';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  item: ShopService;
  /** The price with a voucher that the user has chosen. */
  applied?: Price;
  onChange: () => void;
}

/** The voucher in the price for one person, and the way to another one. */
export default function AppliedVoucherRow({ item, applied, onChange }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { best_price: best } = item;
  if (!item.can_buy || item.included_services?.length || !(applied || best?.voucher)) return null;
  const percent = ifKnown(savingOf(applied ?? best, originalOf(best)), String);
  return (
    <View style={styles.row}>
      <SvgIcon name="icon_discount" width={scale(20)} />
      <Text style={[Fonts.text14, styles.text]}>{t('cart_and_shop.voucher_applied', { percent })}</Text>
      <Touchable style={styles.change} onPress={onChange} testID="change-voucher">
        <Text style={[Fonts.text14Semi, styles.link]}>{t('change')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    minHeight: scale(44),
    marginTop: scale(16),
    paddingLeft: scale(12),
    borderRadius: scale(8),
    backgroundColor: Colors.azure,
  },
  text: { flex: 1 },
  change: { minHeight: scale(44), justifyContent: 'center', paddingHorizontal: scale(12) },
  link: { color: Colors.janitor },
});
