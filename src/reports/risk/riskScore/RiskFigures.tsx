import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { TestReport } from '../../../core/reports/records';
import { estimateText, riskScore } from '../../../core/reports/risks';
import { riskScoreColor } from '../../../core/reports/scores';
import type { RiskScoreKind } from '../../../core/reports/templateCodes';
import { countText, knownValue } from '../../../core/reports/values';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { arrayFormat } from '../../../foundation/formats/lists';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { conditionKey, listed, susceptibility } from './riskRules';

interface Props {
  report: TestReport;
  kind: RiskScoreKind;
  /** The estimate stands beside the score. */
  hasEstimate: boolean;
  onPressUnlock: () => void;
  /** Tells what the score means. */
  openInfo?: () => void;
}

/** What is known when nothing is locked; otherwise the way to it. */
function Unlocked({
  isLocked,
  onPressUnlock,
  children,
}: {
  isLocked: boolean;
  onPressUnlock: () => void;
  children: ReactNode;
}) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  if (!isLocked) return children;
  return (
    <Touchable style={styles.unlock} onPress={onPressUnlock} testID="unlock-details">
      <Text style={[Fonts.text16Semi, { color: Colors.janitor }]}>{t('report_teaser.unlock_to_view_details')}</Text>
    </Touchable>
  );
}

function Capitals({ children }: { children: string }) {
  const { Fonts } = useTheme();
  return <Text style={[Fonts.text12Semi, Fonts.textDimGray]}>{children.toUpperCase()}</Text>;
}

/** The conditions that an immunity report tells apart, each with its estimate. */
function Conditions({ report }: { report: TestReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const breakdowns = arrayFormat(report.rsc_risk_breakdowns);
  const names = susceptibility(breakdowns);
  const sentence =
    report.rsc_risk_estimate_description ||
    (names === 'none'
      ? t('test_report.individual_not_susceptible')
      : names &&
        `${t('test_report.individual_susceptible')} ${listed(
          names.map((name) => t(name)),
          t('test_report.and'),
        )}`);
  return (
    <>
      {sentence && <Text style={[Fonts.text16, styles.sentence]}>{sentence}</Text>}
      {breakdowns.length > 0 && (
        <Card style={styles.table}>
          <View style={styles.head}>
            <Text style={[Fonts.text12Semi, Fonts.textDimGray, styles.name]}>{t('test_report.type')}</Text>
            <Text style={[Fonts.text12Semi, Fonts.textDimGray, Fonts.textRight, styles.figureName]}>
              {t('test_report.risk_increased')}
            </Text>
          </View>
          {breakdowns.map(({ score_mapper_id: code, name, risk_level: level, risk_estimate }, index) => {
            const key = conditionKey(code);
            const estimate = knownValue(risk_estimate);
            return (
              <View key={index} style={[styles.row, styles.line]}>
                <Text style={[Fonts.text16, styles.name]}>{key ? t(key) : name}</Text>
                <Text style={[Fonts.text18Semi, (level ?? 0) > 2 && { color: Colors.pathogenicColor }]}>
                  {estimate === undefined ? MISSING_TEXT : `${estimate}x`}
                </Text>
              </View>
            );
          })}
        </Card>
      )}
    </>
  );
}

/** The score of a risk, and how large the risk is estimated to be. */
export default function RiskFigures({ report, kind, hasEstimate, onPressUnlock, openInfo }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const score = riskScore(report);
  const lock = { isLocked: score === -1, onPressUnlock };
  const { rsc_genetic_scoring: scoring, rsc_genetic_standing: standing } = report;
  const estimates = {
    immunity: report.rsc_risk_estimate_description || report.rsc_risk_breakdowns?.length,
    diabetes: scoring || standing || lock.isLocked,
    allergy: false,
    plain: false,
  };
  return (
    <View>
      <View style={styles.figures}>
        <View style={styles.figure}>
          <Touchable
            style={styles.label}
            accessible={Boolean(openInfo)}
            focusable={Boolean(openInfo)}
            onPress={() => openInfo?.()}
            eventName={AnalyticTracking.report.SHOW_MODAL_RISK_INFO}
            testID="risk-info"
          >
            <Capitals>{t('test_report.risk_core')}</Capitals>
            {openInfo && <Image source={Images.IC_INFO} style={styles.info} alt="" />}
          </Touchable>
          <Text style={[Fonts.text40Semi, styles.score, { color: riskScoreColor(score) }]}>
            {countText(score)}
            {score !== undefined && <Text style={[Fonts.text14, { color: Colors.darkGray }]}>{' /10'}</Text>}
          </Text>
        </View>
        {hasEstimate && (
          <View style={styles.figure}>
            <View style={styles.label}>
              <Capitals>{t('test_report.risk_estimate')}</Capitals>
            </View>
            <Unlocked {...lock}>
              <Text style={[Fonts.text40Semi, styles.score]}>{estimateText(report)}</Text>
            </Unlocked>
          </View>
        )}
      </View>
      {Boolean(estimates[kind]) && (
        <View style={styles.estimate}>
          <Capitals>{t('test_report.risk_estimate')}</Capitals>
          <Unlocked {...lock}>
            {kind === 'immunity' ? (
              <Conditions report={report} />
            ) : (
              [scoring, standing].map(
                (text, index) =>
                  text && (
                    <View key={index} style={styles.standing}>
                      <Text style={Fonts.text16Bold}>{text.TITLE}</Text>
                      <Text style={[Fonts.text16, styles.text]}>{text.DESCRIPTION}</Text>
                    </View>
                  ),
              )
            )}
          </Unlocked>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: scale(12), marginTop: scale(24) },
  figure: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: scale(32) },
  info: { width: scale(16), height: scale(16), marginLeft: scale(8) },
  score: { lineHeight: scale(48) },
  estimate: { marginTop: scale(24) },
  unlock: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: scale(44) },
  sentence: { marginTop: scale(4), lineHeight: scale(24) },
  table: { marginTop: scale(16), marginBottom: 0, paddingVertical: scale(8) },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: scale(40) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  name: { flex: 1, marginRight: scale(12) },
  figureName: { flex: 1 },
  standing: { marginTop: scale(8) },
  text: { marginTop: scale(2), lineHeight: scale(24) },
});
