import { HomePagePlaceholder } from '../../components/ComponentCatalogue';
import { useAppSelector } from '../../core/store/hooks';
import { choosePreview } from './previewRules';
import ReportList from './ReportList';
import SampleOnTrack from './SampleOnTrack';
import StartPrompt from './StartPrompt';

/** The user's reports and samples on the former home page. */
export default function ReportPreview() {
  const { data, loading } = useAppSelector(({ reports }) => reports.previewReports);
  const preview = choosePreview(data, loading);

  if (preview.kind === 'loading') return <HomePagePlaceholder.ListReport />;
  if (preview.kind === 'start') return <StartPrompt />;
  if (preview.kind === 'sample') return <SampleOnTrack person={preview.person} isLoading={loading} />;
  return <ReportList listReports={data.reports} countData={data.count} />;
}
