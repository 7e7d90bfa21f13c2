import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useReducer } from 'react';
import { bookingRoute } from '../../core/booking/bookingRoute';
import { actionGetListBooking } from '../../core/booking/bookingSlice';
import { bookSession } from '../../core/booking/bookSession';
import { createAppointment, getChannelSession, getListDuration, getListSlotV2 } from '../../core/booking/endpoints';
import type { CreatedBooking } from '../../core/booking/records';
import { actionGetPendingTransaction } from '../../core/cart/cartSlice';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { alertError } from '../../core/navigation/openers';
import type { BookingParams } from '../../core/navigation/params/booking';
import { paymentMethods, validMethod } from '../../core/payments/paymentMethods';
import type { Reply } from '../../core/request/types';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { bodyOf } from '../../foundation/access';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { logEvent } from '../../foundation/logEvent';
import { FULL_WINDOW, showAlert, showConfirm, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { useListener } from '../channel/useListener';
import { bookingBody, participants, reportsQuery, slotQuery, wantedOf } from './paidRequests';
import { isBought, type ListName, type PaidWizard, paidReducer, reportsFrom, startPaid } from './paidWizard';
import ViewBookingSuccess, { backHome, isTransfer } from './ViewBookingSuccess';

const {
  BOOKING_SEND_REQUEST_CREATE_APPOINTMENT: SENT,
  BOOKING_CREATE_APPOINTMENT_FAILED: FAILED,
  BOOKING_SEND_REQUEST_SUCCESS: ACCEPTED,
  BOOKING_CREATE_APPOINTMENT_SUCCESS: BOOKED,
} = AnalyticTracking.booking;

/** The body, or an error that says why there is none. Whoever has signed out meanwhile is told nothing. */
async function contentOf<T>(request: Promise<Reply<T> | undefined>): Promise<T> {
  const reply = await request;
  const body = bodyOf(reply);
  if (body === undefined) throw reply && { message: (reply.data as { message?: string } | undefined)?.message };
  return body;
}

/** A session with time that the user owns or buys: its steps, what they load, and the one request that books it. */
export function usePaidBooking(params: BookingParams['ConsultationAppointmentBook']) {
  const { t } = useTexts();
  const dispatchToStore = useAppDispatch();
  const screen = useContext(NavigationContext);
  const currency = useMultiCurrency();
  const lists = useAppSelector((state) => state.booking.booking);
  const hasFailed = useAppSelector((state) => state.booking.hasFailed);
  const config = useAppSelector((state) => state.global.configData.global_config);
  const [wizard, dispatch] = useReducer(paidReducer, undefined, () => startPaid(params, lists));
  const { run } = useOneAtATime();
  const personId = params?.report?.customer?.id;
  const listening = useListener((people) => people.find(({ id }) => personId !== undefined && id === personId));
  const methods = paymentMethods(currency, wizard.duration?.price ?? 0);
  const method = isBought(wizard) ? validMethod(methods, wizard.method) : undefined;

  // Opened by a link, before the lists have come
  const hasLists = lists.incoming !== undefined;
  const reloadLists = () => dispatchToStore(actionGetListBooking());
  const begin = useEffectEvent(() => {
    if (!hasLists) reloadLists();
  });
  useEffect(() => begin(), []);
  useEffect(() => dispatch({ type: 'listsCame', reports: reportsFrom(lists) }), [lists]);

  const load = useEffectEvent(async (list: ListName, loadRun: number) => {
    const requests = {
      durations: () => contentOf(getListDuration(reportsQuery(wizard))),
      channels: async () => arrayFormat((await contentOf(getChannelSession(reportsQuery(wizard)))).results),
      slots: async () => arrayFormat(await contentOf(getListSlotV2(slotQuery(wizard, config, new Date())))),
    };
    try {
      const content = await requests[list]();
      dispatch({ type: 'loadEnded', list, run: loadRun, content } as Parameters<typeof dispatch>[0]);
    } catch (error) {
      if (error && isWaitedFor(list, loadRun)) alertError(error);
      dispatch({ type: 'loadEnded', list, run: loadRun });
    }
  });
  const isWaitedFor = useEffectEvent((list: ListName, loadRun: number) => {
    const current = wizard[list];
    return current.is === 'loading' && current.run === loadRun;
  });
  const { list: waiting, run: waitingRun } = underWay(wizard);
  useEffect(() => {
    if (waiting) load(waiting, waitingRun);
  }, [waiting, waitingRun]);

  // Whoever comes back from the payment without having paid may try again
  const comeBack = useEffectEvent(() => {
    if (wizard.phase === 'paying') dispatch({ type: 'paymentLeft' });
  });
  useEffect(() => screen?.addListener('focus', () => comeBack()), [screen]);

  const showSuccess = (bookingDetail: CreatedBooking | undefined, isPaid: boolean) => {
    const name = methods.find(({ type }) => type === method)?.name;
    showFullModal(
      <ViewBookingSuccess
        bookingDetail={bookingDetail}
        channel={wizard.channel}
        familyMembers={participants(wizard)}
        slotTime={wizard.slot ?? [0, 0]}
        paymentMethod={method && name && { type: method, name: t(name) }}
        duration={wizard.duration}
        isPaid={isPaid}
      />,
      backHome,
      FULL_WINDOW,
    );
  };

  const tellUnclear = (message: string) => {
    const [view, close] = [t('view_all_your_bookings'), t('close')];
    showConfirm('', message, view, close, (label) => {
      if (label !== view) return;
      NavigationHelper.goBack();
      NavigationHelper.navigate(bookingRoute());
    });
  };

  const book = async () => {
    const body = bookingBody(wizard, method, listening.listener);
    const log = (name: string, more?: object) => logEvent(`V1_${name}`, { ...body, ...more });
    log(SENT);
    dispatch({ type: 'bookPressed' });
    const { is, body: detail, message = '' } = await bookSession(() => createAppointment(body), wantedOf(wizard));
    if (method && is !== 'signedOut') dispatchToStore(actionGetPendingTransaction());

    const payment = detail?.payment_request_data;
    const uuid = payment?.payment_data?.uuid;
    const mustPay = is === 'booked' && payment && method && !isTransfer(method);
    if (mustPay && uuid) {
      dispatch({ type: 'bookEnded', outcome: 'paying' });
      log(ACCEPTED);
      NavigationHelper.navigate('CheckoutScreen', {
        uuid,
        payment_data: payment,
        payment_type: method,
        payment_request_id: detail.payment_request_id ?? undefined,
        callBackSuccess: () => {
          dispatch({ type: 'paid' });
          showSuccess(detail, true);
          log(BOOKED);
        },
      });
      return;
    }
    const outcome = mustPay ? 'unclear' : is;
    dispatch({ type: 'bookEnded', outcome });
    if (outcome === 'booked') {
      // An earlier attempt had come through: that is what is booked now
      if (message) showAlert('', message, backHome, false);
      else showSuccess(detail, false);
      log(method ? ACCEPTED : BOOKED);
    } else if (outcome !== 'signedOut') {
      log(FAILED, { err: message });
      if (outcome === 'refused') showAlert('', message);
      else tellUnclear(message || t('booking.maybe_booked'));
    }
  };

  return {
    wizard,
    dispatch,
    listening,
    methods,
    method,
    currency,
    people: { isLoading: !hasLists && !hasFailed, hasFailed: !hasLists && hasFailed, reload: reloadLists },
    next: () => {
      if (wizard.step === 0 && listening.hasFailed) listening.reload();
      dispatch({ type: 'next' });
    },
    book: () => run(book),
  };
}

/** Only one list loads at a time. */
function underWay(wizard: PaidWizard): { list?: ListName; run: number } {
  for (const list of ['durations', 'channels', 'slots'] as const) {
    const load = wizard[list];
    if (load.is === 'loading') return { list, run: load.run };
  }
  return { run: 0 };
}
