import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Keyboard, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import AuthInput from '../../components/inputs/AuthInput';
import { type Faults, useForm } from '../../components/inputs/useForm';
import NavBar from '../../components/navBar/NavBar';
import PageTitle from '../../components/titles/PageTitle';
import type { RouteParams } from '../../core/navigation/routes';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { useTheme } from '../../foundation/theme/useTheme';
import { useProfileUpdate } from '../useProfileUpdate';

interface Values {
  address: string;
}

const check = ({ address }: Values): Faults<Values> => (address.trim() ? {} : { address: 'address_is_required' });

/** Where deliveries go. */
export default function EditAddressScreen({ navigation }: NativeStackScreenProps<RouteParams, 'EditAddress'>) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const address = useAppSelector(({ userprofile }) => userprofile.userprofile.address ?? '');
  useNoFloatingButtons();
  const form = useForm<Values>({ address }, check);
  const { isSaving, save } = useProfileUpdate();

  const submit = () => form.submit((values) => save(values, () => navigation.isFocused() && navigation.goBack()));

  return (
    <Touchable accessible={false} focusable={false} activeOpacity={1} style={styles.page} onPress={Keyboard.dismiss}>
      <NavBar />
      <View style={styles.content}>
        <PageTitle title={t('delivering_address')} />
        <AuthInput
          formikProps={form}
          formikKey="address"
          placeholder={t('enterhere')}
          accessibilityLabel={t('address')}
          autoComplete="street-address"
          returnKeyType="next"
          maxLength={250}
          onEnter={submit}
          wrapInputStyle={styles.field}
          testID="input-address"
        />
        <Touchable
          style={[Common.button.buttonBottom, styles.save]}
          onPress={submit}
          loading={isSaving}
          eventName={AnalyticTracking.account.CLICK_EDIT_ADDRESS}
          testID="save-address"
        >
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('save')}</Text>
        </Touchable>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: 20 },
  field: { paddingHorizontal: 10 },
  save: { marginTop: 12 },
});
