import { Keyboard } from 'react-native';
import { isSameContent } from '../../components/inputs/isSameContent';
import { useDraft } from '../../components/inputs/useDraft';
import { useForm } from '../../components/inputs/useForm';
import { useAppSelector } from '../../core/store/hooks';
import { showAlert } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import { useProfileUpdate } from '../useProfileUpdate';
import { changesOf, faultsOf, type ProfileValues, valuesOf, withoutEmptied } from './profileRules';

/** Holds the user's personal data while it is edited, and saves it. */
export function useEditProfile(goBack: () => void) {
  const profile = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const stored = valuesOf(profile);
  const form = useForm(stored, faultsOf);
  const sent = useDraft('ownProfile', form, stored);
  const { isSaving, save } = useProfileUpdate();
  // Without a stored code the one before the number is new to the service
  const isNew = (values: ProfileValues) =>
    !isSameContent(values, stored) || (!profile.contact_phone_country_code && Boolean(values.phone));

  return {
    profile,
    form,
    isSaving,
    canSave: isNew(form.values) && form.isValid,
    submit: () => {
      Keyboard.dismiss();
      form.submit((typed) => {
        const values = withoutEmptied(typed, stored);
        for (const [field, value] of Object.entries(values)) {
          if (value !== typed[field as keyof ProfileValues]) form.setFieldValue(field, value);
        }
        if (isNew(values)) {
          save(changesOf(values), () => {
            sent();
            showAlert('', t('update_info_success'), goBack);
          });
        }
      });
    },
  };
}
