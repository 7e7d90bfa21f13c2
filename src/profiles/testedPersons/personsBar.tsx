import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { NavBarProps } from '../../components/navBar/NavBar';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** The way to another tested person. */
function AddPerson({ isFilled }: { isFilled: boolean }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable
      style={[styles.add, isFilled && styles.filled]}
      onPress={() => NavigationHelper.navigate('AddProfileScreen')}
      eventName={AnalyticTracking.profile.CLICK_ADD_GENE_PROFILE_SCREEN}
      testID="button-add-profile"
    >
      {isFilled ? (
        <Image source={Images.ic_plus_white} style={styles.smallPlus} resizeMode="contain" />
      ) : (
        <Image source={Images.IC_PLUS} style={styles.plus} tintColor={Colors.lightBlue} resizeMode="contain" />
      )}
      <Text style={[Fonts.text16Semi, isFilled ? Fonts.textWhite : styles.words]}>{t('add')}</Text>
    </Touchable>
  );
}

/** The bar of both lists of tested persons, which are tabs. `search` stands beside the way to another person. */
export const personsBar = (isFilled: boolean, search?: ReactNode): Omit<NavBarProps, 'title'> => ({
  hideBackButton: true,
  barTintColor: Colors.azure,
  titleStyle: GlobalStyles.text24Bold,
  titleTextView: styles.title,
  rightItemComponent: () => (
    <View style={styles.right}>
      {search}
      <AddPerson isFilled={isFilled} />
    </View>
  ),
});

const styles = StyleSheet.create({
  title: { left: percentOfWidth(5), justifyContent: 'flex-start' },
  right: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  add: { flexDirection: 'row', alignItems: 'center', gap: scale(4), minHeight: 44 },
  filled: {
    gap: scale(8),
    minHeight: scale(40),
    paddingLeft: scale(12),
    paddingRight: scale(16),
    borderRadius: scale(5),
    backgroundColor: Colors.lightBlue,
  },
  plus: { width: scale(24), height: scale(24) },
  smallPlus: { width: scale(16), height: scale(16) },
  words: { color: Colors.janitor },
});
