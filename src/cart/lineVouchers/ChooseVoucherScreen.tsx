import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import BottomBar from '../../components/elements/BottomBar';
import Button from '../../components/elements/Button';
import LoadingModal from '../../components/loading/LoadingModal';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import SectionTitle from '../../components/titles/SectionTitle';
import VoucherChoice from '../../components/vouchers/VoucherChoice';
import type { RouteParams } from '../../core/navigation/routes';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useVoucherChoice } from './useVoucherChoice';

/** Which vouchers apply to one line of the cart. */
export default function ChooseVoucherScreen({
  route,
  navigation,
}: NativeStackScreenProps<RouteParams, 'ChooseVoucherScreen'>) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const { discounts, extras, isBusy, isChosen, choose, finish, goBack } = useVoucherChoice(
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
    <Wrapper paddingHeader>
      <NavBar title={t('gift_voucher.choose_voucher')} customBackAction={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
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
      </ScrollView>
      <BottomBar>
        <Button title={t('done')} onPress={finish} testID="vouchers-done" />
      </BottomBar>
      <LoadingModal showModal={isBusy} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(28) },
  list: { gap: scale(4) },
  about: { color: Colors.davyGrey, lineHeight: scale(24) },
  aboutBox: { marginBottom: scale(8) },
});
