import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import PageDots from '../../components/lists/PageDots';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { TestReport } from '../../core/reports/records';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import TrackingCard from '../../reports/profile/cards/TrackingCard';
import ProfilesTile from '../cardParts/ProfilesTile';

const SHOWN = 2;

const openSample = (geneTest: TestReport) => NavigationHelper.navigate('TrackingProfileScreen', { geneTest });

/** Where the samples are, for a user who has no report yet. */
export default function TrackingProfile({ samples }: { samples: readonly TestReport[] }) {
  const [page, setPage] = useState(0);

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
        <ProfilesTile />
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
  section: { marginBottom: scale(30), paddingBottom: scale(15), backgroundColor: Colors.white },
});
