/*
 * Shows a profile on a page of its own, from a report and optional overview content that come in
 * the route's params. The report goes through useReport, whose result drives ReportPage, and the
 * page hands the report it has to ProfileSections. Content from the route goes before the template
 * that useReport loads.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RouteParams } from '../../../core/navigation/routes';
import { profileTemplate } from '../../../core/reports/templateCodes';
import { useReport } from '../../../core/reports/useReport';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { useTheme } from '../../../foundation/theme/useTheme';
import ReportPage from '../../framework/reportPage/ReportPage';
import ProfileSections from './ProfileSections';

/**
 * Takes the place of profileTemplate when the route brings the content: it gives an empty code for
 * whatever report.
 */
const none = () => '';

/** A profile that is a part of another report, which hands it over. */
export default function BehaviorIntelligenceDetail({
  route,
}: NativeStackScreenProps<RouteParams, 'BehaviorntelligenceDetail'>) {
  const { dataReport, isSample, overViewContent, title } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // An empty object counts as content here and at the ?? below alike, so the two choices agree.
  // Without content the code comes from profileTemplate, and loaded.template is what the sections
  // get.
  const templateCode = overViewContent ? none : profileTemplate;
  const loaded = useReport(dataReport, { report: dataReport, templateCode });
  return (
    <ReportPage
      loaded={loaded}
      bar={{
        title: title || t('report_profile.behavior_intelligence_detail'),
        titleColor: Colors.white,
        titleStyle: Fonts.text16Semi,
        titleTextView: { left: '14%', width: '72%' },
        barTintColor: Colors.lightBlue,
      }}
      isSample={isSample}
      menu={false}
      ground={Colors.white}
    >
      {(report) => (
        <ProfileSections
          report={report}
          isSample={isSample}
          template={overViewContent ?? loaded.template}
          loadAgain={loaded.refresh}
        />
      )}
    </ReportPage>
  );
}
