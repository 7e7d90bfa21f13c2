import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Page from '../../components/page/Page';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import SectionTitle from '../../components/titles/SectionTitle';
import VoucherChoice from '../../components/vouchers/VoucherChoice';
import type { RouteParams } from '../../core/navigation/routes';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useLineVouchers } from './useLineVouchers';

/** Which vouchers apply to one line of the cart. */
export default function ChooseVoucherScreen({
  route,
  navigation,
}: NativeStackScreenProps<RouteParams, 'ChooseVoucherScreen'>) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const { discounts, extras, isBusy, isChosen, choose, finish, leave } = useLineVouchers(
    route.params,
    navigation.isFocused,
  );

  const list = (vouchers: typeof extras) => (
    <View style={styles.list}>
      {vouchers.map((voucher) => (
        <VoucherChoice
          key={voucher.id}
          voucher={voucher}
          isChosen={isChosen(voucher)}
          onPress={() => choose(voucher)}
        />
      ))}
    </View>
  );

  return (
    <Page
      title={t('gift_voucher.choose_voucher')}
      bar={{ customBackAction: leave }}
      busy={isBusy}
      footer={<Button title={t('done')} onPress={finish} testID="vouchers-done" />}
    >
      {discounts.length > 0 && (
        <>
          <SectionTitle
            title={pluralizeString(
              discounts.length,
              'cart_and_shop.discount_voucher',
              'cart_and_shop.discount_vouchers',
            )}
          />
          {list(discounts)}
        </>
      )}
      {extras.length > 0 && (
        <>
          <SectionTitle
            title={pluralizeString(
              extras.length,
              'gift_voucher.promotional_voucher',
              'gift_voucher.promotional_vouchers',
            )}
          />
          <HtmlParagraph
            htmlContent={pluralizeString(
              extras.length,
              'gift_voucher.you_can_apply_voucher',
              'gift_voucher.you_can_apply_vouchers',
            )}
            FontStyle={styles.about}
            containerStyle={styles.aboutBox}
          />
          {list(extras)}
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: scale(4) },
  about: { color: Colors.davyGrey, lineHeight: scale(24) },
  aboutBox: { marginBottom: scale(8) },
});
