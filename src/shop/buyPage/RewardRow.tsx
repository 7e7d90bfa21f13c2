import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { usableReward } from '../../core/payments/usableReward';
import type { ShopService } from '../../core/shop/records';
import { useActivePayment, useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** The discount on the first order of whoever came through a friend. */
export default function RewardRow({ item }: { item: ShopService }) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const profile = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const mayUse = useCanAccessFeature(USER_PEMISSION.USE_REFERRAL_BENEFIT);
  const isActivePayment = useActivePayment();
  const rate = usableReward(profile);
  if (!mayUse || !isActivePayment || !item.for_sale || !rate) return null;
  return (
    <Touchable
      style={styles.row}
      onPress={() => NavigationHelper.navigate('ReferralDetailScreen')}
      testID="referral-reward"
    >
      <Picture
        source={profile.referral_reward?.reward_type?.icon || Images.IC_GIFT_REFERRAL}
        style={Common.image.icon30}
      />
      <View style={styles.words}>
        <Text style={Fonts.text16Semi}>{t('new_referral.reward')}</Text>
        <Text style={Fonts.text14}>{t('new_referral.your_first_order_discounted', { reward_rate: rate })}</Text>
      </View>
      <Image source={Images.IC_RIGHT_CHEVRON} resizeMode="contain" style={Common.image.icon12} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    marginTop: scale(20),
    padding: scale(12),
    borderRadius: scale(8),
    backgroundColor: Colors.panache,
  },
  words: { flex: 1 },
});
