import { isFlush } from '../../../core/reports/findings';
import type { GeneticCategory, ResultCategory } from '../../../core/reports/records';
import { inBand, TOP_SCORE } from '../../../core/reports/scores';
import { knownValue } from '../../../core/reports/values';
import { categoryGeneticType } from '../../../foundation/constants/reports';
import type { TextKey, TextValues } from '../../../foundation/texts/keys';
import { Colors } from '../../../foundation/theme/Colors';

const PERSONALITY = 6;
const shownCharacter: unknown[] = ['Extraversion', 'Conscientiousness', 'Neuroticism'];
/** Stands for two cancers. */
const TWO_CANCERS = 'PPC';

interface Bar {
  percent: number;
  color: string;
  title?: string;
}

export type CategoryChart = { is: 'bars' | 'tracks'; bars: Bar[] };

/** Whether a score is a good one, as long as it is known which ones are. */
function barColour(score: number, direction: number | undefined): string {
  if (direction === undefined) return Colors.darkGray;
  const isHigh = inBand('half', score, [false, true]);
  return (direction === 1) === isHigh ? Colors.lightBlue : Colors.red;
}

/** A bar for each trait whose score is known. */
export function categoryChart({ id, category_type, traits = [] }: GeneticCategory): CategoryChart | undefined {
  // Without its id nobody knows whether it is a character, which is neither good nor bad
  if (category_type !== categoryGeneticType.nutrition || id === undefined) return undefined;
  const isCharacter = Number(id) === PERSONALITY;
  const shown = isCharacter
    ? traits.filter(({ category }) => shownCharacter.includes(category?.score_mapper_id))
    : traits;
  const bars = shown.flatMap((trait): Bar[] => {
    const score = knownValue(trait.result_score, TOP_SCORE);
    if (score === undefined) return [];
    const percent = score * 10;
    return [{ percent, color: barColour(score, trait.bell_curve_data?.DIRECTION), title: trait.category?.name }];
  });
  return { is: isCharacter ? 'tracks' : 'bars', bars };
}

/** How many cancers these results tell of. */
export function cancersIn(categories: readonly (ResultCategory | undefined)[]): number {
  const cancers = categories.filter((category) => !isFlush(category));
  return cancers.length + (cancers.some((category) => category?.score_mapper_id === TWO_CANCERS) ? 1 : 0);
}

/** Without the locked ones nobody knows how many there are. */
const ofAll = (known: number, all: number | undefined) => (all === undefined ? String(known) : `${known}/${all}`);

type Line = [key: TextKey, values: TextValues];

/** What a category holds: a sentence of the service, or counts, of which the second warns. */
export function categorySummary(category: GeneticCategory): { text?: string; lines: Line[] } {
  const { category_type, traits = [], locked_traits: locked, no_of_elevated_risks: elevated } = category;
  if (category_type === categoryGeneticType.metabolic) return { text: category.metabolic_risk_text, lines: [] };
  if (category_type === categoryGeneticType.nutrition) {
    const known = ofAll(traits.length, locked && traits.length + locked.length);
    const counts = traits.flatMap(({ result_recommendations_count: count }) => knownValue(count) ?? []);
    // A sum needs all of them
    if (counts.length < traits.length) return { lines: [['genetic_profiles.traits_known', { traits: known }]] };
    const discoveries = counts.reduce((sum, count) => sum + count, 0);
    return { lines: [['genetic_profiles.traits_discoveries', { traits: known, discoveries }]] };
  }
  if (category_type !== categoryGeneticType.cancer) return { lines: [] };
  const own = traits.map((trait) => trait.category);
  const all = locked && cancersIn([...own, ...locked]);
  const risks = knownValue(elevated);
  return {
    lines: [
      ['genetic_profiles.cancers', { value: ofAll(cancersIn(own), all) }],
      // Nobody is told of none as long as the service hasn't counted
      ...(risks === undefined
        ? []
        : ([
            [
              risks === 1 ? 'genetic_profiles.with_elevated_risk' : 'genetic_profiles.with_elevated_risks',
              { value: risks },
            ],
          ] satisfies Line[])),
    ],
  };
}
