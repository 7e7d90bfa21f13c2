import type { ImageSourcePropType } from 'react-native';
import { Images } from '../../../foundation/theme/Images';
import type { ChartLook } from './chartModel';

interface Bubble {
  picture: ImageSourcePropType;
  width: number;
  /** From the point to the picture's upper left corner. */
  left: number;
  top: number;
  /** Where the number stands in the picture. */
  text: { left: number; top: number };
}

export const BUBBLE_HEIGHT = 40;
/** Of the part that holds the number. */
export const BODY = { width: 32, height: 28 };

const above = (distance: number, width = 45): Bubble => ({
  picture: Images.IC_BUBBLE_DOWN,
  width,
  left: -width / 2,
  top: -distance - BUBBLE_HEIGHT / 2,
  text: { left: (width - BODY.width) / 2, top: 1 },
});

const beside = (): Bubble => ({
  picture: Images.IC_BUBBLE_RIGHT,
  width: 45,
  left: 22.5,
  top: -16.5,
  text: { left: 13, top: 3 },
});

const below = (): Bubble => ({
  picture: Images.IC_BUBBLE_UP,
  width: 45,
  left: -22.5,
  top: 20,
  text: { left: 6.5, top: 5.5 },
});

/** Above this, a number over the point would cover the counts of variants. */
const ROOM_ABOVE = 84;

/** Where the number of a score stands: beside low ones, so that it stays in the chart. */
export function bubbleOf(score: number, y: number, { isTraitDetail, isTrait, isRiskScore }: ChartLook): Bubble {
  if (isTraitDetail) return above(20);
  if (isTrait) return above(20, 40);
  if (isRiskScore) return above(20);
  if (score < 3.5) return beside();
  return (score >= 4 && score < 7) || y < ROOM_ABOVE ? below() : above(35);
}
