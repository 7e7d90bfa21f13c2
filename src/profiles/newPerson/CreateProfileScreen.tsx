/*
 * Lays out the fields for the tested person. Values, faults and the step behind the button belong
 * to useNewPerson, which gets the route's params and returns the one form that the fields share.
 * Text, birth date and phone fields work on that form directly; the gender's radio row doesn't
 * know it and is connected by hand.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import BirthDateFields from '../../components/birthDate/BirthDateFields';
import RadioRow from '../../components/choices/RadioRow';
import FieldMessage from '../../components/inputs/FieldMessage';
import Labelled from '../../components/inputs/Labelled';
import PhoneField from '../../components/inputs/PhoneField';
import TextField from '../../components/inputs/TextField';
import FormPage from '../../components/page/FormPage';
import type { RouteParams } from '../../core/navigation/routes';
import { genders } from '../../foundation/constants/persons';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useNewPerson } from './useNewPerson';

/** Who the tested person is. */
export default function CreateProfileScreen({ route }: NativeStackScreenProps<RouteParams, 'CreateProfileScreen'>) {
  const { t } = useTexts();
  // `title` is the short name of the relationship chosen on AddOwnerScreen.
  const { code, title } = route.params;
  // Gets the params whole, as they also carry the relationship's id and, for a choice outside the
  // list, the user's own words.
  const { form, isLoading, next } = useNewPerson(route.params);
  // Held back until the field has been touched, so a fresh form doesn't open with a complaint.
  const genderFault = form.touched.gender ? form.errors.gender : undefined;

  // The code "ab12" with the title "Mother" reads "AB12, Mother"; an empty title is filtered out,
  // comma and all. The email is the only field here without `isRequired`.
  return (
    <FormPage
      title={[code.toUpperCase(), title].filter(Boolean).join(', ')}
      busy={isLoading}
      button={{ title: t('next'), onPress: next, preCheckInternet: true, testID: 'button-next' }}
    >
      <TextField
        label={t('full_name')}
        isRequired
        form={form}
        field="fullname"
        desText={t('name_of_the_person')}
        autoCapitalize="words"
        autoComplete="name"
        maxLength={250}
        placeholder=""
        style={styles.row}
      />
      <Labelled label={t('birthday')} isRequired style={styles.row}>
        <BirthDateFields form={form} />
      </Labelled>
      <Labelled label={t('gender')} isRequired style={styles.row}>
        <RadioRow
          label={t('gender')}
          options={genders.map(({ value, label }) => ({ value, name: t(label) }))}
          value={form.values.gender}
          onChange={(value) => {
            // RadioRow reports just the value, so the touch is recorded here. Without it
            // `genderFault` could stay hidden after a choice.
            form.setFieldTouched('gender');
            // One of the values in `genders`; their labels are text keys, translated at each
            // render.
            form.setFieldValue('gender', value);
          }}
          testID="gender"
        />
        <FieldMessage id="gender-message" message={genderFault} />
      </Labelled>
      <TextField
        label={t('email')}
        form={form}
        field="email"
        placeholder={t('email_profile_holder')}
        desText={t('email_profile')}
        keyboardType="email-address"
        autoComplete="email"
        style={styles.row}
      />
      <PhoneField
        form={form}
        label={t('phone_number')}
        isRequired
        placeholder={t('phone_profile_holder')}
        desText={t('phone_profile')}
        style={styles.row}
      />
    </FormPage>
  );
}

/**
 * Shared by the rows so that they stand equally far apart; the space is on top only.
 */
const styles = StyleSheet.create({ row: { marginTop: scale(6), marginBottom: 0 } });
