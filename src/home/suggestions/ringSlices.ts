import type { Suggestion } from '../../core/account/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { ifKnown, readNumber } from '../../foundation/formats/missing';
import { Colors } from '../../foundation/theme/Colors';

export interface RingSlice {
  value: number;
  color: string;
}

/** Of the three nutrients, in the order in which the service names them. */
export const nutrientColors = [Colors.goldenFizz, Colors.teaGreen, Colors.carnationColor] as const;

/** The nutrients share one half of a ring; the other half is as white as the card. */
export const ringSlices = (details: Suggestion['details']): RingSlice[] => [
  ...nutrientColors.map((color, index) => ({
    value: (readNumber(arrayFormat(details)[index]?.value) ?? 0) * 50,
    color,
  })),
  { value: 50, color: Colors.white },
];

/** A share in per cent, with one decimal at most; one that is missing is not none. */
export const percentOf = (share: unknown): string => ifKnown(share, (known) => `${Math.round(known * 1000) / 10}%`);
