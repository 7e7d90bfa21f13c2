import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { useDraft } from '../../components/inputs/useDraft';
import { type BookingAnswer, bookSession } from '../../core/booking/bookSession';
import { sessionBooked, sessionMoved } from '../../core/booking/confirmed';
import {
  createBooking,
  createFamilyBooking,
  getListSlot,
  getListSlotV2,
  reScheduledConsultant,
} from '../../core/booking/endpoints';
import { useSessions } from '../../core/booking/loads';
import type { Appointment, CreatedBooking } from '../../core/booking/records';
import { sessionReports } from '../../core/booking/sessionReports';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { goHome } from '../../core/navigation/openers';
import type { FreeBookingParams } from '../../core/navigation/params/booking';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useAppSelector } from '../../core/store/hooks';
import { showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { useListener } from '../channel/useListener';
import { familyBody, summaryOf, takingPart, timesOf, wantedOf } from '../wizard/plan';
import { showBookings, tellUnclear } from '../wizard/showBookings';
import { useChannels, useSlots } from '../wizard/useOffers';
import { LONGEST, lengthOf } from './freeLength';
import { freeSlotQuery, personBody, planOf, preferredListener, questionsAbout, rescheduleBody } from './freeRequests';
import { backOf, type Choice, choiceOf, freeReducer, startFree } from './freeWizard';
import { sendQuestions, type Written } from './sendQuestions';

interface Booked {
  session: Appointment;
  /** Told in the dialog, when it isn't what was asked for just now. */
  message?: string;
  /** Written for the session, and not arrived yet. */
  unsent?: Written;
}

/** Each opening has its own: what was begun about one report isn't there for another. */
const draftName = ({ type_of_consultation, infoSession, dataReport, testReportIds }: FreeBookingParams): string =>
  ['session', type_of_consultation, infoSession?.id, dataReport?.customer?.id, testReportIds].join('/');

/** A session without payment: its steps, what they load, and the one request that books or moves it. */
export function useFreeBooking(params: FreeBookingParams = {}) {
  const { t } = useTexts();
  const people = useSessions();
  const lists = people.content;
  const [first] = useState(() => startFree(params, lists));
  const [wizard, dispatch] = useReducer(freeReducer, first);
  useDraft(
    draftName(params),
    {
      values: { choice: choiceOf(wizard.phase === 'booked' ? first : wizard) },
      setFieldValue: (_, choice) => dispatch({ type: 'draftCame', choice: choice as Choice }),
    },
    { choice: choiceOf(first) },
  );
  const [booked, setBooked] = useState<Booked>();
  const { run, isBusy } = useOneAtATime();
  const { step, moved, channel, asked, isForQuestions } = wizard;
  const plan = planOf(wizard);
  const listening = useListener(takingPart(plan), (people) => preferredListener(plan, people), channel);

  useEffect(() => {
    if (lists) dispatch({ type: 'listsCame', lists });
  }, [lists]);

  const config = useAppSelector((state) => state.global.configData.global_config);
  const channels = useChannels(plan, step !== 'reports' && !moved);
  const slots = useSlots(
    [plan.people, channel?.id, asked],
    () => (isForQuestions ? getListSlot : getListSlotV2)(freeSlotQuery(wizard, config, new Date())),
    step === 'slot',
  );
  useEffect(() => {
    if (slots.content) dispatch({ type: 'slotsCame', slots: slots.content });
  }, [slots.content]);

  const isLongest = (lengthOf(wizard) ?? 0) >= LONGEST;
  const warn = useEffectEvent(() => showAlert('', t('booking.maximum_session_length')));
  useEffect(() => {
    if (isLongest) warn();
  }, [isLongest]);

  const wanted = { ...wantedOf(plan), isMove: moved !== undefined };
  const send = () => {
    const { listener } = listening;
    if (moved) return reScheduledConsultant(moved.id, rescheduleBody(plan)) as ReturnType<typeof createBooking>;
    return plan.isFamily ? createFamilyBooking(familyBody(plan, listener)) : createBooking(personBody(plan, listener));
  };

  /** What every screen may show from now on, whether or not the lists can be read again. */
  const confirm = ({ body, session }: BookingAnswer<CreatedBooking>): Appointment => {
    if (moved) {
      const times = session ?? timesOf(plan);
      sessionMoved(moved.id, times);
      return { ...moved, ...times };
    }
    const booked = session ?? summaryOf(plan, body?.id, listening.listener);
    sessionBooked(booked);
    return booked;
  };
  /** The questions go with the session that is booked, which may be an earlier one. */
  const finish = async (answer: BookingAnswer<CreatedBooking>): Promise<Booked> => {
    const session = confirm(answer);
    const ids = sessionReports(session).map(({ id }) => id);
    const questions = isForQuestions && !moved ? questionsAbout(wizard, ids) : [];
    const id = session.id === '' ? undefined : session.id;
    const unsent = await sendQuestions({ id, wanted, questions });
    return { session, message: answer.message, unsent };
  };

  const leave = () => {
    const { unsent } = booked ?? {};
    // Those that have no session yet are kept nowhere else; the others go out by themselves
    if (unsent && unsent.id === undefined) void sendQuestions(unsent);
  };

  return {
    wizard,
    dispatch,
    listening,
    /** What can be chosen in the later steps. */
    channels,
    slots,
    booked,
    /** The lists that name who can take part. */
    people,
    next: () => {
      if (step === 'reports' && listening.people.hasFailed) listening.people.reload();
      dispatch({ type: 'next' });
    },
    back: () => {
      if (backOf(wizard) === 'leave') NavigationHelper.goBack();
      else dispatch({ type: 'back' });
    },
    book: () =>
      run(async (isWanted) => {
        dispatch({ type: 'bookPressed' });
        const answer = await bookSession(send, wanted);
        if (answer.is === 'booked') setBooked(await finish(answer));
        dispatch({ type: 'bookEnded', outcome: answer.is });
        if (!answer.message || answer.is === 'booked' || !isWanted()) return;
        if (answer.is === 'refused') showAlert('', answer.message);
        else tellUnclear(answer.message);
      }),
    isSendingQuestions: isBusy,
    sendQuestionsAgain: () =>
      run(async () => {
        if (booked?.unsent) setBooked({ ...booked, unsent: await sendQuestions(booked.unsent) });
      }),
    /** Both ways out of the success dialog. */
    showBookings: () => {
      leave();
      showBookings();
    },
    finish: () => {
      leave();
      // Below the wizard may lie the page that asked for the type of session
      if (params.fromHome) goHome();
      else NavigationHelper.goBack();
    },
  };
}
