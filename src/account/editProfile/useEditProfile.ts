import { Keyboard } from 'react-native';
import { useForm } from '../../components/inputs/useForm';
import { useAppSelector } from '../../core/store/hooks';
import { showAlert } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import { useProfileUpdate } from '../useProfileUpdate';
import { changesOf, faultsOf, valuesOf } from './profileRules';

/** Holds the user's personal data while it is edited, and saves it. */
export function useEditProfile(goBack: () => void) {
  const profile = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const form = useForm(valuesOf(profile), faultsOf);
  const { isSaving, save } = useProfileUpdate();
  // Without a stored code the one that shows is new to the service
  const isChanged = form.isChanged || !profile.contact_phone_country_code;

  return {
    profile,
    form,
    isSaving,
    canSave: isChanged && form.isValid,
    submit: () => {
      Keyboard.dismiss();
      form.submit((values) => save(changesOf(values), () => showAlert('', t('update_info_success'), goBack)));
    },
  };
}
