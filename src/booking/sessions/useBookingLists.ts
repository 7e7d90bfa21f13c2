import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSessions } from '../../core/booking/loads';
import type { Appointment, Bookings } from '../../core/booking/records';
import type { ListedSession } from '../sessionDetail/sessionDetailRules';

const NOTHING: Bookings = {};

/** What is booked and what can be, and the session that is looked at. */
export function useBookingLists() {
  const sessions = useSessions();
  const [session, setSession] = useState<ListedSession>();
  const [isOpen, setOpen] = useState(false);
  // A push message may open another page
  if (!useIsFocused() && isOpen) setOpen(false);

  const show = (chosen: ListedSession) => {
    setSession(chosen);
    setOpen(true);
  };
  return {
    sessions,
    lists: sessions.content ?? NOTHING,
    detail: session && { session, isOpen, onClose: () => setOpen(false) },
    showUpcoming: (chosen: Appointment) => show({ ...chosen, scheduled: true }),
    showPast: (chosen: Appointment) => show(chosen),
  };
}
