import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import BirthDateInput from '../../components/birthDate/BirthDateInput';
import RadioRow from '../../components/choices/RadioRow';
import Text from '../../components/elements/Text';
import FormScroll from '../../components/inputs/FormScroll';
import Labelled from '../../components/inputs/Labelled';
import PhoneField from '../../components/inputs/PhoneField';
import TextField from '../../components/inputs/TextField';
import Page from '../../components/page/Page';
import type { RouteParams } from '../../core/navigation/routes';
import { genders as knownGenders } from '../../foundation/constants/persons';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import AvatarBand from './AvatarBand';
import { signInName } from './profileRules';
import { useEditProfile } from './useEditProfile';

const UNSPECIFIED = 3;

const genders = [...knownGenders, { value: UNSPECIFIED, label: 'unspecified' }] as const;

export default function EditProfileScreen({ navigation }: NativeStackScreenProps<RouteParams, 'EditProfileScreen'>) {
  const { t } = useTexts();
  const { profile, form, isSaving, canSave, submit } = useEditProfile(
    () => navigation.isFocused() && navigation.goBack(),
  );
  const account = signInName(profile);

  return (
    <Page
      title={t('edit_account_information')}
      isHidden
      bar={{
        rightItems: [{ key: 'save', title: t('save'), titleStyle: styles.save, onPress: submit, enableTouch: canSave }],
      }}
      busy={isSaving}
      hasList
    >
      <FormScroll contentContainerStyle={styles.content}>
        <AvatarBand />
        <View style={styles.form}>
          <Text role="heading" aria-level={2} style={[GlobalStyles.text18Semi, styles.heading]}>
            {t('personal_information')}
          </Text>
          <TextField
            label={t('full_name')}
            form={form}
            field="fullname"
            autoComplete="name"
            autoCapitalize="words"
            maxLength={250}
            style={styles.row}
          />
          <Labelled label={t('birthday')} style={styles.row}>
            <BirthDateInput
              value={form.values.birthday}
              onChange={(birthday) => form.setFieldValue('birthday', birthday)}
              style={styles.lone}
              testID="input-birthday"
            />
          </Labelled>
          <Labelled label={t('gender')} style={styles.row}>
            <RadioRow
              label={t('gender')}
              options={genders.map(({ value, label }) => ({ value, name: t(label) }))}
              value={form.values.gender}
              onChange={(value) => {
                form.setFieldTouched('gender');
                form.setFieldValue('gender', value);
              }}
              style={styles.lone}
              testID="gender"
            />
          </Labelled>
          <Text role="heading" aria-level={2} style={[GlobalStyles.text18Semi, styles.heading]}>
            {t('contact_information')}
          </Text>
          <TextField
            label={t('address')}
            form={form}
            field="address"
            autoComplete="street-address"
            maxLength={250}
            style={styles.row}
          />
          <PhoneField form={form} label={t('contact_phone_number')} style={styles.row} />
          <Text role="heading" aria-level={2} style={[GlobalStyles.text18Semi, styles.heading]}>
            {t('account')}
          </Text>
          <Labelled label={t(account.title)} style={styles.row}>
            <View style={styles.account}>
              <Text style={styles.accountName}>{account.value}</Text>
              <Image source={Images.IC_LOCK} style={styles.lock} resizeMode="contain" />
            </View>
          </Labelled>
        </View>
      </FormScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Dimens.tabBarPaddingBottom + 30 },
  save: { color: Colors.cyanBlue },
  form: { paddingHorizontal: 20 },
  heading: { marginTop: 24, marginBottom: 12 },
  row: { marginVertical: 0 },
  // As far from the next row as the fields with a line for messages
  lone: { marginBottom: 24 },
  account: { flexDirection: 'row', alignItems: 'center', minHeight: 36 },
  accountName: { flex: 1, minWidth: 0, marginRight: 12 },
  lock: { width: 18, height: 18 },
});
