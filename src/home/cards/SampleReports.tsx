import { StyleSheet, View } from 'react-native';
import CardRow from '../../components/lists/CardRow';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { useSampleReports } from '../../core/reports/loads';
import { useFormats } from '../../foundation/formats/useFormats';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import SampleItemComponent, { SAMPLE_WIDTH } from '../../reports/profile/cards/SampleItemComponent';
import CardTitle from '../cardParts/CardTitle';

/** Reports of nobody, to see what one tells. */
export default function SampleReports() {
  const { pluralizeString } = useFormats();
  const { content: samples = [], isLoading } = useSampleReports();
  const shown = samples.filter(({ show_sample_on_home_page }) => show_sample_on_home_page);

  if (!shown.length) return isLoading ? <HomePagePlaceholder.SampleReportView /> : null;
  return (
    <View style={styles.section}>
      <CardTitle title={pluralizeString(shown.length, 'homepage.sample_report', 'homepage.sample_reports')} />
      <CardRow
        items={shown}
        cardWidth={SAMPLE_WIDTH + scale(16)}
        side={percentOfWidth(5.33)}
        renderItem={(report) => <SampleItemComponent item={report} />}
        style={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: scale(20) },
  // With room for the shadows
  row: { paddingVertical: scale(12) },
});
