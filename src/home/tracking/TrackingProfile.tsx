import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { PageDots, Text, Touchable, TrackingCard } from '../../components/ComponentCatalogue';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { TestReport } from '../../core/reports/records';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

const SHOWN = 2;

const openSample = (geneTest: TestReport) => NavigationHelper.navigate('TrackingProfileScreen', { geneTest });

/** Where the samples are, for a user who has no report yet. */
export default function TrackingProfile() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [page, setPage] = useState(0);
  const samples = useAppSelector(({ reports }) => reports.testReports.results);

  return (
    <View style={styles.section}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.ceil(nativeEvent.contentOffset.x / Dimens.screenWidth))}
      >
        {samples.slice(0, SHOWN).map((sample, index) => (
          <TrackingCard key={sample.id} item={sample} index={index} onPress={openSample} />
        ))}
        <Touchable
          style={styles.tile}
          onPress={() => NavigationHelper.navigate('TabProfiles')}
          eventName={AnalyticTracking.home.CLICK_PROFILE_SCREEN}
        >
          <Text style={[Fonts.text14Semi, Fonts.textBlue, styles.tileText]}>{t('homepage.go_to_profile')}</Text>
          <Image source={Images.BT_ARROW_RIGHT} />
        </Touchable>
      </ScrollView>
      <PageDots
        count={SHOWN}
        active={Math.min(page, SHOWN - 1)}
        size={scale(6)}
        activeColor={Colors.davyGrey}
        color={Colors.disable}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: scale(20), paddingBottom: scale(15), backgroundColor: Colors.white },
  tile: { width: percentOfWidth(37.33), alignItems: 'center', justifyContent: 'center' },
  tileText: { marginBottom: scale(8) },
});
