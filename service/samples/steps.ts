import type { GeneTestState } from '../../src/core/profiles/records';
import type { Worded } from '../words';
import { content } from './content';
import type { Motif } from './motifs';

type Step = Worded<GeneTestState>;

const motifs: readonly Motif[] = ['kit', 'van', 'kit', 'microscope', 'microscope', 'tube', 'dna', 'analysis', 'report'];

/** The way of a sample, from the empty kit to the report. */
export const steps = content<GeneTestState[]>('shop/sample-steps').map((step, index, all) => ({
  step,
  motif: motifs[index] ?? 'kit',
  /** Until the report. */
  daysLeft: all
    .slice(index)
    .reduce((days, { estimated_time_until_next_step = 0 }) => days + estimated_time_until_next_step, 0),
}));

/** What goes wrong now and then, by the place of the step that it takes. */
const failures = content<(GeneTestState & { replaces_step: number })[]>('shop/sample-steps-failed');

export const failedStep = (place: number): Step | undefined => {
  const { replaces_step, ...step } = failures.find((failure) => failure.replaces_step === place) ?? {};
  return replaces_step === undefined ? undefined : step;
};

/** The same way as older samples tell it, when the sample is at the given place. */
export const olderSteps = (place: number): Step[] =>
  content<GeneTestState[]>('shop/sample-steps-old-model').map((step, index) => ({
    ...step,
    status: index < place ? 'DONE' : index === place ? 'DOING' : 'PENDING',
  }));
