import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { Appointment } from '../../core/booking/records';
import { useBookings } from '../../core/booking/useBookings';
import type { ListedSession } from '../sessionDetail/sessionDetailRules';

/** The stored lists of bookings, loaded anew when the page opens, and the session that is looked at. */
export function useBookingLists() {
  const bookings = useBookings({ isFresh: true });
  const [session, setSession] = useState<ListedSession>();
  const [isOpen, setOpen] = useState(false);
  // A push message may open another page
  if (!useIsFocused() && isOpen) setOpen(false);

  const show = (chosen: ListedSession) => {
    setSession(chosen);
    setOpen(true);
  };
  return {
    ...bookings,
    detail: session && { session, isOpen, onClose: () => setOpen(false) },
    showUpcoming: (chosen: Appointment) => show({ ...chosen, scheduled: true }),
    showPast: (chosen: Appointment) => show(chosen),
  };
}
