import type { GeneTestState } from '../../core/profiles/records';
import { arrayFormat } from '../../foundation/formats/lists';

type Steps = readonly GeneTestState[];

const DOTS = 5;
const DEFAULT_TOTAL = 9;

/** Where the sample is, as a place in the list. When eight steps are done, the ninth one is under way. */
export function currentStep(steps: Steps): number {
  const reached = steps.filter(({ active }) => active).length - 1;
  return Math.min(Math.max(reached === 7 ? 8 : reached, 0), Math.max(steps.length - 1, 0));
}

export const totalSteps = (most?: number): number => most || DEFAULT_TOTAL;

/** The picture of a step, drawn for the person's gender. */
export const stepPicture = ({ images, active }: GeneTestState, gender?: number): string | undefined =>
  arrayFormat(images).findLast(
    ({ role, status }) => role === gender && status !== 3 && (status === 1) === Boolean(active),
  )?.image;

function activeDot(shown: number, total: number): number {
  if (shown <= 2) return shown;
  if (shown <= total - 3) return 2;
  return shown === total - 2 ? 3 : 4;
}

function dotSize(dot: number, shown: number, total: number): number {
  if (shown <= 1) {
    const distance = Math.abs(dot - shown);
    if (distance === 0) return 6;
    return distance <= 2 ? 5 : 4;
  }
  if (shown <= total - 2) return [3, 5, 6, 5, 3][dot] ?? 3;
  const rest = shown === total - 1 ? total - 1 - 2 * dot : total - dot;
  if (rest <= Math.round(total / 2)) return 6;
  return rest <= total - 2 ? 5 : 4;
}

/** Five dots stand for any number of steps: those near the shown one are larger. */
export const dotsOf = (shown: number, total: number, count = DOTS) =>
  Array.from({ length: count }, (_, dot) => ({
    size: dotSize(dot, shown, total),
    isActive: dot === activeDot(shown, total),
  }));
