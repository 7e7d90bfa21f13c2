import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useReducer, useState } from 'react';
import { useDraft } from '../../components/inputs/useDraft';
import { type BookingAnswer, bookSession } from '../../core/booking/bookSession';
import { buySession } from '../../core/booking/buySession';
import { sessionBooked, timeUsed } from '../../core/booking/confirmed';
import { createAppointment, getListDuration, getListSlotV2 } from '../../core/booking/endpoints';
import { useSessions } from '../../core/booking/loads';
import type { BoughtBookingRequest, CreatedBooking } from '../../core/booking/records';
import { openFor } from '../../core/navigation/openFor';
import type { BookingParams } from '../../core/navigation/params/booking';
import { cancelPayment } from '../../core/payments/cancelPayment';
import { paymentEnded, paymentMade, paymentsChanged } from '../../core/payments/confirmed';
import { payBy } from '../../core/payments/payBy';
import { isTransfer, paymentMethods, validMethod } from '../../core/payments/paymentMethods';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { PaymentStatus } from '../../foundation/constants/commerce';
import { useFormats } from '../../foundation/formats/useFormats';
import { type Id, sameId } from '../../foundation/id';
import { logEvent } from '../../foundation/logEvent';
import { FULL_WINDOW, showAlert, showConfirm, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { useListener } from '../channel/useListener';
import { reportsQuery, summaryOf, takingPart, wantedOf } from '../wizard/plan';
import { tellUnclear } from '../wizard/showBookings';
import { useChannels, useSlots } from '../wizard/useOffers';
import { boughtBody, paidSlotQuery, planOf } from './paidRequests';
import { canBook, isBought, paidReducer, reportsFrom, Step, startPaid } from './paidWizard';
import ViewBookingSuccess, { backHome, openPayment } from './ViewBookingSuccess';

const {
  BOOKING_SEND_REQUEST_CREATE_APPOINTMENT: SENT,
  BOOKING_CREATE_APPOINTMENT_FAILED: FAILED,
  BOOKING_SEND_REQUEST_SUCCESS: ACCEPTED,
  BOOKING_CREATE_APPOINTMENT_SUCCESS: BOOKED,
} = AnalyticTracking.booking;

/** A session with time that the user owns or buys: its steps, what they load, and the one request that books it. */
export function usePaidBooking(params: BookingParams['ConsultationAppointmentBook']) {
  const { t } = useTexts();
  const { formatDateDisplay } = useFormats();
  const screen = useContext(NavigationContext);
  const currency = useMultiCurrency();
  const people = useSessions();
  const lists = people.content;
  const [first] = useState(() => startPaid(params, lists));
  const [wizard, dispatch] = useReducer(paidReducer, first);
  useDraft(
    `paidSession/${params?.report?.id ?? ''}`,
    {
      values: { chosen: (wizard.phase === 'booked' ? first : wizard).chosen },
      setFieldValue: (_, chosen) => dispatch({ type: 'draftCame', chosen: chosen as Id[] }),
    },
    { chosen: first.chosen },
  );
  const config = useAppSelector((state) => state.global.configData.global_config);
  const booking = useOneAtATime();
  const personId = params?.report?.customer?.id;
  const plan = planOf(wizard);
  // Whoever hears the results takes part
  const ids = takingPart(plan);
  const [listenerId] = ids.length === 1 ? ids : ids.filter((id) => sameId(id, personId));
  const listening = useListener(ids, (people) => people.find(({ id }) => sameId(id, listenerId)), wizard.channel);
  const methods = paymentMethods(currency, wizard.duration?.price ?? 0);
  const method = isBought(wizard) ? validMethod(methods, wizard.method) : undefined;
  const option = methods.find(({ type }) => type === method);

  useEffect(() => {
    if (lists) dispatch({ type: 'listsCame', reports: reportsFrom(lists) });
  }, [lists]);

  const about = reportsQuery(plan);
  const durations = useLoaded([about], async () => bodyOf(await getListDuration(about)), wizard.step >= Step.length);
  const channels = useChannels(plan, wizard.step >= Step.channel);
  const slots = useSlots(
    [about, wizard.duration, wizard.channel?.id, wizard.asked],
    () => getListSlotV2(paidSlotQuery(wizard, config, new Date())),
    wizard.step >= Step.slot && wizard.phase !== 'booked',
  );
  useEffect(() => {
    if (slots.content || slots.hasFailed) dispatch({ type: 'slotsCame', slots: slots.content ?? [] });
  }, [slots.content, slots.hasFailed]);

  // Whoever comes back from the payment without having paid may try again
  useEffect(() => screen?.addListener('focus', () => dispatch({ type: 'paymentLeft' })), [screen]);

  /** A message may have led elsewhere meanwhile: there nothing opens, and the lists tell. */
  const isInFront = () => screen?.isFocused() !== false;
  const showSuccess = (bookingDetail: CreatedBooking | undefined, isPaid: boolean) => {
    showFullModal(
      <ViewBookingSuccess
        bookingDetail={bookingDetail}
        channel={wizard.channel}
        familyMembers={plan.people}
        slotTime={plan.slot ?? [0, 0]}
        paymentMethod={option && { type: option.type, name: t(option.name) }}
        duration={wizard.duration}
        isPaid={isPaid}
      />,
      backHome,
      FULL_WINDOW,
    );
  };

  const log = (name: string, more?: object) =>
    logEvent(`V1_${name}`, { ...boughtBody(wizard, method, listening.listener), ...more });
  const end = (outcome: BookingAnswer['is'], message = '') => {
    dispatch({ type: 'bookEnded', outcome });
    if (outcome === 'booked' || outcome === 'signedOut') return;
    log(FAILED, { err: message });
    // Unpaid time stands in no list of bookings
    if (outcome === 'refused' || method) showAlert('', message);
    else tellUnclear(message);
  };

  const bookOwned = async () => {
    const body = boughtBody(wizard, undefined, listening.listener);
    const { is, body: detail, session, message } = await bookSession(() => createAppointment(body), wantedOf(plan));
    end(is, message);
    if (is !== 'booked') return;
    if (wizard.duration && !message) timeUsed(wizard.duration);
    sessionBooked(session ?? summaryOf(plan, detail?.id, listening.listener), true);
    log(BOOKED);
    // An earlier attempt had come through: that is what is booked now
    if (message) showAlert('', message, backHome, false);
    else if (isInFront()) showSuccess(detail, false);
  };

  const giveBack = async (paymentId: Id) => {
    const isGone = await cancelPayment(paymentId).catch(() => undefined);
    // Its own page tells how it stands
    if (isGone === undefined) return openPayment(paymentId);
    // Nobody is told after having signed out
    if (!isGone) return;
    dispatch({ type: 'slotsChanged' });
    showAlert('', t('booking.nothing_booked'));
  };
  /** The answer got lost, but the time is held: it is paid or given back before anything else is booked. */
  const settle = ({ payment_request_id: id }: CreatedBooking, sent: BoughtBookingRequest) => {
    dispatch({ type: 'bookEnded', outcome: 'refused' });
    paymentsChanged();
    if (!id) return showAlert('', t('may_have_been_sent'));
    // The way to a gateway's page is lost with the answer
    if (!isTransfer(sent.payment_type)) return giveBack(id);
    const [pay, cancel] = [t('pay_now'), t('cancel_transaction')];
    const text = t('booking.held_unpaid', { time: formatDateDisplay(sent.start_time * 1000) });
    showConfirm(
      '',
      text,
      pay,
      cancel,
      (label) => (label === pay ? openPayment(id) : booking.run(() => giveBack(id))),
      false,
    );
  };

  const buy = async (type: string) => {
    const body = boughtBody(wizard, type, listening.listener);
    const { is, body: held, text, earlier } = await buySession(body);
    if (earlier) return settle(earlier.body, earlier.sent);
    if (is !== 'accepted') return end(is === 'ended' ? 'signedOut' : is, text);
    if (held?.isFound) return settle(held, body);
    log(ACCEPTED);
    const { payment_request_id: id, payment_request_data: payment } = held ?? {};
    const uuid = payment?.payment_data?.uuid;
    if (id) {
      const { price, price_by_currencies } = wizard.duration ?? {};
      const due = { amount: price, amount_by_currencies: price_by_currencies, pending_appointment: held?.id };
      paymentMade({ ...due, id, uuid, payment_type: type, status: PaymentStatus.NEW });
    }
    if (!payment || isTransfer(type)) {
      end('booked');
      if (isInFront()) showSuccess(held, false);
      return;
    }
    if (!uuid) return settle(held ?? {}, body);
    dispatch({ type: 'bookEnded', outcome: 'paying' });
    // Whoever comes back may try again
    if (!isInFront()) return id && cancelPayment(id).catch(() => undefined);
    const page = { uuid, payment_data: payment, payment_type: type, payment_request_id: id ?? undefined };
    void openFor('CheckoutScreen', page).then((request) => {
      if (request?.status !== PaymentStatus.PAID) return;
      dispatch({ type: 'paid' });
      paymentEnded(request);
      sessionBooked(summaryOf(plan, held?.id, listening.listener), true);
      showSuccess(held, true);
      log(BOOKED);
    });
  };

  const book = () => {
    log(SENT);
    dispatch({ type: 'bookPressed' });
    return method ? payBy(method, () => buy(method)) : bookOwned();
  };

  return {
    wizard,
    dispatch,
    /** What the steps let the customer choose from. */
    durations,
    channels,
    slots,
    canBook: canBook(wizard, slots.content) && (!isBought(wizard) || method !== undefined),
    listening,
    methods,
    method,
    /** The chosen way to pay, as its row tells it. */
    option: option && { ...option, title: t(option.name) },
    currency,
    people,
    next: () => {
      if (wizard.step === 0 && listening.people.hasFailed) listening.people.reload();
      dispatch({ type: 'next' });
    },
    book: () => booking.run(book),
  };
}
