import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { actionGetListBooking } from './bookingSlice';

/** The stored lists of sessions and bought time. `isFresh` loads them anew on opening, otherwise only if they are missing. */
export function useBookings({ isFresh = false } = {}) {
  const dispatch = useAppDispatch();
  const lists = useAppSelector((state) => state.booking.booking);
  const hasFailed = useAppSelector((state) => state.booking.hasFailed);
  const hasLists = lists.incoming !== undefined;

  const reload = () => void dispatch(actionGetListBooking());
  const begin = useEffectEvent(() => {
    if (isFresh || !hasLists) reload();
  });
  useEffect(() => begin(), []);

  return { lists, isLoading: !hasLists && !hasFailed, hasFailed: !hasLists && hasFailed, reload };
}
