import TryAgain from '../../components/loading/TryAgain';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { useReportCards } from '../../core/reports/loads';
import { useAppSelector } from '../../core/store/hooks';
import TrackingProfile from '../cards/TrackingProfile';
import { isReported } from '../homePage/conditions';
import ReportStrip from './ReportStrip';

/** The user's reports, or where the samples are for somebody who has no report yet. */
export default function ReportCards() {
  const cards = useReportCards();
  const hasReports = useAppSelector(isReported);

  if (cards.isLoading) return <HomePagePlaceholder.ListCardReport />;
  if (cards.hasFailed) return <TryAgain isPart onPress={cards.reload} />;
  if (!cards.rows.length) return null;
  return hasReports ? <ReportStrip cards={cards} /> : <TrackingProfile samples={cards.rows} />;
}
