import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import AuthInput from '../../components/inputs/AuthInput';
import FormScroll from '../../components/inputs/FormScroll';
import PhoneInput from '../../components/inputs/PhoneInput';
import LoadingComponent from '../../components/loading/LoadingComponent';
import NavBar from '../../components/navBar/NavBar';
import PageTitle from '../../components/titles/PageTitle';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import LeaveWarning from './LeaveWarning';
import { type UpdateContactInfoProps, useUpdateContactInfo } from './useUpdateContactInfo';

export default function UpdateContactInfoScreen(props: UpdateContactInfoProps) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { form, dialCode, isSaving, submit, isWarning, warn, stay, leave } = useUpdateContactInfo(props);

  return (
    <View style={styles.page}>
      <NavBar customBackAction={warn} />
      <FormScroll contentContainerStyle={styles.content}>
        <PageTitle title={t('update_contact_info')} text={t('staff_and_experts')} />
        <Text style={[Fonts.text14, styles.label]}>{t('contact_phone_number')}</Text>
        <PhoneInput
          {...dialCode}
          formikProps={form}
          formikKey="phone"
          placeholder="987 654 321"
          accessibilityLabel={t('contact_phone_number')}
        />
        <Text style={[Fonts.text14, styles.label]}>{t('address')}</Text>
        <AuthInput
          formikProps={form}
          formikKey="address"
          placeholder={t('enterhere')}
          accessibilityLabel={t('address')}
          autoComplete="street-address"
          returnKeyType="next"
          maxLength={250}
          multiline
          editable={!isSaving}
          wrapInputStyle={styles.addressField}
          style={styles.address}
          testID="input-address"
        />
        <Touchable
          style={[Common.button.buttonBottom, styles.update]}
          onPress={submit}
          eventName={AnalyticTracking.CLICK_EDIT_ACCOUNT_INFO}
          testID="update-contact-info"
        >
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('update')}</Text>
        </Touchable>
      </FormScroll>
      {isSaving && <LoadingComponent />}
      {isWarning && <LeaveWarning onStay={stay} onLeave={leave} />}
    </View>
  );
}

const ADDRESS_HEIGHT = scale(90);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: 20, paddingBottom: Dimens.tabBarPaddingBottom + 30 },
  label: { marginBottom: 6, color: Colors.darkGray },
  addressField: { height: ADDRESS_HEIGHT, paddingTop: 10, paddingHorizontal: 10 },
  address: { height: ADDRESS_HEIGHT - 20, textAlignVertical: 'top' },
  update: { marginTop: 12 },
});
