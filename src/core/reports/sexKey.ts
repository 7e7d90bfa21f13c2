import type { TextKey } from '../../foundation/texts/keys';

const keys: Partial<Record<number, TextKey>> = { 1: 'male', 2: 'female', 3: 'unspecified' };

export const sexKey = (gender: number | null | undefined): TextKey | undefined => keys[gender ?? 0];
