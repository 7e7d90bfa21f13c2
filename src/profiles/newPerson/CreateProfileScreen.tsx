import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import BirthDateFields from '../../components/birthDate/BirthDateFields';
import RadioButton from '../../components/choices/RadioButton';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import AuthInput from '../../components/inputs/AuthInput';
import FieldMessage from '../../components/inputs/FieldMessage';
import FormScroll from '../../components/inputs/FormScroll';
import PhoneInput from '../../components/inputs/PhoneInput';
import LoadingComponent from '../../components/loading/LoadingComponent';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import type { RouteParams } from '../../core/navigation/routes';
import { gender } from '../../foundation/constants/persons';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useNewPerson } from './useNewPerson';

const genders = [
  { value: gender.MALE, label: 'male' },
  { value: gender.FEMALE, label: 'female' },
] as const;

/** Who the tested person is. */
export default function CreateProfileScreen({ route }: NativeStackScreenProps<RouteParams, 'CreateProfileScreen'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { code, title } = route.params;
  const { form, dialCode, isLoading, next } = useNewPerson(route.params);
  const genderFault = form.touched.gender ? form.errors.gender : undefined;

  return (
    <Wrapper paddingHeader>
      <NavBar title={[code.toUpperCase(), title].filter(Boolean).join(', ')} titleTextView={styles.title} />
      <FormScroll contentContainerStyle={styles.page}>
        <Row label={t('full_name')} isRequired>
          <AuthInput
            formikProps={form}
            formikKey="fullname"
            accessibilityLabel={t('full_name')}
            desText={t('name_of_the_person')}
            autoCapitalize="words"
            autoComplete="name"
            maxLength={250}
            wrapInputStyle={styles.field}
            testID="input-fullname"
          />
        </Row>
        <Row label={t('birthday')} isRequired>
          <BirthDateFields formikProps={form} />
        </Row>
        <Row label={t('gender')} isRequired>
          <View style={styles.genders} role="radiogroup" aria-label={t('gender')}>
            {genders.map(({ value, label }) => {
              const isChosen = value === form.values.gender;
              return (
                <Touchable
                  key={value}
                  style={styles.gender}
                  onPress={() => {
                    form.setFieldTouched('gender');
                    form.setFieldValue('gender', value);
                  }}
                  role="radio"
                  aria-checked={isChosen}
                  testID={`gender-${value}`}
                >
                  <RadioButton isSelect={isChosen} />
                  <Text style={isChosen ? Fonts.text16Semi : Fonts.text16}>{t(label)}</Text>
                </Touchable>
              );
            })}
          </View>
          <FieldMessage id="gender-message" message={genderFault} />
        </Row>
        <Row label={t('email')}>
          <AuthInput
            formikProps={form}
            formikKey="email"
            accessibilityLabel={t('email')}
            placeholder={t('email_profile_holder')}
            desText={t('email_profile')}
            keyboardType="email-address"
            autoComplete="email"
            wrapInputStyle={styles.field}
            testID="input-email"
          />
        </Row>
        <Row label={t('phone_number')} isRequired>
          <PhoneInput
            {...dialCode}
            formikProps={form}
            formikKey="phone"
            accessibilityLabel={t('phone_number')}
            placeholder={t('phone_profile_holder')}
            desText={t('phone_profile')}
          />
        </Row>
        <Button title={t('next')} onPress={next} preCheckInternet style={styles.next} testID="button-next" />
      </FormScroll>
      {isLoading && <LoadingComponent />}
    </Wrapper>
  );
}

function Row({ label, isRequired, children }: { label: string; isRequired?: boolean; children: ReactNode }) {
  const { Fonts } = useTheme();
  return (
    <View>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>
        {label}
        {isRequired && <Text style={styles.star}>{' *'}</Text>}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { left: percentOfWidth(14), width: percentOfWidth(72) },
  page: { paddingHorizontal: percentOfWidth(5), paddingTop: scale(8), paddingBottom: scale(28) },
  field: { paddingHorizontal: 10 },
  label: { marginTop: scale(6), marginBottom: scale(6) },
  star: { color: Colors.red },
  genders: { flexDirection: 'row', gap: scale(32) },
  gender: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  next: { marginTop: scale(12) },
});
