import { bookingStatus } from '../../foundation/constants/booking';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { t } from '../../foundation/texts/i18n';
import { watchUser } from '../request/headers';
import { outdate } from '../request/loads';
import type { RequestError } from '../request/types';
import { sessionCancelled } from './confirmed';
import { cancelAppointment } from './endpoints';
import { getBookings } from './getBookings';

interface CancelAnswer {
  is: 'cancelled' | 'failed';
  /** What to tell the user; nobody is told after having signed out. */
  message?: string;
}

async function isCancelled(id: Id): Promise<boolean> {
  const lists = await getBookings();
  return arrayFormat(lists?.done).some(
    (session) => String(session.id) === String(id) && session.status === bookingStatus.canceled,
  );
}

/** Cancels a session. When the reply doesn't say so, the lists may. */
export async function cancelSession(id: Id): Promise<CancelAnswer> {
  const isCurrentUser = watchUser();
  let answer: CancelAnswer;
  try {
    answer = { is: (await cancelAppointment(id)) ? 'cancelled' : 'failed' };
  } catch (error) {
    const { message } = error as RequestError;
    answer = (await isCancelled(id))
      ? { is: 'cancelled' }
      : { is: 'failed', message: typeof message === 'string' && message ? message : t('have_error') };
  }
  if (!isCurrentUser()) return { is: 'failed' };
  if (answer.is === 'cancelled') sessionCancelled(id);
  else outdate('sessions');
  return answer;
}
