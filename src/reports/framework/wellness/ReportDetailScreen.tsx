import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RouteParams } from '../../../core/navigation/routes';
import { profileTemplate } from '../../../core/reports/templateCodes';
import { listed, useReport } from '../../../core/reports/useReport';
import { ReportClass } from '../../../foundation/constants/reports';
import SectionsReport from './SectionsReport';

/** Reports on nutrition, fitness, vitamins and the like, and those on common cancers. */
export default function ReportDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'ReportDetailScreen'>) {
  const { isSample, report_class, moveToItem } = route.params;
  const loaded = useReport(listed(route.params), { templateCode: profileTemplate, isSample });
  const ownClass = loaded.report?.service?.type;
  return (
    <SectionsReport
      loaded={loaded}
      isSample={isSample}
      reportClass={report_class ?? ownClass}
      // Some lists open combined reports here, too
      isCombined={ownClass === ReportClass.MIX_GENERIC_RISKCORE}
      moveToItem={moveToItem}
    />
  );
}
