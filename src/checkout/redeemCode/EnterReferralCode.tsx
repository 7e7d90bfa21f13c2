import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useId } from 'react';
import { Image, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import AuthInput from '../../components/inputs/AuthInput';
import { useForm } from '../../components/inputs/useForm';
import FormPage from '../../components/page/FormPage';
import PageTitle from '../../components/titles/PageTitle';
import type { RouteParams } from '../../core/navigation/routes';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useRedeeming } from './useRedeeming';

type Props = NativeStackScreenProps<RouteParams, 'EnterReferralCodeScreen'>;

const noFaults = () => ({});

/** Takes a friend's code or a gift code. One that comes with a link is redeemed at once. */
export default function EnterReferralCode({ route }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { isBusy, message, redeem } = useRedeeming();
  const messageId = useId();
  const form = useForm({ code: route.params?.code ?? '' }, noFaults);
  const { code } = form.values;
  // Whoever pastes a code may bring a blank along
  const submit = () => void redeem(code.trim());

  const takeLink = useEffectEvent(({ code: given, referral_type }: NonNullable<Props['route']['params']>) => {
    if (!given) return;
    form.setFieldValue('code', given);
    if (referral_type) void redeem(given, referral_type);
  });
  // Another link may be opened while the page is there
  useEffect(() => takeLink(route.params ?? {}), [route.params]);

  return (
    <FormPage
      busy={isBusy}
      button={{
        title: t('submit'),
        onPress: submit,
        eventName: AnalyticTracking.referent.CLICK_SUBMIT_REFERENT_CODE,
        eventParams: { code },
        testID: 'submit-code',
      }}
      contentStyle={styles.page}
    >
      <Image source={Images.GIFT_RECEIVED} resizeMode="contain" style={styles.drawing} alt="" />
      <PageTitle title={t('gift_voucher.gifts_code')} />
      <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter, styles.text]}>
        {t('gift_voucher.enter_the_referral')}
      </Text>
      <AuthInput
        form={{
          ...form,
          touched: { code: Boolean(message) },
          errors: { code: message },
        }}
        field="code"
        autoUpperCase
        autoCapitalize="characters"
        placeholder={t('enter_referral')}
        accessibilityLabel={t('enter_referral')}
        onEnter={submit}
        style={[Fonts.text16Semi, Fonts.textCenter]}
        containerStyle={styles.field}
        messageId={messageId}
        testID="input-code"
      />
      <Text nativeID={messageId} role="alert" style={[Fonts.text14, Fonts.textCenter, styles.message]}>
        {message}
      </Text>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: scale(12) },
  drawing: { width: percentOfWidth(34.14), height: percentOfWidth(28.27) },
  text: { marginTop: -scale(8), lineHeight: scale(24) },
  message: { marginTop: scale(8), color: Colors.brickRed },
  field: { alignSelf: 'stretch', marginTop: scale(24) },
});
