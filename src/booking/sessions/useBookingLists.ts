import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSessions } from '../../core/booking/loads';
import type { Appointment, Bookings } from '../../core/booking/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { sameId } from '../../foundation/id';
import type { ListedSession } from '../sessionDetail/sessionDetailRules';

const NOTHING: Bookings = {};

/** A session as it stands by now, if it still does. */
function listedIn({ incoming, done }: Bookings, { id }: Appointment): ListedSession | undefined {
  const isIt = (session: Appointment) => sameId(session.id, id);
  const upcoming = arrayFormat(incoming).find(isIt);
  return upcoming ? { ...upcoming, scheduled: true } : arrayFormat(done).find(isIt);
}

/** What is booked and what can be, and the session that is looked at. */
export function useBookingLists() {
  const sessions = useSessions();
  const lists = sessions.content ?? NOTHING;
  const [chosen, setChosen] = useState<Appointment>();
  const [isOpen, setOpen] = useState(false);
  // A push message may open another page
  if (!useIsFocused() && isOpen) setOpen(false);

  const show = (session: Appointment) => {
    setChosen(session);
    setOpen(true);
  };
  // The counsellor may move or cancel it while somebody reads
  const session = chosen && listedIn(lists, chosen);
  return {
    sessions,
    lists,
    detail: chosen && { session: session ?? chosen, isOpen: isOpen && Boolean(session), onClose: () => setOpen(false) },
    show,
  };
}
