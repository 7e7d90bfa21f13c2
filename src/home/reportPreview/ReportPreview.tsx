import TryAgain from '../../components/loading/TryAgain';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { actionGetAllNeed } from '../../core/store/sharedActions';
import { choosePreview } from './previewRules';
import ReportList from './ReportList';
import SampleOnTrack from './SampleOnTrack';
import StartPrompt from './StartPrompt';

/** The user's reports and samples on the former home page. */
export default function ReportPreview() {
  const dispatch = useAppDispatch();
  const { data, loading } = useAppSelector(({ reports }) => reports.previewReports);
  const preview = choosePreview(data, loading);

  if (preview.kind === 'loading') return <HomePagePlaceholder.ListReport />;
  if (preview.kind === 'unknown') return <TryAgain onPress={() => dispatch(actionGetAllNeed())} />;
  if (preview.kind === 'start') return <StartPrompt />;
  if (preview.kind === 'sample') return <SampleOnTrack person={preview.person} />;
  return <ReportList listReports={data.reports} countData={data.count} />;
}
