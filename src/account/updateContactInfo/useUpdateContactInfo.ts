import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useForm } from '../../components/inputs/useForm';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { useAppSelector } from '../../core/store/hooks';
import { useBack } from '../../platform/back/useBack';
import { useProfileUpdate } from '../useProfileUpdate';
import { type ContactValues, changesOf, faultsOf, knownNumber } from './contactInfoRules';

export type UpdateContactInfoProps = NativeStackScreenProps<RouteParams, 'UpdateContactInfo'>;

const openProfiles = () => NavigationHelper.navigate('TabProfiles');

/** Asks for number and address. It is left by saving, by the warning, or by the Back key of who has a number. */
export function useUpdateContactInfo({ navigation, route }: UpdateContactInfoProps) {
  const profile = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const stored = { ...knownNumber(profile, route.params), address: profile.address ?? '' };
  const form = useForm<ContactValues>(stored, faultsOf);
  const { isSaving, save } = useProfileUpdate();
  const [isWarning, setWarning] = useState(false);
  const [hadNumber] = useState(Boolean(profile.contact_phone_national_number));

  // Registered after the listener of the bar, and so asked before it
  useBack(() => {
    if (!navigation.isFocused()) return false;
    if (hadNumber) navigation.goBack();
    else setWarning(true);
    return true;
  });

  return {
    form,
    isSaving,
    submit: () => {
      Keyboard.dismiss();
      form.submit((values) => save(changesOf(values), () => navigation.isFocused() && openProfiles()));
    },
    isWarning,
    warn: () => setWarning(true),
    stay: () => setWarning(false),
    leave: () => {
      setWarning(false);
      openProfiles();
    },
  };
}
