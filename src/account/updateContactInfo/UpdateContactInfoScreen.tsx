import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import FormScroll from '../../components/inputs/FormScroll';
import PhoneField from '../../components/inputs/PhoneField';
import TextField from '../../components/inputs/TextField';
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
  const { form, isSaving, submit, isWarning, warn, stay, leave } = useUpdateContactInfo(props);

  return (
    <View style={styles.page}>
      <NavBar customBackAction={warn} />
      <FormScroll contentContainerStyle={styles.content}>
        <PageTitle title={t('update_contact_info')} text={t('staff_and_experts')} />
        <PhoneField form={form} label={t('contact_phone_number')} style={styles.row} />
        <TextField
          label={t('address')}
          formikProps={form}
          formikKey="address"
          autoComplete="street-address"
          returnKeyType="next"
          maxLength={250}
          editable={!isSaving}
          height={scale(90)}
          style={styles.row}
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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: 20, paddingBottom: Dimens.tabBarPaddingBottom + 30 },
  row: { marginVertical: 0 },
  update: { marginTop: 12 },
});
