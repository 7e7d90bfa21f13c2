import { Image, StyleSheet, View } from 'react-native';
import Button from '../../../components/elements/Button';
import type { TestReport } from '../../../core/reports/records';
import { riskProduct } from '../../../core/reports/templateCodes';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import LineChartItem from '../../framework/scores/LineChartItem';

interface Props {
  report: TestReport;
  isLocked: boolean;
  onPressUnlock: () => void;
}

/** A risk on the curve of all scores; what is locked lies under a veil. */
export default function ScoreCurve({ report, isLocked, onPressUnlock }: Props) {
  const { t } = useTexts();
  const hasCurve = Boolean(report.rsc_chart_data?.DATA_SERIES?.length);
  if (!hasCurve && !isLocked) return null;
  return (
    <View style={[styles.block, !hasCurve && styles.empty]}>
      {hasCurve && (
        <View style={styles.chart}>
          <LineChartItem
            item={report}
            testReportsID={riskProduct(report)}
            gender={report.customer?.gender}
            isRiskScore
            hideCursor={isLocked}
            widthChart={percentOfWidth(88.64)}
            heightChart={percentOfWidth(53)}
          />
        </View>
      )}
      {isLocked && (
        <View style={[StyleSheet.absoluteFill, styles.veil]} testID="locked-chart">
          <Image source={Images.IC_LOCK_CHART} style={styles.lock} resizeMode="contain" alt="" />
          <Button title={t('test_report.unlock')} style={styles.button} onPress={onPressUnlock} testID="unlock-chart" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Below the curve hang its scale and its name
  block: { paddingTop: scale(30), paddingBottom: scale(72), backgroundColor: Colors.white },
  empty: { height: percentOfWidth(53) + scale(72) },
  // The turned name of the other scale stands left of it, with its accents
  chart: { marginLeft: percentOfWidth(5.68) + 8 },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  lock: { width: scale(72), height: scale(72), marginBottom: scale(16) },
  button: { minHeight: scale(44), paddingHorizontal: scale(32) },
});
