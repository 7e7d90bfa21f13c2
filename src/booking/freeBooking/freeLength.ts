import { minutesFor } from '../../core/booking/sessionReports';
import type { TextKey } from '../../foundation/texts/keys';
import { chosenReports, type FreeWizard } from './freeWizard';

/** The service's longest session, in minutes. */
export const LONGEST = 180;

export const lengthOf = (wizard: FreeWizard): number | undefined =>
  minutesFor(chosenReports(wizard), wizard.isForQuestions);

/** The sentence on how long the session will be, if that is known; `minutes` stands in it where it names them. */
export function lengthSentence(wizard: FreeWizard): { key: TextKey; minutes: number } | undefined {
  const minutes = lengthOf(wizard);
  if (minutes === undefined) return undefined;
  const sentence = (key: TextKey) => ({ key, minutes });
  if (wizard.isFamily) {
    if (minutes > LONGEST) return sentence('booking.maximum_family_session');
    return sentence(minutes ? 'booking.your_family_session_will_be' : 'booking.family_session_length_will_adjusted');
  }
  if (minutes >= LONGEST) return sentence('booking.maximum_session');
  if (wizard.step === 'slot') return sentence('booking.your_consultation_session');
  return sentence(minutes ? 'booking.your_session_will_be' : 'booking.session_length_will_adjusted');
}
