import { Image, StyleSheet, View } from 'react-native';
import Picture from '../../../components/pictures/Picture';
import { findingOf } from '../../../core/reports/findingOf';
import type { TestReport } from '../../../core/reports/records';
import { knownValue } from '../../../core/reports/resultValue';
import { riskScore } from '../../../core/reports/riskScore';
import { TOP_SCORE } from '../../../core/reports/scoreColor';
import { gender } from '../../../foundation/constants/persons';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import ScoreThumbnail from '../../framework/scores/ScoreThumbnail';
import { isDiabetes, isFinding, isRiskScore, traitAt } from './reportSummary';

const size = { width: percentOfWidth(20.56), height: percentOfWidth(10.43) };

/** What the tops of the axes stand for, in per cent of people or multiples of the average risk. */
const Top = { diabetes: 20, risk: 12, trait: 15 } as const;

/** The score or sign that belongs to a card's summary; nothing for a result that is locked or missing. */
export default function CardPicture({ report, turn }: { report: TestReport; turn: number }) {
  if (isRiskScore(report) && report.rsc_chart_data) {
    const { DATA_SERIES: series } = report.rsc_chart_data;
    const score = knownValue(riskScore(report));
    if (!series?.length || score === undefined) return null;
    const hasBell = isDiabetes(report);
    return (
      <ScoreThumbnail
        {...size}
        series={series}
        score={score}
        direction={-1}
        top={hasBell ? Top.diabetes : Top.risk}
        isRisk={!hasBell}
      />
    );
  }

  const trait = traitAt(report, turn);
  if (!trait) return null;
  if (isFinding(trait)) {
    const finding = findingOf(trait);
    if (finding === 'unknown') return null;
    const { trait_male_icon, trait_female_icon } = trait.category ?? {};
    const icon = trait.customer?.gender === gender.MALE ? trait_male_icon : trait_female_icon;
    return (
      <View>
        <Picture source={icon || Images.gene_logo} style={styles.icon} contentFit="contain" />
        <Image source={finding === 'found' ? Images.pathogenic_icon : Images.protective_icon} style={styles.badge} />
      </View>
    );
  }
  const { DATA_SERIES: series, DATA_POINT: point } = trait.bell_curve_data ?? {};
  const score = knownValue(point, TOP_SCORE);
  if (!series?.length || score === undefined) return null;
  return <ScoreThumbnail {...size} series={series} score={score} direction={trait.higher_is_better} top={Top.trait} />;
}

const ICON = percentOfWidth(9.6);

const styles = StyleSheet.create({
  icon: { width: ICON, height: ICON },
  badge: { position: 'absolute', right: -4, bottom: -2, width: ICON * 0.45, height: ICON * 0.45 },
});
