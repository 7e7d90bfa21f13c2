import { StyleSheet } from 'react-native';
import Card from '../../components/elements/Card';
import PhoneField from '../../components/inputs/PhoneField';
import TextField from '../../components/inputs/TextField';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import SectionTitle from '../../components/titles/SectionTitle';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import DeliveryAddressView from './DeliveryAddressView';
import OfficePicker from './OfficePicker';
import type { useDeliveryForm } from './useDeliveryForm';

type Props = Omit<ReturnType<typeof useDeliveryForm>, 'submit'>;

/** Who buys, and where the kits go. */
export default function FormInformation({ form, countries, employer, mode }: Props) {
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
      <TextField
        label={t('full_name')}
        isRequired
        form={form}
        field="fullname"
        placeholder=""
        autoComplete="name"
        autoCapitalize="words"
        maxLength={100}
        style={styles.row}
        testID="input-name"
      />
      <PhoneField form={form} label={t('contact_phone_number')} isRequired style={styles.row} />
      {mode === 'office' && (
        <OfficePicker
          offices={employer?.addresses ?? []}
          address={form.values.address}
          message={form.touched.address ? form.errors.address : undefined}
          onChoose={(address) => form.setFieldValue('address', address)}
        />
      )}
      {mode === 'address' && <DeliveryAddressView form={form} countries={countries} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: scale(4) },
  intro: { lineHeight: scale(24), color: Colors.davyGrey },
  row: { marginTop: scale(8), marginBottom: 0 },
});
