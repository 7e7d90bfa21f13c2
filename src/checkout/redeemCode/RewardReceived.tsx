import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import LayerTitle from '../../components/layers/LayerTitle';
import Picture from '../../components/pictures/Picture';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import Festive from '../../components/vouchers/Festive';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RedeemedCode } from '../../core/payments/records';
import { friendsRate } from '../../core/payments/usableReward';
import { ReferralRewardType } from '../../foundation/constants/commerce';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import { dismissPopup } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Of whoever shared the code: the name, or the number as it is dialled in Vietnam. */
const ownerOf = ({ user }: RedeemedCode): string => {
  const { name, phone } = user?.userprofile ?? {};
  return name || String(phone ?? '').replace('+84', '0');
};

/** A friend's code has brought a discount: the content of a popup. */
export default function RewardReceived({ reward }: { reward: RedeemedCode }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { type, rate, icon } = reward.reward_type ?? {};
  const leave = (open: () => void) => () => {
    dismissPopup();
    open();
  };

  return (
    <View style={styles.card}>
      <ImageBackground source={Images.BG_GIFT_RECEIVED_REF} style={styles.festive}>
        <LayerTitle style={[Fonts.text18Bold, Fonts.textCenter]}>{t('gift_voucher.gift_received')}</LayerTitle>
      </ImageBackground>
      <View style={styles.content}>
        <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter]}>
          {t('new_referral.a_referral_reward_has')}
        </Text>
        <View style={styles.reward}>
          <Festive>
            <Picture source={icon || Images.IC_GIFT_REFERRAL} style={styles.picture} />
          </Festive>
          <View style={styles.words}>
            <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t('new_referral.reward')}</Text>
            {rate !== undefined && (
              <Text style={Fonts.text16Semi}>
                {t('new_referral.your_first_order_discounted', { reward_rate: friendsRate(rate, type) })}
              </Text>
            )}
          </View>
        </View>
        {type === ReferralRewardType.GIVE && rate !== undefined && (
          <HtmlParagraph
            htmlContent={t('new_referral.your_first_order_discounted_des', {
              reward_rate: rate,
              name: escapeHtml(ownerOf(reward)),
            })}
            FontStyle={Fonts.text14}
          />
        )}
        <Button
          title={t('browse_the_shop')}
          onPress={leave(() => NavigationHelper.navigate('TabShop'))}
          style={styles.button}
          testID="browse-shop"
        />
        <Button
          kind="link"
          title={t('more_detail')}
          onPress={leave(() => NavigationHelper.navigate('ReferralDetailScreen'))}
          testID="reward-detail"
        />
      </View>
      <Touchable style={styles.close} onPress={dismissPopup} accessibilityLabel={t('close')} testID="button-close">
        <View style={styles.disc}>
          <Image source={Images.IC_CLOSE} style={styles.cross} />
        </View>
      </Touchable>
    </View>
  );
}

const WIDTH = percentOfWidth(90);

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  festive: { width: WIDTH, height: (WIDTH * 110) / 345, justifyContent: 'flex-end', paddingBottom: scale(16) },
  content: { paddingHorizontal: scale(20), paddingBottom: scale(8) },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    marginVertical: scale(16),
    padding: scale(12),
    borderWidth: 1,
    borderColor: Colors.greenApple,
    borderRadius: scale(8),
    backgroundColor: Colors.panache,
  },
  picture: { width: scale(44), height: scale(44) },
  words: { flex: 1 },
  button: { marginTop: scale(20) },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  cross: { width: 12, height: 12 },
});
