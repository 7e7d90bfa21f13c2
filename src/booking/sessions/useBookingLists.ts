import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { actionGetListBooking } from '../../core/booking/bookingSlice';
import type { Appointment } from '../../core/booking/records';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { ListedSession } from '../sessionDetail/sessionDetailRules';

/** The stored lists of bookings, loaded anew when the page opens, and the session that is looked at. */
export function useBookingLists() {
  const dispatch = useAppDispatch();
  const lists = useAppSelector((state) => state.booking.booking);
  const hasFailed = useAppSelector((state) => state.booking.hasFailed);
  const [session, setSession] = useState<ListedSession>();
  const [isOpen, setOpen] = useState(false);
  // A push message may open another page
  if (!useIsFocused() && isOpen) setOpen(false);
  const hasLists = lists.incoming !== undefined;

  const reload = () => dispatch(actionGetListBooking());
  useEffect(() => {
    dispatch(actionGetListBooking());
  }, [dispatch]);

  const show = (chosen: ListedSession) => {
    setSession(chosen);
    setOpen(true);
  };
  return {
    lists,
    isLoading: !hasLists && !hasFailed,
    hasFailed: !hasLists && hasFailed,
    reload,
    detail: session && { session, isOpen, onClose: () => setOpen(false) },
    showUpcoming: (chosen: Appointment) => show({ ...chosen, scheduled: true }),
    showPast: (chosen: Appointment) => show(chosen),
  };
}
