import { sendAnswer } from '../../core/answers/sendAnswer';
import { findSession, type Wanted } from '../../core/booking/findSession';
import { getBookings } from '../../core/booking/loads';
import type { ConsultationQuestions } from '../../core/booking/records';
import { responseSuccess } from '../../core/request/reply';
import type { Id } from '../../foundation/id';

/** Questions for a session that is booked. */
export interface Written {
  /** Not every reply to a booking names it: then the lists do. */
  id?: Id;
  wanted: Wanted;
  questions: ConsultationQuestions['questions'];
}

const ATTEMPTS = 2;

async function idOfBooked(wanted: Wanted): Promise<Id | undefined> {
  const lists = await getBookings();
  return lists && findSession(lists, wanted)?.id;
}

/** Gives back what hasn't arrived. Once the session's id is known the questions are kept, and go out again by themselves. */
export async function sendQuestions(written: Written): Promise<Written | undefined> {
  const { wanted, questions } = written;
  if (!questions.length) return undefined;
  const id = written.id ?? (await idOfBooked(wanted));
  // Nobody would answer questions that belong to no session
  if (id === undefined) return written;
  // One record for all attempts: the newest kept one is the one that gets settled
  const post = { form: 'sessionQuestions', appointment_id: id, questions } as const;
  for (let attempt = 0; attempt < ATTEMPTS; attempt += 1) {
    const reply = await sendAnswer(post).catch(() => undefined);
    if (responseSuccess(reply)) return undefined;
  }
  return { ...written, id };
}
