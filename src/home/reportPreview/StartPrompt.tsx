import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import TrackingSliderComponent from '../../profiles/homeWidgets/TrackingSlider';

/** For a user without reports and samples. */
export default function StartPrompt() {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.side]}>
        {t('start_with_tessaron_now')}
      </Text>
      <TrackingSliderComponent isCreateProfile />
      <View style={styles.side}>
        <Touchable
          style={Common.button.buttonBottom}
          onPress={() => NavigationHelper.navigate('AddProfileScreen')}
          eventName={AnalyticTracking.profile.CLICK_ADD_GENE_PROFILE_SCREEN}
        >
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('create_new_gene_profile')}</Text>
        </Touchable>
        <Touchable
          style={styles.link}
          onPress={() => NavigationHelper.navigate('TabShop')}
          eventName={AnalyticTracking.shop.CLICK_SHOP_SCREEN}
        >
          <Text style={[Fonts.text14Semi, Fonts.textCeruleanBlue]}>{t('browse_the_shop')}</Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: scale(20) },
  side: { paddingHorizontal: percentOfWidth(5.33) },
  link: { alignSelf: 'center', padding: scale(12) },
});
