import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import type { RouteParams } from '../../../core/navigation/routes';
import { profileTemplate } from '../../../core/reports/templateCodes';
import { useReport } from '../../../core/reports/useReport';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import ReportActionComponent from '../../framework/reportActions/ReportActionComponent';
import ReportPage from '../../framework/reportPage/ReportPage';
import ProfileSections from './ProfileSections';

/** A report on talents and character. */
export default function TMindReportDetail({ route }: NativeStackScreenProps<RouteParams, 'TMindReportDetail'>) {
  const { report, isSample, onCallBack } = route.params;
  const loaded = useReport(report.id, { templateCode: profileTemplate, isSample, onCallBack });
  return (
    <ReportPage
      loaded={loaded}
      bar={{ title: loaded.report?.service?.name, titleColor: Colors.white, barTintColor: Colors.lightBlue }}
      isSample={isSample}
      ground={Colors.white}
    >
      {(shown) => (
        <ProfileSections
          report={shown}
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

const styles = StyleSheet.create({
  actions: {
    marginTop: scale(30),
    paddingVertical: scale(16),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.azure,
  },
});
