/*
 * Turns a step of the older model into the row that the older timeline draws, with its state as
 * one of three numbers.
 */
import type { GeneTestState } from '../../core/profiles/records';

export const StepState = { done: 1, doing: 2, waiting: 3 } as const;

export interface TrackingRow {
  text?: string;
  state: (typeof StepState)[keyof typeof StepState];
  des?: string;
  short_text?: string;
  date?: string;
  /** Shows the description. */
  isSelected: boolean;
}

/**
 * Any status not listed, also a missing one, counts as done.
 */
const states: Record<string, TrackingRow['state'] | undefined> = { DOING: StepState.doing, PENDING: StepState.waiting };

/**
 * The names shift: the step's `short_text` is shown as the date, and the row's own `short_text`
 * comes from `state_short_detail`.
 */
export const olderRow = ({ state, status = '', ...step }: GeneTestState): TrackingRow => ({
  text: state?.name,
  state: states[status] ?? StepState.done,
  des: step.long_text,
  short_text: step.state_short_detail,
  date: step.short_text,
  isSelected: false,
});
