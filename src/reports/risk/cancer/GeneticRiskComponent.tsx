import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { TestReport } from '../../../core/reports/records';
import { knownValue } from '../../../core/reports/values';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import LineChartItem from '../../framework/scores/LineChartItem';

const WARNING = '!';

/** Where somebody's risk of a cancer stands among other people's. */
export default function GeneticRiskComponent({ dataReport: report }: { dataReport: TestReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { AVERAGE_ASIAN, DATA_SERIES: curve } = report.rsc_chart_data ?? {};
  const average = knownValue(AVERAGE_ASIAN);
  return (
    <View>
      <Text role="heading" aria-level={2} style={Fonts.text24Bold}>
        {t('canner_report.genetic_risk')}
      </Text>
      <Text style={[Fonts.text10, styles.axis]}>{t('canner_report.distribution_in_asian')}</Text>
      <View style={styles.chart}>
        {Boolean(curve?.length) && (
          <>
            <LineChartItem
              item={report}
              testReportsID={report.service?.score_mapper_id}
              isCancer
              isRiskScore
              hideXAxisTitle
              widthChart={percentOfWidth(87)}
              heightChart={scale(180)}
            />
            <View style={styles.mark}>
              <View style={styles.line} />
              <View style={styles.times}>
                <View style={styles.sign}>
                  <Text style={[Fonts.text10Bold, Fonts.textWhite]}>{WARNING}</Text>
                </View>
                <Text style={Fonts.text14}>{t('canner_report.risk_time')}</Text>
              </View>
            </View>
          </>
        )}
        {average !== undefined && (
          <View style={styles.average}>
            <Image source={Images.pyramid_asian} style={styles.person} resizeMode="contain" alt="" />
            <Text style={[Fonts.text14, styles.name]}>{t('canner_report.average_asian')}</Text>
            <View style={styles.figure}>
              <Text style={[Fonts.text18Semi, Fonts.textWhite]}>{`${average}%`}</Text>
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  axis: { marginTop: scale(8), marginLeft: scale(4), marginBottom: scale(8), color: Colors.darkGray },
  chart: { alignItems: 'center' },
  // Stands under the ring in the middle of the axis
  mark: { alignItems: 'center', width: '100%', marginTop: scale(3) },
  line: { width: 2, height: scale(35), backgroundColor: Colors.gray20 },
  times: { position: 'absolute', left: '50%', bottom: 0, flexDirection: 'row', alignItems: 'center', marginLeft: 8 },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(15),
    height: scale(15),
    marginRight: scale(4),
    borderRadius: scale(8),
    backgroundColor: Colors.davyGrey,
  },
  average: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(48),
    marginTop: scale(8),
    borderWidth: 1.5,
    borderColor: Colors.gray20,
    borderRadius: scale(5),
    overflow: 'hidden',
  },
  person: { width: scale(24), height: scale(34), marginLeft: scale(12) },
  name: { maxWidth: percentOfWidth(30), marginHorizontal: scale(12) },
  figure: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: scale(14),
    backgroundColor: Colors.gray20,
  },
});
