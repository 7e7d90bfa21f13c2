import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { type RiskLevel, riskEstimate, riskGroup, riskScore } from '../../../core/reports/risks';
import { isOn, isUntold, templateList } from '../../../core/reports/templates';
import { countText, LOCKED_TEXT } from '../../../core/reports/values';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import LineChartItem from '../../framework/scores/LineChartItem';
import StrokeCard, { SIDE } from './StrokeCard';

interface Props {
  dataReport: TestReport;
  staticContent: OverviewTemplate;
}

/** The score of a stroke report among other people's, with the band that it falls into. */
export default function GenericRiskCoreComponent({ dataReport: report, staticContent }: Props) {
  const { t, tServer } = useTexts();
  const { Fonts } = useTheme();
  if (!isOn(staticContent.SHOW_RISK_CORE) && !isUntold(staticContent)) return null;

  const levels = templateList<RiskLevel>(staticContent, 'RISK_LEVELS');
  const score = riskScore(report);
  const group = riskGroup(levels, score);
  const band = group?.color ?? Colors.darkGray;
  const estimate = riskEstimate(report);
  const isEstimated = estimate.unit === 'times';
  const isLocked = score === -1;
  const figures = [
    {
      label: t('test_report.polygeni_risk_score'),
      value: countText(score),
      unit: score === undefined ? '' : ' /10',
      colour: score === undefined || isLocked ? Colors.darkGray : Colors.sohiRed,
    },
    {
      label: t('test_report.risk_group'),
      value: group?.NAME ? tServer(group.NAME) : isLocked ? LOCKED_TEXT : MISSING_TEXT,
      colour: band,
    },
    {
      label: t('test_report.risk_nestimate'),
      value: estimate.figure,
      unit: isEstimated ? 'x' : '',
      colour: isEstimated ? Colors.sohiRed : Colors.darkGray,
    },
  ];

  return (
    <StrokeCard>
      {report.rsc_chart_data?.DATA_SERIES && (
        <View style={styles.chart}>
          <LineChartItem
            isTVaso
            name={report.service?.name}
            dataChart={isLocked ? { ...report.rsc_chart_data, RISK_SCORE: undefined } : report.rsc_chart_data}
            riskLevels={levels}
            gender={report.customer?.gender}
            widthChart={percentOfWidth(80)}
            heightChart={percentOfWidth(45.16)}
          />
        </View>
      )}
      <View style={styles.figures}>
        {figures.map(({ label, value, unit, colour }, index) => (
          <View key={label} style={[styles.figure, index > 0 && styles.rule]}>
            <Text style={[Fonts.text14, Fonts.textCenter, styles.label]}>{label}</Text>
            <Text style={[Fonts.text20Semi, { color: colour }]}>
              {value}
              <Text style={[Fonts.text12, { color: band }]}>{unit}</Text>
            </Text>
          </View>
        ))}
      </View>
      <Touchable
        style={styles.link}
        onPress={() => NavigationHelper.navigate('UnderstandGeneticRiskScreen', { dataReport: report, staticContent })}
        testID="understand-risk"
      >
        <Text style={[Fonts.text16Semi, styles.linkText]}>{t('test_report.understand_risk')}</Text>
        <Image
          source={Images.IC_RIGHT_CHEVRON}
          style={styles.chevron}
          tintColor={Colors.lightBlue}
          resizeMode="contain"
        />
      </Touchable>
    </StrokeCard>
  );
}

const styles = StyleSheet.create({
  // Above the curve the score stands on it, below it are its bands
  chart: { alignItems: 'center', paddingTop: scale(36), paddingBottom: scale(48) },
  figures: { flexDirection: 'row' },
  // As wide as its words need, which differ by language
  figure: { flexGrow: 1, alignItems: 'center', gap: scale(6), paddingHorizontal: scale(6) },
  rule: { borderLeftWidth: 1, borderLeftColor: Colors.brightGray },
  label: { color: Colors.rhino1 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(52),
    marginTop: scale(16),
    marginBottom: -scale(16),
    marginHorizontal: -SIDE,
    paddingHorizontal: SIDE,
    borderTopWidth: 1,
    borderTopColor: Colors.brightGray,
  },
  linkText: { flex: 1, color: Colors.lightBlue },
  chevron: { width: scale(12), height: scale(12) },
});
