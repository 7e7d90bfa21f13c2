import type { BabySummary, TestItem, TestReport, TestSection } from '../../../core/reports/records';
import { TOP_SCORE } from '../../../core/reports/scores';
import { knownValue } from '../../../core/reports/values';
import { assetAddress } from '../../../foundation/assetAddress';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { TextKey } from '../../../foundation/texts/keys';
import { themeColors as Colors } from '../../../foundation/theme/Colors';

/** A baby report is told by its first section. */
export const babySection = ({ test_sections: sections }: TestReport): TestSection => sections?.[0] ?? {};

export const babySummary = (section: TestSection): BabySummary => section.detail_summaries?.[0] ?? {};

export const scoreOf = ({ bell_curve_data: curve }: TestItem): number | undefined =>
  knownValue(curve?.DATA_POINT, TOP_SCORE);

/** The picture of the result with the highest score; of equal ones the first. */
export function topPicture(section: TestSection): string | undefined {
  const items = arrayFormat(section.test_items);
  const top = Math.max(...items.map((item) => scoreOf(item) ?? 0));
  const code = items.find((item) => (scoreOf(item) ?? 0) === top)?.category?.score_mapper_id;
  return code === undefined ? undefined : assetAddress('phenotype-overview', String(code));
}

interface Scale {
  ends: readonly [low: TextKey, high: TextKey];
  colours: readonly [low: string, high: string];
}

const plain = ['nestling.lower', 'nestling.higher'] as const;
const scales: Partial<Record<number, Scale>> = {
  '1': { ends: plain, colours: [Colors.sohiRed, Colors.turtleWarrior] },
  '-1': { ends: plain, colours: [Colors.turtleWarrior, Colors.sohiRed] },
};
const sensitivity: Scale = {
  ends: ['nestling.lower_sensitivity', 'nestling.higher_sensitivity'],
  colours: [Colors.janitor, Colors.janitor],
};

/** Nobody knows which end is the good one. */
const undirected: Scale = { ends: plain, colours: [Colors.darkGray, Colors.darkGray] };

/** Names and colours of both ends. Direction: 1 a high score is good, -1 a low one, any other neither. */
export const scaleOf = (direction: number | undefined): Scale =>
  direction === undefined ? undirected : (scales[direction] ?? sensitivity);
