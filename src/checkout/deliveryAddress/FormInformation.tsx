import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import AuthInput from '../../components/inputs/AuthInput';
import Labelled from '../../components/inputs/Labelled';
import PhoneInput from '../../components/inputs/PhoneInput';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import SectionTitle from '../../components/titles/SectionTitle';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import DeliveryAddressView from './DeliveryAddressView';
import OfficePicker from './OfficePicker';
import type { useDeliveryForm } from './useDeliveryForm';

interface Props extends Omit<ReturnType<typeof useDeliveryForm>, 'submit'> {
  /** Holds the place of a field, so that the page can lead there. */
  place: (field: 'fullname' | 'phone' | 'address') => Ref<ComponentRef<typeof View>>;
}

/** Who buys, and where the kits go. */
export default function FormInformation({ form, dialCode, countries, employer, mode, place }: Props) {
  const { t } = useTexts();
  const intro = employer ? employer.express_message : t('send_saliva_collect');

  return (
    <Card>
      <SectionTitle
        place="card"
        title={t(mode === 'none' ? 'buyer_information' : 'delivery_infomation')}
        style={styles.title}
      />
      {mode !== 'none' && Boolean(intro) && <HtmlParagraph htmlContent={intro} FontStyle={styles.intro} />}
      <View ref={place('fullname')}>
        <Labelled label={t('full_name')} isRequired style={styles.row}>
          <AuthInput
            formikProps={form}
            formikKey="fullname"
            accessibilityLabel={t('full_name')}
            autoComplete="name"
            autoCapitalize="words"
            maxLength={100}
            wrapInputStyle={styles.field}
            testID="input-name"
          />
        </Labelled>
      </View>
      <View ref={place('phone')}>
        <Labelled label={t('contact_phone_number')} isRequired style={styles.row}>
          <PhoneInput
            {...dialCode}
            formikProps={form}
            formikKey="phone"
            placeholder="987 654 321"
            accessibilityLabel={t('contact_phone_number')}
          />
        </Labelled>
      </View>
      <View ref={place('address')}>
        {mode === 'office' && (
          <OfficePicker
            offices={employer?.addresses ?? []}
            address={form.values.address}
            message={form.touched.address ? form.errors.address : undefined}
            onChoose={(address) => form.setFieldValue('address', address)}
          />
        )}
        {mode === 'address' && <DeliveryAddressView form={form} countries={countries} />}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: scale(4) },
  intro: { lineHeight: scale(24), color: Colors.davyGrey },
  row: { marginTop: scale(8), marginBottom: 0 },
  field: { paddingHorizontal: scale(12) },
});
