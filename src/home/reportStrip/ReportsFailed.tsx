import TryAgain from '../../components/loading/TryAgain';
import { actionGetTestReports } from '../../core/reports/reportsSlice';
import { useAppDispatch } from '../../core/store/hooks';

/** In place of the cards of reports and samples, which the user may well have. */
export default function ReportsFailed() {
  const dispatch = useAppDispatch();
  return <TryAgain isPart onPress={() => dispatch(actionGetTestReports())} />;
}
