import { StyleSheet, View } from 'react-native';
import PageScroll from '../../../components/lists/PageScroll';
import EmptyState from '../../../components/loading/EmptyState';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import TryAgain from '../../../components/loading/TryAgain';
import Wrapper from '../../../components/loading/Wrapper';
import NavBar from '../../../components/navBar/NavBar';
import PageTitle from '../../../components/titles/PageTitle';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { actionGetAllNeed } from '../../../core/store/sharedActions';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import SampleItemComponent from '../../profile/cards/SampleItemComponent';

/** All reports that anybody may read. */
export default function SampleReportScreen() {
  const { t } = useTexts();
  const { Common } = useTheme();
  const { list, loading, hasFailed } = useAppSelector(({ reports }) => reports.sampleReports);
  const dispatch = useAppDispatch();
  const samples = arrayFormat(list);
  const value = samples.length;
  const title = t(value === 1 ? 'sample_report' : 'enterprise.sample_reports', { value });
  return (
    <Wrapper paddingHeader>
      <View style={[styles.page, Common.backgroundAzure]}>
        <NavBar />
        <PageScroll contentContainerStyle={Common.viewContent}>
          <PageTitle title={title} />
          <View style={styles.tiles}>
            {samples.map((sample) => (
              <SampleItemComponent key={sample.id} item={sample} />
            ))}
          </View>
          {!value &&
            !loading &&
            (hasFailed ? (
              <TryAgain onPress={() => dispatch(actionGetAllNeed())} />
            ) : (
              <EmptyState text={t('test_report.no_samples')} />
            ))}
        </PageScroll>
        {!value && loading && <LoadingComponent paddingHeader style={styles.loading} />}
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scale(12) },
  loading: { backgroundColor: Colors.transparent },
});
