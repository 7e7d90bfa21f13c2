import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Loaded from '../../components/loading/Loaded';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { Fading, TextBlock } from '../../components/skeletons/blocks';
import SectionTitle from '../../components/titles/SectionTitle';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useReferralRewards } from '../../core/payments/loads';
import { friendsRate } from '../../core/payments/usableReward';
import { useAppSelector } from '../../core/store/hooks';
import { useFormats } from '../../foundation/formats/useFormats';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import PicturePage from '../vouchers/PicturePage';

const THROUGH_CODE = 1;

/** The discount that a friend's code has brought, and how it is used. */
export default function ReferralDetailScreen() {
  const { t } = useTexts();
  const { formatDateDisplay } = useFormats();
  const { Fonts } = useTheme();
  const { referral_reward: reward, personal_ref_code: owner } = useAppSelector(
    ({ userprofile }) => userprofile.userprofile,
  );
  const banner = useAppSelector(({ global }) => global.configData.global_config?.banner);
  const options = useReferralRewards();

  const type = reward?.reward_type?.type;
  const reward_rate = friendsRate(reward?.reward_rate, type);
  const name = owner?.user?.userprofile?.name;
  const section = (title: string, text: string | undefined) => (
    <View>
      <SectionTitle title={title} style={styles.title} />
      <HtmlParagraph htmlContent={text} FontStyle={styles.text} />
    </View>
  );

  return (
    <PicturePage
      title={t('new_referral.referral_reward')}
      picture={banner || Images.REFERRAL_BANNER_SHARE_RECEIVE}
      height={scale(250)}
      isRefreshing={options.isRefreshing}
      onRefresh={options.refresh}
    >
      <View style={styles.block}>
        {reward && (
          <>
            <Text role="heading" aria-level={2} style={Fonts.text20Semi}>
              {reward_rate === undefined
                ? t('new_referral.referral_reward')
                : t('new_referral.referral_reward_off', { reward_rate })}
            </Text>
            {name && (
              <HtmlParagraph
                htmlContent={t(
                  reward.source === THROUGH_CODE
                    ? 'new_referral.received_from_using'
                    : 'new_referral.received_from_using_link',
                  { name: escapeHtml(name) },
                )}
                FontStyle={Fonts.textDavyGrey}
                containerStyle={styles.source}
              />
            )}
            {reward.expired_date && (
              <Text style={[Fonts.text16, styles.source]}>
                {t('new_referral.expired_on', { value: formatDateDisplay(reward.expired_date, false) })}
              </Text>
            )}
            {reward_rate !== undefined && (
              <View style={styles.condition}>
                <Text style={[Fonts.text14, styles.conditionText]}>
                  {t('new_referral.off_on_your_first', { reward_rate })}
                </Text>
              </View>
            )}
          </>
        )}
        <Button
          title={t('browse_the_shop')}
          onPress={() => NavigationHelper.navigate('TabShop')}
          style={styles.button}
          testID="browse-shop"
        />
      </View>
      {reward && (
        <>
          <View style={styles.band} />
          <View style={[styles.block, styles.sections]}>
            <Loaded
              page={options}
              loading={
                <Fading>
                  <TextBlock width="40%" line={scale(26)} />
                  <TextBlock width="100%" line={scale(22)} lines={4} />
                </Fading>
              }
            >
              {(all) => {
                const option = all.find((each) => each.type === type);
                return (
                  <>
                    {section(t('how_to_use'), option?.how_to_use)}
                    {section(t('terms_conditions'), option?.terms_and_conditions)}
                  </>
                );
              }}
            </Loaded>
          </View>
        </>
      )}
    </PicturePage>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: percentOfWidth(5), paddingVertical: scale(20) },
  source: { marginTop: scale(8) },
  condition: {
    marginTop: scale(16),
    padding: scale(12),
    borderRadius: scale(8),
    backgroundColor: Colors.honeydew,
  },
  conditionText: { lineHeight: scale(21) },
  button: { marginTop: scale(20) },
  band: { height: scale(10), backgroundColor: Colors.azure },
  sections: { gap: scale(28) },
  title: { marginTop: 0 },
  text: { fontSize: scale(14), lineHeight: scale(22), color: Colors.davyGrey },
});
