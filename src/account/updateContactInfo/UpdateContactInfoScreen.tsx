import { StyleSheet } from 'react-native';
import PhoneField from '../../components/inputs/PhoneField';
import TextField from '../../components/inputs/TextField';
import FormPage from '../../components/page/FormPage';
import PageTitle from '../../components/titles/PageTitle';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import LeaveWarning from './LeaveWarning';
import { type UpdateContactInfoProps, useUpdateContactInfo } from './useUpdateContactInfo';

export default function UpdateContactInfoScreen(props: UpdateContactInfoProps) {
  const { t } = useTexts();
  const { form, isSaving, submit, isWarning, warn, stay, leave } = useUpdateContactInfo(props);

  return (
    <FormPage
      bar={{ customBackAction: warn }}
      busy={isSaving}
      button={{
        title: t('update'),
        onPress: submit,
        eventName: AnalyticTracking.CLICK_EDIT_ACCOUNT_INFO,
        testID: 'update-contact-info',
      }}
    >
      <PageTitle title={t('update_contact_info')} text={t('staff_and_experts')} />
      <PhoneField form={form} label={t('contact_phone_number')} style={styles.row} />
      <TextField
        label={t('address')}
        form={form}
        field="address"
        autoComplete="street-address"
        returnKeyType="next"
        maxLength={250}
        editable={!isSaving}
        height={scale(90)}
        style={styles.row}
      />
      {isWarning && <LeaveWarning onStay={stay} onLeave={leave} />}
    </FormPage>
  );
}

const styles = StyleSheet.create({ row: { marginVertical: 0 } });
