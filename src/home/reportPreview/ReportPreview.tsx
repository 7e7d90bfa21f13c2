import TryAgain from '../../components/loading/TryAgain';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { useReportPreviews } from '../../core/reports/loads';
import { choosePreview } from './previewRules';
import ReportList from './ReportList';
import SampleOnTrack from './SampleOnTrack';
import StartPrompt from './StartPrompt';

/** The user's reports and samples on the former home page. */
export default function ReportPreview() {
  const { content: data = {}, isLoading, reload } = useReportPreviews();
  const preview = choosePreview(data, isLoading);

  if (preview.kind === 'loading') return <HomePagePlaceholder.ListReport />;
  if (preview.kind === 'unknown') return <TryAgain onPress={reload} />;
  if (preview.kind === 'start') return <StartPrompt />;
  if (preview.kind === 'sample') return <SampleOnTrack person={preview.person} />;
  return <ReportList listReports={data.reports} countData={data.count} />;
}
