import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import BirthDateFields from '../../components/birthDate/BirthDateFields';
import RadioRow from '../../components/choices/RadioRow';
import Button from '../../components/elements/Button';
import FieldMessage from '../../components/inputs/FieldMessage';
import FormScroll from '../../components/inputs/FormScroll';
import Labelled from '../../components/inputs/Labelled';
import PhoneField from '../../components/inputs/PhoneField';
import TextField from '../../components/inputs/TextField';
import LoadingComponent from '../../components/loading/LoadingComponent';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import type { RouteParams } from '../../core/navigation/routes';
import { gender } from '../../foundation/constants/persons';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useNewPerson } from './useNewPerson';

const genders = [
  { value: gender.MALE, label: 'male' },
  { value: gender.FEMALE, label: 'female' },
] as const;

/** Who the tested person is. */
export default function CreateProfileScreen({ route }: NativeStackScreenProps<RouteParams, 'CreateProfileScreen'>) {
  const { t } = useTexts();
  const { code, title } = route.params;
  const { form, isLoading, next } = useNewPerson(route.params);
  const genderFault = form.touched.gender ? form.errors.gender : undefined;

  return (
    <Wrapper paddingHeader>
      <NavBar title={[code.toUpperCase(), title].filter(Boolean).join(', ')} titleTextView={styles.title} />
      <FormScroll contentContainerStyle={styles.page}>
        <TextField
          label={t('full_name')}
          isRequired
          formikProps={form}
          formikKey="fullname"
          desText={t('name_of_the_person')}
          autoCapitalize="words"
          autoComplete="name"
          maxLength={250}
          placeholder=""
          style={styles.row}
        />
        <Labelled label={t('birthday')} isRequired style={styles.row}>
          <BirthDateFields formikProps={form} />
        </Labelled>
        <Labelled label={t('gender')} isRequired style={styles.row}>
          <RadioRow
            label={t('gender')}
            options={genders.map(({ value, label }) => ({ value, name: t(label) }))}
            value={form.values.gender}
            onChange={(value) => {
              form.setFieldTouched('gender');
              form.setFieldValue('gender', value);
            }}
            testID="gender"
          />
          <FieldMessage id="gender-message" message={genderFault} />
        </Labelled>
        <TextField
          label={t('email')}
          formikProps={form}
          formikKey="email"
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
        <Button title={t('next')} onPress={next} preCheckInternet style={styles.next} testID="button-next" />
      </FormScroll>
      {isLoading && <LoadingComponent />}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  title: { left: percentOfWidth(14), width: percentOfWidth(72) },
  page: { paddingHorizontal: percentOfWidth(5), paddingTop: scale(8), paddingBottom: scale(28) },
  row: { marginTop: scale(6), marginBottom: 0 },
  next: { marginTop: scale(12) },
});
