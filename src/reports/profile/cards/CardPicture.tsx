/*
 * Picks the small picture for a report card: a risk chart, a finding's icon with a badge, or a
 * trait's score chart. A risk report with chart data is settled first; any other report goes by
 * the trait that traitAt finds for the turn. Whatever has no known value or finding yields null,
 * so the card shows no sign instead of a misleading one.
 */
import { Image, StyleSheet, View } from 'react-native';
import Picture from '../../../components/pictures/Picture';
import { findingOf } from '../../../core/reports/findings';
import type { TestReport } from '../../../core/reports/records';
import { riskScore } from '../../../core/reports/risks';
import { TOP_SCORE } from '../../../core/reports/scores';
import { knownValue } from '../../../core/reports/values';
import { gender } from '../../../foundation/constants/persons';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import LineChartItem from '../../framework/scores/LineChartItem';
import { isDiabetes, isFinding, isRiskScore, traitAt } from './reportSummary';

const size = { widthChart: percentOfWidth(20.56), heightChart: percentOfWidth(10.43) };

/** The score or sign that belongs to a card's summary; nothing for a result that is locked or missing. */
export default function CardPicture({ report, turn }: { report: TestReport; turn: number }) {
  // A risk report without chart data isn't dropped here but goes on to the trait below.
  if (isRiskScore(report) && report.rsc_chart_data) {
    if (knownValue(riskScore(report)) === undefined) return null;
    return (
      <LineChartItem
        {...size}
        item={report}
        testReportsID={report.service?.score_mapper_id}
        isRiskScore
        isTrait
        isReportCard
        bellChart={isDiabetes(report)}
      />
    );
  }

  const trait = traitAt(report, turn);
  if (!trait) return null;
  if (isFinding(trait)) {
    const finding = findingOf(trait);
    if (finding === 'unknown') return null;
    const { trait_male_icon, trait_female_icon } = trait.category ?? {};
    // Any gender other than MALE, a missing one included, takes the female icon; if the chosen
    // icon is missing or empty, gene_logo stands in.
    const icon = trait.customer?.gender === gender.MALE ? trait_male_icon : trait_female_icon;
    return (
      <View>
        <Picture source={icon || Images.gene_logo} style={styles.icon} contentFit="contain" />
        <Image source={finding === 'found' ? Images.pathogenic_icon : Images.protective_icon} style={styles.badge} />
      </View>
    );
  }
  if (knownValue(trait.bell_curve_data?.DATA_POINT, TOP_SCORE) === undefined) return null;
  return <LineChartItem {...size} item={trait} isTrait isReportCard />;
}

/**
 * The badge is sized from this, at 45 percent, and hangs slightly over the lower right corner.
 */
const ICON = percentOfWidth(9.6);

const styles = StyleSheet.create({
  icon: { width: ICON, height: ICON },
  badge: { position: 'absolute', right: -4, bottom: -2, width: ICON * 0.45, height: ICON * 0.45 },
});
