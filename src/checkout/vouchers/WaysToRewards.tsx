/*
 * Shows up to two pressable banners whose pictures come from the global configuration in the
 * store. The first is rendered in every case and opens the code entry screen; the second appears
 * only when the configuration switches it on and the user has the permission.
 */
import Touchable from '../../components/elements/Touchable';
import OfferBanner from '../../components/vouchers/OfferBanner';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';

/** The banners that lead to a code to redeem and to friends to invite. */
export default function WaysToRewards() {
  // While this is undefined, the first banner still works without a picture and the second is left
  // out.
  const config = useAppSelector(({ global }) => global.configData.global_config);
  const mayRefer = useCanAccessFeature(USER_PEMISSION.ACCESS_NEW_REFERRAL);
  return (
    <>
      <Touchable
        onPress={() => NavigationHelper.navigate('EnterReferralCodeScreen', { fromTabStack: true })}
        testID="redeem-code"
      >
        <OfferBanner offer="code" picture={config?.redeem_code_section_banner} />
      </Touchable>
      {config?.enable_share_and_receive && mayRefer && (
        <Touchable onPress={() => NavigationHelper.navigate('ReferralScreen')} testID="share-and-receive">
          <OfferBanner offer="referral" picture={config.share_and_receive_section_banner} />
        </Touchable>
      )}
    </>
  );
}
