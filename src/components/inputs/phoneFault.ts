import { normalizePhone } from '../../foundation/formats/phone';
import type { TextKey } from '../../foundation/texts/keys';

const LONGEST = 15;

/** What is wrong with a number that is about to be called or sent a code. */
export function dialledFault(typed: string): TextKey | undefined {
  if (!typed) return 'please_enter_phone';
  return /^\d{6,14}$/.test(typed) && normalizePhone(typed) ? undefined : 'invalid_phone_number';
}

/** What is wrong with a national number as it was typed. Zeros alone are no number. */
export const phoneFault = (typed: string): TextKey | undefined =>
  typed && (typed.length > LONGEST || !/^\d+$/.test(typed) || !normalizePhone(typed))
    ? 'invalid_phone_number'
    : undefined;
