import { StyleSheet, View } from 'react-native';
import EmptyState from '../../../components/loading/EmptyState';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import PageTitle from '../../../components/titles/PageTitle';
import { useSampleReports } from '../../../core/reports/loads';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import SampleItemComponent from '../../profile/cards/SampleItemComponent';
import ReportBlocks from '../reportPage/ReportBlocks';

/** All reports that anybody may read. */
export default function SampleReportScreen() {
  const { t } = useTexts();
  const samples = useSampleReports();
  return (
    <Page ground={Colors.azure}>
      <PageTitle title={t(samples.content?.length === 1 ? 'sample_report' : 'enterprise.sample_reports')} />
      <Loaded page={samples} loading={<ReportBlocks isInset blocks={['card', 'card', 'card']} />}>
        {(shown) =>
          shown.length ? (
            <View style={styles.tiles}>
              {shown.map((sample) => (
                <SampleItemComponent key={sample.id} item={sample} />
              ))}
            </View>
          ) : (
            <EmptyState text={t('test_report.no_samples')} />
          )
        }
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scale(12) },
});
