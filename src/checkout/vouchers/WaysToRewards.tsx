import { StyleSheet } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import { packagedBanners } from '../../components/vouchers/packagedBanners';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

/** The banners that lead to a code to redeem and to friends to invite. Their words are part of the pictures. */
export default function WaysToRewards() {
  const { t, language } = useTexts();
  const config = useAppSelector(({ global }) => global.configData.global_config);
  const mayRefer = useCanAccessFeature(USER_PEMISSION.ACCESS_NEW_REFERRAL);
  const packaged = packagedBanners(language);
  return (
    <>
      <Touchable
        onPress={() => NavigationHelper.navigate('EnterReferralCodeScreen', { fromTabStack: true })}
        accessibilityLabel={t('gift_voucher.gifts_code')}
        testID="redeem-code"
      >
        <Picture source={config?.redeem_code_section_banner || packaged.codes} style={styles.banner} />
      </Touchable>
      {config?.enable_share_and_receive && mayRefer && (
        <Touchable
          onPress={() => NavigationHelper.navigate('ReferralScreen')}
          accessibilityLabel={t('referral')}
          testID="share-and-receive"
        >
          <Picture source={config.share_and_receive_section_banner || packaged.sharing} style={styles.banner} />
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: percentOfWidth(26.77), borderRadius: scale(10) },
});
