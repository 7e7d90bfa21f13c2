import { useState } from 'react';
import { cancelSession } from '../../core/booking/cancelSession';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { showAlert } from '../../foundation/popup';
import type { ListedSession } from './sessionDetailRules';

/** Moves a session, or cancels it after a question. A session that is fixed gets a notice in place of both. */
export function useSessionDetail(session: ListedSession, close: () => void) {
  const [isAsking, setAsking] = useState(false);
  const { isBusy, run } = useOneAtATime();
  const isChangeable = session.can_cancel_or_reschedule === true;

  const closeAll = () => {
    setAsking(false);
    close();
  };

  return {
    isChangeable,
    isAsking,
    ask: () => setAsking(true),
    hideQuestion: () => {
      if (!isBusy) setAsking(false);
    },
    reschedule: () => {
      if (!isChangeable) return setAsking(true);
      closeAll();
      NavigationHelper.navigate('AppointmentBooking', {
        dataReport: session,
        infoSession: session,
        isReschedule: true,
        familyBooking: session.is_family,
        type_of_consultation: session.type_of_consultation,
      });
    },
    isCancelling: isBusy,
    cancel: () =>
      run(async () => {
        const { message } = await cancelSession(session.id);
        closeAll();
        if (message) showAlert('', message);
      }),
  };
}
