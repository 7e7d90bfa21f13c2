import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import Page from '../../components/page/Page';
import { useActivePayment } from '../../core/store/hooks';
import { operator } from '../../foundation/operator';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';
import ContactLines from './ContactLines';

/** How to reach the people behind the service. */
export default function ContactScreen() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isPaying = useActivePayment();
  useWindowTitle(t('contact_tessaron'));

  return (
    <Page>
      <Text style={Fonts.text28Semi} role="heading" aria-level={1}>
        {t('contact_tessaron')}
      </Text>
      <ContactLines />
      <Office name={t('ho_chi_minh')} address={t('ho_chi_minh_address')} />
      {isPaying && (
        <>
          <Text style={Fonts.text16}>{`${t('tax_identification_number')}: ${operator.taxNumber}`}</Text>
          <Office name={t('hanoi')} address={t('hanoi_address')} />
        </>
      )}
      <Office name={t('singapore')} address={t('singapore_address')} />
      <Office name={t('us')} address={t('us_address')} />
      <Touchable
        style={styles.notice}
        onPress={() => openExternal(operator.salesNotice)}
        accessibilityRole="link"
        accessibilityLabel={t('sales_notice')}
        testID="sales-notice"
      >
        <Image source={Images.logo_sale_noti} />
      </Touchable>
    </Page>
  );
}

function Office({ name, address }: { name: string; address: string }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.office}>
      <Text style={Fonts.text18Semi} role="heading" aria-level={2}>
        {name}
      </Text>
      <Text style={Fonts.text16}>{address}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  office: { marginTop: scale(20) },
  notice: { alignSelf: 'flex-start', marginTop: scale(28) },
});
