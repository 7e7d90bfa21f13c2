import { Image, StyleSheet, View } from 'react-native';
import Picture from '../../../components/pictures/Picture';
import type { TestReport } from '../../../core/reports/records';
import { gender } from '../../../foundation/constants/persons';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import ScoreThumbnail from '../../framework/scores/ScoreThumbnail';
import { isKnown } from '../../framework/scores/scoreColor';
import { isDiabetes, isFinding, isRiskScore, traitAt } from './reportSummary';

const size = { width: percentOfWidth(20.56), height: percentOfWidth(10.43) };

/** What the tops of the axes stand for, in per cent of people or multiples of the average risk. */
const Top = { diabetes: 20, risk: 12, trait: 15 } as const;

/** The score or sign that belongs to a card's summary; nothing for a result that is locked or missing. */
export default function CardPicture({ report, turn }: { report: TestReport; turn: number }) {
  if (isRiskScore(report) && report.rsc_chart_data) {
    const { DATA_SERIES: series, RISK_SCORE: score } = report.rsc_chart_data;
    if (!series?.length || !isKnown(score)) return null;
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
    if (typeof trait.has_mutation !== 'boolean') return null;
    const { trait_male_icon, trait_female_icon } = trait.category ?? {};
    const icon = trait.customer?.gender === gender.MALE ? trait_male_icon : trait_female_icon;
    return (
      <View>
        <Picture source={icon || Images.gene_logo} style={styles.icon} contentFit="contain" />
        <Image source={trait.has_mutation ? Images.pathogenic_icon : Images.protective_icon} style={styles.badge} />
      </View>
    );
  }
  const { DATA_SERIES: series, DATA_POINT: score } = trait.bell_curve_data ?? {};
  if (!series?.length || !isKnown(score)) return null;
  return <ScoreThumbnail {...size} series={series} score={score} direction={trait.higher_is_better} top={Top.trait} />;
}

const ICON = percentOfWidth(9.6);

const styles = StyleSheet.create({
  icon: { width: ICON, height: ICON },
  badge: { position: 'absolute', right: -4, bottom: -2, width: ICON * 0.45, height: ICON * 0.45 },
});
