import { pathogenicCount, variantLine } from '../../../core/reports/findings';
import type { TestReport } from '../../../core/reports/records';
import { countText, LOCKED_TEXT } from '../../../core/reports/values';
import { variantsOf } from '../../../core/reports/variants';
import { Values } from '../../../foundation/constants/reports';
import type { TextKey } from '../../../foundation/texts/keys';
import { themeColors as Colors } from '../../../foundation/theme/Colors';

export interface VariantBand {
  group: 'pathogenic' | 'harmful' | 'normal' | 'uncertain' | 'protective';
  name: TextKey;
  content?: TextKey;
  /** The number of variants as people read it. */
  count: string;
  /** Of the list behind the band; takes `count` as its `value`. */
  title: TextKey;
  color: string;
  bgColor: string;
  /** The report lists variants of this class, and they aren't locked. */
  canOpen: boolean;
}

type Band = Omit<VariantBand, 'canOpen'>;

const grey = { color: Colors.gray11, bgColor: 'rgba(185,185,185, 0.2)' };

/** The variants of a cancer report by their class, from the most harmful one to the protective. */
export function variantBands(report: TestReport): VariantBand[] {
  const middle: Band =
    report.service?.score_mapper_id === Values.T_MAMMO
      ? {
          ...grey,
          group: 'normal',
          name: 'test_report.normal',
          title: 'test_report.normal',
          count: countText(report.rsc_normal_variants_count),
        }
      : {
          ...grey,
          group: 'uncertain',
          name: 'canner_report.uncertain_significant',
          content: 'canner_report.not_scientifically',
          title: variantLine('uncertain', report).key,
          count: variantLine('uncertain', report).shown,
        };
  const pathogenic = pathogenicCount(report);
  const bands: Band[] = [
    {
      group: 'pathogenic',
      name: 'test_report.pathogenic',
      content: 'canner_report.cause_or_likely',
      // With half of the count nobody knows of which sort they are
      title: pathogenic === undefined ? 'test_report.pathogenic_variants' : variantLine('pathogenic', report).key,
      count: countText(pathogenic),
      color: Colors.amaranth,
      bgColor: Colors.palePink,
    },
    {
      group: 'harmful',
      name: 'test_report.harmful_2',
      content: 'canner_report.increase_your_risk',
      title: variantLine('harmful', report).key,
      count: variantLine('harmful', report).shown,
      color: Colors.riskColor,
      bgColor: '#fde4cd',
    },
    middle,
    {
      group: 'protective',
      name: 'test_report.protective',
      content: 'canner_report.decrease_your_risk',
      title: variantLine('protective', report).key,
      count: variantLine('protective', report).shown,
      color: Colors.greenApple,
      bgColor: '#e1f2dd',
    },
  ];
  return bands.map((band) => ({
    ...band,
    canOpen: band.count !== LOCKED_TEXT && variantsOf(band.group, report.rsc_detail_items).length > 0,
  }));
}
