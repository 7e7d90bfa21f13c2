/*
 * Loads a report and shows it as a profile, with the actions for the report among its sections.
 * The template's code is worked out from the report's first section alone. What useReport returns
 * is used throughout: for the title, the page, the template, trying again and the actions.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import type { RouteParams } from '../../../core/navigation/routes';
import type { TestReport } from '../../../core/reports/records';
import { profileTemplate } from '../../../core/reports/templateCodes';
import { useReport } from '../../../core/reports/useReport';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import ReportActionComponent from '../../framework/reportActions/ReportActionComponent';
import ReportBlocks from '../../framework/reportPage/ReportBlocks';
import ReportPage from '../../framework/reportPage/ReportPage';
import ProfileSections from './ProfileSections';

/** Its first section is the profile, and no other one. */
const templateCode = ({ test_sections: sections, ...report }: TestReport) =>
  profileTemplate({ ...report, test_sections: sections?.slice(0, 1) });

/** A report on talents and character. */
export default function TMindReportDetail({ route }: NativeStackScreenProps<RouteParams, 'TMindReportDetail'>) {
  const { report, isSample } = route.params;
  // templateCode goes in as a function of a report. For sections A, B and C it passes a copy with
  // A alone to profileTemplate, and the report keeps all three. A report without sections passes
  // undefined on.
  const loaded = useReport(report, { templateCode, isSample });
  // The title is read from loaded.known because the bar stands outside the function that is given
  // the shown report. A sample has false in the place of the actions, which draws nothing.
  return (
    <ReportPage
      loaded={loaded}
      bar={{ title: loaded.known.service?.name, titleColor: Colors.white, barTintColor: Colors.lightBlue }}
      isSample={isSample}
      ground={Colors.white}
      loading={<ReportBlocks blocks={['picture', 'text', 'curve']} />}
    >
      {(shown) => (
        <ProfileSections
          report={shown}
          isSample={isSample}
          template={loaded.template}
          loadAgain={loaded.refresh}
          actions={
            !isSample && (
              <View key="actions" style={styles.actions}>
                <ReportActionComponent report={shown} loaded={loaded} />
              </View>
            )
          }
        />
      )}
    </ReportPage>
  );
}

/**
 * Has its own side padding, since ProfileSections puts the actions in its list without the padded
 * view it gives to the last sections.
 */
const styles = StyleSheet.create({
  actions: {
    marginTop: scale(30),
    paddingVertical: scale(16),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.azure,
  },
});
