import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

const LARGE = scale(18);
const SMALL = scale(16);
/** Beside the arrow. */
const EDGE = percentOfWidth(14);

/** About as wide as a letter on average, as a share of its size. Chinese signs are as wide as high. */
const LETTER = 0.56;
const widthOf = (title: string, size: number) =>
  [...title].reduce((sum, sign) => sum + (sign >= '\u2e80' ? 1 : LETTER), 0) * size;

/** A title that is too long for its room gets smaller before it is cut. */
export const titleSize = (title: string, width: number): number => (widthOf(title, LARGE) <= width ? LARGE : SMALL);

/**
 * Where a title stands, and how large. It is centred in the window as long as it fits there, then it takes all the room
 * between the arrow and what stands at the right, and at last it gets smaller.
 */
export function titleRoom(title: string, rightWidth: number) {
  const right = Math.max(EDGE, rightWidth);
  const centred = Dimens.screenWidth - 2 * right;
  const isCentred = widthOf(title, LARGE) <= centred;
  const width = isCentred ? centred : Dimens.screenWidth - EDGE - right;
  return {
    box: { left: isCentred ? right : EDGE, width },
    fontSize: titleSize(title, width),
  };
}
