import { phone } from './phone';

/**
 * Sizes are written for a window of 375 x 812 and stretched to the phone's. `scale` follows the height,
 * `verticleSale` the width: screens rely on exactly that.
 */
const heightRatio = phone.height / 812;
const widthRatio = phone.width / 375;

export const scale = (size: number): number => heightRatio * size;

export const verticleSale = (size: number): number => widthRatio * size;

/** Moves a size only part of the way to its scaled value. */
export const moderateScale = (size: number, factor = 0.5): number => size + (scale(size) - size) * factor;

export const percentOfWidth = (share: number): number => (phone.width * share) / 100;

export const percentOfHeight = (share: number): number => (phone.height * share) / 100;
