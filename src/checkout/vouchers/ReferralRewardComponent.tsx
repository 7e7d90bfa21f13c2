import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import { useNow } from '../../components/useNow';
import type { ReferralReward } from '../../core/account/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { friendsRate } from '../../core/payments/usableReward';
import { ReferralStatus } from '../../foundation/constants/commerce';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { expiryText } from './expiry';

interface Props {
  referralReward: ReferralReward | null | undefined;
  /** It can't be used any more. */
  used?: boolean;
}

/** The discount on the first order of whoever came through a friend. */
export default function ReferralRewardComponent({ referralReward: reward, used = false }: Props) {
  const { t } = useTexts();
  const { formatDateDisplay } = useFormats();
  const { Fonts } = useTheme();
  const now = useNow(reward);
  if (!reward) return null;

  const { reward_type: type, state = 0, changed_at, expired_date } = reward;
  const on = (label: string, date: string | undefined) => (date ? `${label}: ${formatDateDisplay(date, true)}` : label);
  const date = !used
    ? t(...expiryText(expired_date, now))
    : state > ReferralStatus.NO_ORDER
      ? on(t('used'), changed_at)
      : on(t('gift_voucher.expired'), expired_date);
  const grey = used && styles.grey;
  const reward_rate = friendsRate(reward.reward_rate, type?.type);

  return (
    <Touchable
      style={styles.card}
      onPress={() => NavigationHelper.navigate('ReferralDetailScreen')}
      testID={used ? 'used-reward' : 'referral-reward'}
    >
      <View style={[styles.edge, used && styles.greyEdge]} />
      <Picture source={(used ? type?.icon_expired : type?.icon) || Images.IC_GIFT_REFERRAL} style={styles.picture} />
      <View style={styles.words}>
        <Text style={[Fonts.text14, Fonts.textDavyGrey, grey]}>{t('new_referral.reward')}</Text>
        {reward_rate !== undefined && (
          <Text style={[Fonts.text16Semi, grey]}>{t('new_referral.value_off_on_first_order', { reward_rate })}</Text>
        )}
        <Text style={[Fonts.text12, Fonts.textDavyGrey, grey]}>{date}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    minHeight: scale(84),
    paddingLeft: scale(20),
    paddingRight: scale(12),
    borderWidth: 1,
    borderColor: Colors.greenApple,
    borderRadius: scale(8),
    backgroundColor: Colors.panache,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: scale(5), backgroundColor: Colors.greenApple },
  greyEdge: { backgroundColor: Colors.nobelGrey },
  grey: { color: readable(Colors.nobelGrey) },
  picture: { width: scale(50), height: scale(50) },
  words: { flex: 1, paddingVertical: scale(10) },
});
