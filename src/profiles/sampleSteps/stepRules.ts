import type { GeneTestState } from '../../core/profiles/records';

export type Tense = 'past' | 'present' | 'future';

/** The place of the step that the sample is at; -1 before the first one. */
export const currentPlace = (steps: readonly GeneTestState[]): number =>
  steps.filter(({ active }) => active).length - 1;

export const tenseOf = (place: number, current: number): Tense =>
  place === current ? 'present' : place < current ? 'past' : 'future';

/** The step in the words of its tense. */
export const wordsOf = (step: GeneTestState, tense: Tense) => ({
  name: step[`name_${tense}`] ?? '',
  description: step[`step_description_${tense}`] ?? '',
});

/** The day beside a step: when it was reached. The last one has that of the report, once it is known. */
export function dayOfStep(step: GeneTestState, isLast: boolean): string | undefined {
  if (isLast) return step.report_available_at || undefined;
  return (step.active && (step.changed_at || step.planned_at)) || undefined;
}

/** The pictures of a step's card, drawn for the person. */
export const picturesOf = ({ images = [] }: GeneTestState, gender: number): string[] =>
  images.flatMap(({ image, role, status }) => (image && role === gender && status === 3 ? image : []));
