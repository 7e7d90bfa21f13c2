import { StyleSheet, View } from 'react-native';
import EmptyState from '../../../components/loading/EmptyState';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import PageTitle from '../../../components/titles/PageTitle';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { actionGetAllNeed } from '../../../core/store/sharedActions';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import SampleItemComponent from '../../profile/cards/SampleItemComponent';
import ReportBlocks from '../reportPage/ReportBlocks';

/** All reports that anybody may read. */
export default function SampleReportScreen() {
  const { t } = useTexts();
  const { list, loading, hasFailed } = useAppSelector(({ reports }) => reports.sampleReports);
  const dispatch = useAppDispatch();
  const samples = arrayFormat(list);
  const value = samples.length;
  const title = t(value > 1 ? 'enterprise.sample_reports' : 'sample_report', { value });
  const page = {
    content: value || !(loading || hasFailed) ? samples : undefined,
    hasFailed: Boolean(hasFailed),
    isOutdated: false,
    reload: () => dispatch(actionGetAllNeed()),
  };
  return (
    <Page ground={Colors.azure}>
      <PageTitle title={title} />
      <Loaded page={page} loading={<ReportBlocks isInset blocks={['card', 'card', 'card']} />}>
        {() =>
          value ? (
            <View style={styles.tiles}>
              {samples.map((sample) => (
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
