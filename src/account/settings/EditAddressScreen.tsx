/*
 * Edits the delivery address of the stored profile in a form with one field. The button and the
 * enter key of the field share one submit, which passes the values through the form to the profile
 * update. The screen closes only from the callback handed to that update.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import TextField from '../../components/inputs/TextField';
import { type Faults, useForm } from '../../components/inputs/useForm';
import FormPage from '../../components/page/FormPage';
import PageTitle from '../../components/titles/PageTitle';
import type { RouteParams } from '../../core/navigation/routes';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { useProfileUpdate } from '../useProfileUpdate';

interface Values {
  address: string;
}

/**
 * An address of spaces alone counts as missing. The fault is a text key, and an empty object means
 * that there is none.
 */
const check = ({ address }: Values): Faults<Values> => (address.trim() ? {} : { address: 'address_is_required' });

/** Where deliveries go. */
export default function EditAddressScreen({ navigation }: NativeStackScreenProps<RouteParams, 'EditAddress'>) {
  const { t } = useTexts();
  // A profile without an address gives an empty string, since check calls trim on the value.
  const address = useAppSelector(({ userprofile }) => userprofile.userprofile.address ?? '');
  const form = useForm<Values>({ address }, check);
  const { isSaving, save } = useProfileUpdate();

  // The user may have left while the save was running. Without the focus test, goBack would then
  // close whichever screen is in front.
  const submit = () => form.submit((values) => save(values, () => navigation.isFocused() && navigation.goBack()));

  return (
    <FormPage
      button={{
        title: t('save'),
        onPress: submit,
        loading: isSaving,
        eventName: AnalyticTracking.account.CLICK_EDIT_ADDRESS,
        testID: 'save-address',
      }}
    >
      <PageTitle title={t('delivering_address')} />
      <TextField
        label={t('address')}
        form={form}
        field="address"
        autoComplete="street-address"
        returnKeyType="next"
        maxLength={250}
        onEnter={submit}
      />
    </FormPage>
  );
}
