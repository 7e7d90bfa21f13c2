import { Image, StyleSheet, View } from 'react-native';
import CopyButton from '../../../components/copy/CopyButton';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { showAlert } from '../../../foundation/popup';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { sharing } from '../../../platform/sharing';

const events = AnalyticTracking.advocate;

/** The code with which an advocate's customers get a voucher. */
export default function GiftCode({ code }: { code: string }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();

  const share = async () => {
    const outcome = await sharing.shareText(t('affiliate.message_share_code', { code }));
    if (outcome === 'copied') showAlert('', t('copied'));
    if (outcome === 'failed') showAlert('', t('have_error'));
  };

  return (
    <>
      <SectionTitle title={t('affiliate.advocate_gift_code')} />
      <View style={styles.box}>
        <Text style={[Fonts.text30Bold, styles.code]} numberOfLines={1} adjustsFontSizeToFit testID="gift-code">
          {code}
        </Text>
        <CopyButton
          value={code}
          label={t('affiliate.advocate_gift_code')}
          tintColor={themeColors.janitor}
          eventName={events.CLICK_COPY_ADVOCATE_GIFT_CODE}
          eventParams={{ code }}
          testID="copy-gift-code"
        />
        <Touchable
          style={styles.button}
          onPress={share}
          accessibilityLabel={t('new_referral.share')}
          eventName={events.CLICK_SHARE_ADVOCATE_GIFT_CODE}
          eventParams={{ code }}
          testID="share-gift-code"
        >
          <Image source={Images.IC_SHARE_2} tintColor={themeColors.janitor} style={styles.icon} resizeMode="contain" />
        </Touchable>
      </View>
      <Touchable
        style={styles.link}
        onPress={() => NavigationHelper.navigate('AffiliateVoucherScreen')}
        eventName={events.CLICK_VIEW_ADVOCATE_VOUCHER_SCREEN}
      >
        <Text style={[Fonts.text16Semi, styles.linkText]}>{t('affiliate.view_attached_vouchers')}</Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(64),
    paddingLeft: scale(16),
    paddingRight: scale(8),
    borderRadius: scale(10),
    backgroundColor: themeColors.brilliantWhite,
  },
  code: { flex: 1, letterSpacing: 1 },
  button: { width: scale(44), height: scale(44), alignItems: 'center', justifyContent: 'center' },
  icon: { width: scale(20), height: scale(20) },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: scale(44) },
  linkText: { color: themeColors.janitor },
});
