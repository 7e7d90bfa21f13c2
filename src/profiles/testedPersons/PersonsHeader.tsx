import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** The page's name, and the way to another tested person. */
export default function PersonsHeader() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.head}>
      <Text role="heading" aria-level={1} nOfLines={1} style={[Fonts.text24Bold, styles.title]}>
        {t('gene_profile')}
      </Text>
      <Touchable
        style={styles.add}
        onPress={() => NavigationHelper.navigate('AddProfileScreen')}
        eventName={AnalyticTracking.profile.CLICK_ADD_GENE_PROFILE_SCREEN}
        testID="button-add-profile"
      >
        <Image source={Images.IC_PLUS} style={styles.plus} tintColor={Colors.lightBlue} resizeMode="contain" />
        <Text style={[Fonts.text16Semi, styles.words]}>{t('add')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(64) + Dimens.navBarPaddingTop,
    paddingTop: Dimens.navBarPaddingTop,
    paddingHorizontal: percentOfWidth(5),
  },
  title: { flex: 1 },
  add: { flexDirection: 'row', alignItems: 'center', gap: scale(4), minHeight: 44 },
  plus: { width: scale(24), height: scale(24) },
  words: { color: Colors.janitor },
});
