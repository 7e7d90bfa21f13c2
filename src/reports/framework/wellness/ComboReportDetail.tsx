import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RouteParams } from '../../../core/navigation/routes';
import { profileTemplate } from '../../../core/reports/templateCodes';
import { useReport } from '../../../core/reports/useReport';
import SectionsReport from './SectionsReport';

/** A report on nutrition and fitness that also tells the risk of a stroke. */
export default function ComboReportDetail({ route }: NativeStackScreenProps<RouteParams, 'ComboReportDetail'>) {
  const { report, isSample } = route.params;
  const loaded = useReport(report, { templateCode: profileTemplate, isSample });
  return <SectionsReport loaded={loaded} isSample={isSample} isCombined />;
}
