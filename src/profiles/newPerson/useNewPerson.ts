import { useNavigation } from '@react-navigation/native';
import { useDraft } from '../../components/inputs/useDraft';
import { useForm } from '../../components/inputs/useForm';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { ProfilesParams } from '../../core/navigation/params/profiles';
import { getGroupPackages } from '../../core/profiles/endpoints';
import { nextOf, rowsOf } from '../../core/request/paging';
import { bodyOf } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useAppSelector } from '../../core/store/hooks';
import { normalizePhone } from '../../foundation/formats/phone';
import { packageEntry } from './packageRules';
import { firstValues, personFaults, typedBirthday } from './personRules';

const PAGE = 30;

/** The details of a new tested person, and the tests that fit them. */
export function useNewPerson({ code, ...owner }: ProfilesParams['CreateProfileScreen']) {
  const user = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const first = firstValues(user);
  const form = useForm(first, personFaults);
  useDraft(`kit/${code}`, form, first);
  const navigation = useNavigation();
  const { isBusy, run } = useOneAtATime();

  const next = () =>
    form.submit((values) =>
      run(async () => {
        const dob = typedBirthday(values);
        const found = bodyOf(
          await getGroupPackages({ dob, gender: values.gender, tessaron_id: code, 'page[size]': PAGE }),
        );
        if (!found || !navigation.isFocused()) return;
        NavigationHelper.navigate('PackageScreen', {
          ...owner,
          tessaronCode: code,
          values,
          dob,
          codePhone: form.values.dialCode,
          phone: normalizePhone(values.phone),
          data: rowsOf(found).map(packageEntry),
          links: nextOf(found),
        });
      }),
    );

  return { form, isLoading: isBusy, next };
}
