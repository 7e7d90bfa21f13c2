import { ScrollView, StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import LayerTitle from '../../components/layers/LayerTitle';
import type { Voucher } from '../../core/payments/records';
import { useFormats } from '../../foundation/formats/useFormats';
import { dismissPopup } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfHeight, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import VoucherTicket from '../buyVouchers/VoucherTicket';

/** What can be taken off a test later, in the cart: the content of a sheet. */
export default function VoucherList({ vouchers }: { vouchers: readonly Voucher[] }) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const { Fonts } = useTheme();
  const { length } = vouchers;
  return (
    <View style={styles.sheet}>
      <LayerTitle style={Fonts.text24Bold}>{t('gift_voucher.voucher')}</LayerTitle>
      <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{t('cart_and_shop.you_can_apply_voucher')}</Text>
      <ScrollView style={styles.list}>
        <Text style={[Fonts.text14Semi, styles.count]}>
          {`${length} ${pluralizeString(length, 'voucher_available', 'vouchers_available')}`}
        </Text>
        {vouchers.map((voucher) => (
          <VoucherTicket key={voucher.id} voucher={voucher} />
        ))}
      </ScrollView>
      <Button title={t('close')} onPress={dismissPopup} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: scale(20), gap: scale(8) },
  list: { flexGrow: 0, maxHeight: percentOfHeight(50), marginHorizontal: -6, paddingHorizontal: 6 },
  count: { marginVertical: scale(8) },
});
