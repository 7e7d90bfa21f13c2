import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useReducer } from 'react';
import { bookingRoute } from '../../core/booking/bookingRoute';
import { bookSession } from '../../core/booking/bookSession';
import { createAppointment } from '../../core/booking/endpoints';
import type { CreatedBooking } from '../../core/booking/records';
import { useBookings } from '../../core/booking/useBookings';
import { actionGetPendingTransaction } from '../../core/cart/cartSlice';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { alertError } from '../../core/navigation/openers';
import type { BookingParams } from '../../core/navigation/params/booking';
import { paymentMethods, validMethod } from '../../core/payments/paymentMethods';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { logEvent } from '../../foundation/logEvent';
import { FULL_WINDOW, showAlert, showConfirm, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { useListener } from '../channel/useListener';
import { loadOffers, loadSlots } from './paidOffers';
import { bookingBody, participants, wantedOf } from './paidRequests';
import { isBought, type PaidEvent, paidReducer, reportsFrom, Step, startPaid } from './paidWizard';
import ViewBookingSuccess, { backHome, isTransfer } from './ViewBookingSuccess';

const {
  BOOKING_SEND_REQUEST_CREATE_APPOINTMENT: SENT,
  BOOKING_CREATE_APPOINTMENT_FAILED: FAILED,
  BOOKING_SEND_REQUEST_SUCCESS: ACCEPTED,
  BOOKING_CREATE_APPOINTMENT_SUCCESS: BOOKED,
} = AnalyticTracking.booking;

/** A session with time that the user owns or buys: its steps, what they load, and the one request that books it. */
export function usePaidBooking(params: BookingParams['ConsultationAppointmentBook']) {
  const { t } = useTexts();
  const dispatchToStore = useAppDispatch();
  const screen = useContext(NavigationContext);
  const currency = useMultiCurrency();
  const { lists, ...people } = useBookings();
  const [wizard, dispatch] = useReducer(paidReducer, undefined, () => startPaid(params, lists));
  const config = useAppSelector((state) => state.global.configData.global_config);
  const booking = useOneAtATime();
  const steps = useOneAtATime();
  const personId = params?.report?.customer?.id;
  // Whoever hears the results takes part
  const isListening = participants(wizard).some(({ customer }) => customer?.id === personId);
  const listening = useListener((people) => people.find(({ id }) => isListening && id === personId), wizard.channel);
  const methods = paymentMethods(currency, wizard.duration?.price ?? 0);
  const method = isBought(wizard) ? validMethod(methods, wizard.method) : undefined;
  const option = methods.find(({ type }) => type === method);

  useEffect(() => dispatch({ type: 'listsCame', reports: reportsFrom(lists) }), [lists]);

  /** Loads for the steps. Whoever has opened another one meanwhile isn't told that it failed. */
  const load = <T,>(content: () => Promise<T>, then: (content?: T) => void) =>
    steps.run(async (isWanted) => {
      let found: T | undefined;
      try {
        found = await content();
      } catch (error) {
        if (error && isWanted()) alertError(error);
      }
      if (isWanted()) then(found);
    });
  const renewSlots = () =>
    load(
      () => loadSlots(wizard, config),
      (slots) => dispatch({ type: 'slotsCame', slots }),
    );

  // Whoever comes back from the payment without having paid may try again
  const comeBack = useEffectEvent(() => {
    if (wizard.phase !== 'paying') return;
    dispatch({ type: 'paymentLeft' });
    renewSlots();
  });
  useEffect(() => screen?.addListener('focus', () => comeBack()), [screen]);

  const showSuccess = (bookingDetail: CreatedBooking | undefined, isPaid: boolean) => {
    showFullModal(
      <ViewBookingSuccess
        bookingDetail={bookingDetail}
        channel={wizard.channel}
        familyMembers={participants(wizard)}
        slotTime={wizard.slot ?? [0, 0]}
        paymentMethod={option && { type: option.type, name: t(option.name) }}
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
      renewSlots();
      if (outcome === 'refused') showAlert('', message);
      else tellUnclear(message || t('booking.maybe_booked'));
    }
  };

  return {
    wizard,
    /** A choice in the open step; while the next one loads it stands. */
    choose: (event: PaidEvent) => {
      if (!steps.isBusy) dispatch(event);
    },
    /** A step that is done is looked at again: what loads for a later one no longer counts. */
    openCard: (step: number) => {
      if (step < Step.slot) steps.giveUp();
      else if (!wizard.slots) renewSlots();
      dispatch({ type: 'cardPressed', step });
    },
    isLoading: steps.isBusy,
    listening,
    methods,
    method,
    /** The chosen way to pay, as its row tells it. */
    option: option && { ...option, title: t(option.name) },
    currency,
    people,
    next: () => {
      if (wizard.step === 0 && listening.hasFailed) listening.reload();
      load(
        () => loadOffers(wizard, config),
        (offers) => offers && dispatch({ type: 'passed', offers }),
      );
    },
    book: () => booking.run(book),
  };
}
