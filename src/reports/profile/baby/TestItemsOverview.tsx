/*
 * Shows the test items of a report's first section in one bordered box, a ScoreLine for each. An
 * item without an id is keyed by its position in the list.
 */
import { StyleSheet, View } from 'react-native';
import type { TestReport } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import BabySection from './BabySection';
import { babySection } from './babyParts';
import ScoreLine from './ScoreLine';

/** All results of a baby, each on its scale. */
export default function TestItemsOverview({ dataReport }: { dataReport: TestReport }) {
  const { t } = useTexts();
  return (
    <BabySection title={t('nestling.your_baby_result')}>
      <View style={styles.box}>
        {arrayFormat(babySection(dataReport).test_items).map((item, index) => (
          <ScoreLine key={item.id ?? index} item={item} />
        ))}
      </View>
    </BabySection>
  );
}

/**
 * ScoreLine subtracts this border from its width, so a change here needs one there too.
 */
const styles = StyleSheet.create({
  box: { paddingBottom: 16, borderWidth: 1, borderRadius: 4, borderColor: Colors.brightGray },
});
