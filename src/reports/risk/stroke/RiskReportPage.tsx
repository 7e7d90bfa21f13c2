import type { ReactNode } from 'react';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestReport } from '../../../core/reports/records';
import type { LoadedReport } from '../../../core/reports/useReport';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import ReportPage from '../../framework/reportPage/ReportPage';

interface Props {
  loaded: LoadedReport;
  /** Of the bar; else the product's name. */
  title?: string;
  isSample?: boolean;
  children: (report: TestReport) => ReactNode;
}

/** The frame of reports on one risk. Its menu also tells whose report it is and who ordered it. */
export default function RiskReportPage({ loaded, title, isSample, children }: Props) {
  const { t } = useTexts();
  const { report: infoReport } = loaded;
  return (
    <ReportPage
      loaded={loaded}
      bar={{ title: title ?? loaded.known.service?.name, barTintColor: Colors.white }}
      isSample={isSample}
      sampleColor="#43b581"
      versionLabel="test_report.report_version"
      menu={[
        {
          label: t('test_report.report_infomation'),
          onPress: () => infoReport && NavigationHelper.navigate('ReportInfoScreen', { infoReport }),
        },
      ]}
    >
      {children}
    </ReportPage>
  );
}
