import { sendAnswer } from '../../core/answers/sendAnswer';
import type { Wanted } from '../../core/booking/findSession';
import { findSession } from '../../core/booking/findSession';
import { getBookings } from '../../core/booking/getBookings';
import type { ConsultationQuestions } from '../../core/booking/records';
import { responseSuccess } from '../../core/request/reply';
import type { Id } from '../../foundation/id';

const ATTEMPTS = 2;

/** The id of a session that was booked without one in the reply. */
export async function idOfBooked(wanted: Wanted): Promise<Id | undefined> {
  const lists = await getBookings();
  return lists && findSession(lists, wanted)?.id;
}

/** Whether the questions have arrived. Those that haven't are kept, and go out again by themselves. */
export async function sendQuestions(questions: ConsultationQuestions): Promise<boolean> {
  // One record for all attempts: the newest kept one is the one that gets settled
  const post = { form: 'sessionQuestions', ...questions } as const;
  for (let attempt = 0; attempt < ATTEMPTS; attempt += 1) {
    const reply = await sendAnswer(post).catch(() => undefined);
    if (responseSuccess(reply)) return true;
  }
  return false;
}
