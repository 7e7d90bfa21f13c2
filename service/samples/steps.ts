import type { GeneTestState } from '../../src/core/profiles/records';
import { type Worded, words } from '../words';
import { content } from './content';
import type { Motif } from './motifs';

type Step = Worded<GeneTestState>;

const motifs: readonly Motif[] = ['kit', 'van', 'kit', 'microscope', 'microscope', 'tube', 'dna', 'analysis', 'report'];

/** The places of two of them. */
export const RECEIVED = 2;
export const READING = 6;

/** The way of a sample, from the empty kit to the report. */
export const steps = content<GeneTestState[]>('shop/sample-steps').map((step, index, all) => ({
  step,
  motif: motifs[index] ?? 'kit',
  /** Until the report. */
  daysLeft: all
    .slice(index)
    .reduce((days, { estimated_time_until_next_step = 0 }) => days + estimated_time_until_next_step, 0),
}));

/** The first step once somebody has been asked to come for the kit. */
export const awaitedPickUp: Step = {
  name: words('A courier comes to you', 'Nhân viên sẽ đến nhận mẫu', '快递员将上门'),
  name_present: words('A courier comes to you', 'Nhân viên sẽ đến nhận mẫu', '快递员将上门'),
  short_description: words(
    'We have your request and call before we come.',
    'Chúng tôi đã nhận yêu cầu và sẽ gọi trước khi đến.',
    '已收到您的申请，上门前会先致电。',
  ),
  step_description: words(
    'We have your request and call before we come. Please keep the closed tube at hand.',
    'Chúng tôi đã nhận yêu cầu và sẽ gọi trước khi đến. Bạn hãy chuẩn bị sẵn ống mẫu đã đậy nắp.',
    '已收到您的申请，上门前会先致电。请备好已盖好的采样管。',
  ),
  step_description_present: words(
    'We have your request and call before we come. Please keep the closed tube at hand.',
    'Chúng tôi đã nhận yêu cầu và sẽ gọi trước khi đến. Bạn hãy chuẩn bị sẵn ống mẫu đã đậy nắp.',
    '已收到您的申请，上门前会先致电。请备好已盖好的采样管。',
  ),
};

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
