import { bookingStatus } from '../../foundation/constants/booking';
import { arrayFormat } from '../../foundation/formats/lists';
import { type Id, sameId } from '../../foundation/id';
import { t } from '../../foundation/texts/i18n';
import { watchUser } from '../request/headers';
import { outdate } from '../request/loads';
import { writeResult } from '../request/writeResult';
import { sessionCancelled } from './confirmed';
import { cancelAppointment } from './endpoints';
import { getBookings } from './loads';

interface CancelAnswer {
  is: 'cancelled' | 'failed';
  /** What to tell the user; nobody is told after having signed out. */
  message?: string;
}

/** When the reply doesn't say so, the lists may. */
async function attempt(id: Id): Promise<CancelAnswer> {
  const { is, text } = await writeResult(cancelAppointment(id));
  if (is === 'accepted') return { is: 'cancelled' };
  if (is === 'ended') return { is: 'failed' };
  const lists = await getBookings();
  const isCancelled = arrayFormat(lists?.done).some(
    (session) => sameId(session.id, id) && session.status === bookingStatus.canceled,
  );
  if (isCancelled) return { is: 'cancelled' };
  return { is: 'failed', message: is === 'unclear' && !lists ? t('may_have_been_sent') : text };
}

export async function cancelSession(id: Id): Promise<CancelAnswer> {
  const isCurrentUser = watchUser();
  const answer = await attempt(id);
  if (!isCurrentUser()) return { is: 'failed' };
  if (answer.is === 'cancelled') sessionCancelled(id);
  else outdate('sessions');
  return answer;
}
