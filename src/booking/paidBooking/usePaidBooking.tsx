import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useReducer } from 'react';
import { bookingRoute } from '../../core/booking/bookingRoute';
import { bookSession } from '../../core/booking/bookSession';
import { createAppointment } from '../../core/booking/endpoints';
import type { CreatedBooking } from '../../core/booking/records';
import { useBookings } from '../../core/booking/useBookings';
import { actionGetPendingTransaction } from '../../core/cart/cartSlice';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { BookingParams } from '../../core/navigation/params/booking';
import { paymentMethods, validMethod } from '../../core/payments/paymentMethods';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useAppDispatch } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { logEvent } from '../../foundation/logEvent';
import { FULL_WINDOW, showAlert, showConfirm, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { useListener } from '../channel/useListener';
import { bookingBody, participants, wantedOf } from './paidRequests';
import { isBought, paidReducer, reportsFrom, startPaid } from './paidWizard';
import { usePaidLists } from './usePaidLists';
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
  const { run } = useOneAtATime();
  const personId = params?.report?.customer?.id;
  // Whoever hears the results takes part
  const isListening = participants(wizard).some(({ customer }) => customer?.id === personId);
  const listening = useListener((people) => people.find(({ id }) => isListening && id === personId), wizard.channel);
  const methods = paymentMethods(currency, wizard.duration?.price ?? 0);
  const method = isBought(wizard) ? validMethod(methods, wizard.method) : undefined;

  useEffect(() => dispatch({ type: 'listsCame', reports: reportsFrom(lists) }), [lists]);

  usePaidLists(wizard, dispatch);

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
    people,
    next: () => {
      if (wizard.step === 0 && listening.hasFailed) listening.reload();
      dispatch({ type: 'next' });
    },
    book: () => run(book),
  };
}
