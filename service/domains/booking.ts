/*
 * Offers times for consultations and books, moves and cancels them. An account keeps its
 * appointments beside two sets of report ids, one for in-depth sessions and one for questions,
 * which say what can still be booked. The booking routes all go through take, which checks the
 * reports and the time and then stores the appointment. Bought sessions use up owned time or start
 * a payment, and their reports stay bookable. Moving and cancelling change the stored appointment
 * in place.
 */
import type {
  BookableProfile,
  BookingDuration,
  BookingDurations,
  BookingRequest,
  BookingSlot,
  Bookings,
  BoughtBookingRequest,
  ConsultationMethod,
  ConsultationQuestions,
  CreatedBooking,
  FamilyBookingRequest,
  RescheduleRequest,
} from '../../src/core/booking/records';
import type { Page } from '../../src/core/request/types';
import type { TokenPurpose } from '../../src/core/session/records';
import { bookingStatus } from '../../src/foundation/constants/booking';
import { accountOf, bodyOf, type Call, notFound, Refusal, routes, tell, withId, worldOf } from '../http';
import { currencies } from '../money';
import {
  bookingsOf,
  channels,
  consultationToken,
  freeSlots,
  isTaken,
  membersOf,
  type StoredAppointment,
  sessionLength,
} from '../state/bookings';
import { itemRecord } from '../state/carts';
import { addPayment } from '../state/payments';
import { reportsOf } from '../state/people';
import { type Worded, words } from '../words';
import type { Account } from '../world';
import { started } from './payments';

const SLOT_TAKEN = words(
  'Somebody has just taken this timeslot. Please pick another one.',
  'Khung giờ này vừa có người đặt. Vui lòng chọn khung giờ khác.',
  '该时间段刚刚被预约，请选择其他时间。',
);
const REPORT_BOOKED = words(
  'A session about one of these reports is booked already.',
  'Một trong các báo cáo này đã có lịch tư vấn.',
  '其中一份报告已预约咨询。',
);
/**
 * Used for appointments that are fixed or whose status isn't scheduled any more.
 */
const TOO_LATE = words(
  'This session can no longer be changed.',
  'Buổi tư vấn này không thể thay đổi được nữa.',
  '该预约已无法更改。',
);

/**
 * Empty pieces must go before the conversion, as Number('') is 0 and would pass for a report:
 * '12,,15' gives 12 and 15, and a missing text gives an empty list.
 */
const idsOf = (text = ''): number[] => text.split(',').filter(Boolean).map(Number);

function list(c: Call) {
  const lists = bookingsOf(accountOf(c));
  const { customer_id, test_report_id } = c.req.query();
  // A filter counts only if the query has it, and with both given a profile must meet both. One
  // without reports is left out as soon as a report is asked for.
  const isAsked = ({ customer, test_reports = [] }: Worded<BookableProfile>) =>
    (!customer_id || String(customer?.id) === customer_id) &&
    (!test_report_id || test_reports.some(({ id }) => String(id) === test_report_id));
  return c.json(
    tell<Bookings>(c, {
      available: lists.available?.filter(isAsked),
      available_q_and_a: lists.available_q_and_a?.filter(isAsked),
      incoming: lists.incoming?.filter(isAsked),
      done: lists.done?.filter(isAsked),
    }),
  );
}

/**
 * Searches the user's own appointments alone, so the id of somebody else's leads nowhere.
 */
const appointmentOf = (c: Call, id: unknown = c.req.param('id')): StoredAppointment =>
  withId(accountOf(c).bookings.appointments, id);

/**
 * The outer call happens once, when a route is registered, and fixes the kind of session; the
 * function it returns handles the requests.
 */
const slots = (isForQuestions: boolean) => (c: Call) => {
  const account = accountOf(c);
  const { date = '', days_range, test_report_ids, duration_selected, rescheduling_appointment_id } = c.req.query();
  // Set only while an appointment is being moved: without the parameter no id matches, and it
  // stays undefined.
  const moved = account.bookings.appointments.find(({ id }) => String(id) === rescheduling_appointment_id);
  const bought = duration_selected && (JSON.parse(duration_selected) as BookingDuration).duration;
  // Start and end are in seconds, so an appointment of 5400 gives 90 minutes.
  const planned = moved && (moved.end - moved.start) / 60;
  // The length that was selected comes first, then that of the appointment being moved. Only
  // without either is it worked out from the reports.
  const minutes = bought || planned || sessionLength(account, idsOf(test_report_ids), isForQuestions);
  const from = new Date(date);
  // An empty or unreadable day gives an invalid Date, whose time is NaN. It has to be caught
  // before slots are computed from it.
  if (Number.isNaN(from.getTime())) throw new Refusal(400, words('Which day?', 'Ngày nào?', '哪一天？'));
  // All accounts are handed over, not only the user's, because their appointments share the same
  // timetable.
  return c.json(freeSlots(worldOf(c).accounts, from, Number(days_range), minutes, moved) satisfies BookingSlot[]);
};

/**
 * What the different booking requests have in common, so that take can serve them all. The
 * listener is optional here.
 */
type Wish = Pick<BookingRequest, 'start_time' | 'end_time' | 'consultation_method_id' | 'type_of_consultation'> & {
  customer_listen_consultation_id?: BookingRequest['customer_listen_consultation_id'];
};

/** Takes the reports out of what can be booked; those of bought time needn't be among them. */
function take(
  c: Call,
  wish: Partial<Wish>,
  members: StoredAppointment['members'],
  isFamily: boolean,
  isBought = false,
) {
  const { bookings } = accountOf(c);
  const { start_time = 0, end_time = 0 } = wish;
  const isForQuestions = wish.type_of_consultation === 'Q_AND_A';
  // Each kind of session has its own set, so booking a report for questions leaves its in-depth
  // session open.
  const offered = isForQuestions ? bookings.forQuestions : bookings.inDepth;
  const reports = members.flatMap((member) => member.reports);
  // The length is tested as well, because every is true for an empty list and a booking about
  // nothing would pass.
  if (!reports.length || !reports.every((id) => offered.has(id))) throw new Refusal(409, REPORT_BOOKED);
  // The last check before anything changes: after either refusal the sets and the appointments are
  // as they were.
  if (isTaken(worldOf(c).accounts, [start_time, end_time])) throw new Refusal(409, SLOT_TAKEN);
  // Further sessions about them can always be bought
  if (!isBought) for (const id of reports) offered.delete(id);
  // An unknown consultation method gives meeting type 0. A missing listener becomes NaN through
  // Number and then undefined, so NaN is never stored.
  const appointment: StoredAppointment = {
    id: 900_000 + worldOf(c).nextNumber(),
    start: start_time,
    end: end_time,
    members,
    isFamily,
    status: bookingStatus.scheduled,
    meeting: channels().find(({ id }) => id === wish.consultation_method_id)?.meeting_type ?? 0,
    isForQuestions,
    isFixed: false,
    listener: Number(wish.customer_listen_consultation_id) || undefined,
  };
  // The very object that was stored is returned, so a caller can still add the payment to it.
  bookings.appointments.push(appointment);
  return appointment;
}

/** What can be bought, by minutes in đồng. */
const PRICES = { 60: 450_000, 90: 650_000, 120: 850_000 };
/**
 * Builds the single item of a payment for bought time. The record of product 231 serves as a
 * template, and its price and name are replaced, since they depend on the minutes.
 */
function consultationItems(account: Account, minutes: number, amount: number) {
  const item = itemRecord(account, { id: 1, product: 231 });
  const name = words(`Consultation, ${minutes} minutes`, `Tư vấn ${minutes} phút`, `咨询，${minutes} 分钟`);
  const price = { amount, amount_by_currencies: currencies(amount), new_purchase_amount: amount };
  return { items: [{ ...item, ...price, product: { ...item.product, id: 231, name, display_name: name } }], amount };
}

/**
 * Lists the time the user owns as tracks and the time on sale as products, of which at most one is
 * recommended.
 */
function durations(c: Call): BookingDurations {
  const account = accountOf(c);
  const best = sessionLength(account, idsOf(c.req.query('test_report_ids')), false);
  const { ownedTime } = account.bookings;
  // JavaScript walks through whole-number keys in ascending order, so the offers run 60, 90, 120.
  // The search for a recommendation relies on that to find the shortest that is long enough.
  const offers = Object.entries(PRICES).map(([minutes, price]) => ({ duration: Number(minutes), price }));
  // Nobody needs to buy what is there already
  const isOwned = ownedTime.some((duration) => duration >= best);
  // If the reports need 75 minutes, 90 is recommended. If they need 150, no offer is long enough
  // and the last one, 120, is taken.
  const recommended = isOwned ? undefined : (offers.find(({ duration }) => duration >= best) ?? offers.at(-1));
  return {
    tracks: ownedTime.map((duration) => ({ duration, is_valid: true, type: 'Track' })),
    products: offers.map((offer) => ({
      ...offer,
      price_by_currencies: currencies(offer.price),
      type: 'Product',
      is_valid: true,
      is_recommended: offer === recommended,
    })),
  };
}

/** How long an unpaid booking is kept, in seconds. */
const HELD = 15 * 60;

export const booking = routes()
  .post('/api/v2/consultation-appointment/', async (c) => {
    const account = accountOf(c);
    const { ownedTime } = account.bookings;
    const wish = await bodyOf<BoughtBookingRequest>(c);
    const { duration_selected: wanted, payment_type } = wish;
    // Owned time must match exactly: somebody who owns 90 minutes can't spend them on a session of
    // 60, and the place is then -1.
    const place = ownedTime.indexOf(wanted?.duration ?? 0);
    // Undefined for a length that isn't on sale, such as 75; the next check turns that into a 404.
    const price = PRICES[wanted?.duration as keyof typeof PRICES];
    // A product needs a way to pay and a price, anything else needs owned time. This stands before
    // take, so a request that can't be paid for stores no appointment.
    if (wanted?.type === 'Product' ? !payment_type || !price : place < 0) throw notFound();
    const appointment = take(c, wish, membersOf(wish.family_members ?? []), true, true);
    // The check above has already refused a product without a payment type; testing it again lets
    // TypeScript know that it is set further down.
    if (wanted?.type !== 'Product' || !payment_type) {
      // Spent only after take has succeeded, so a slot that is gone costs the user nothing.
      // Nothing is awaited since the place was looked up, so it still points at the same entry.
      ownedTime.splice(place, 1);
      return c.json({ id: appointment.id } satisfies CreatedBooking, 201);
    }
    const { items, amount } = consultationItems(account, wanted.duration ?? 0, price ?? 0);
    const payment = addPayment(account, {
      type: payment_type,
      items,
      amount,
      appointment: appointment.id,
      // Undoes the booking. The position is looked up when this runs, because other appointments
      // may have come or gone since.
      giveBack: () => {
        const { appointments } = account.bookings;
        appointments.splice(appointments.indexOf(appointment), 1);
      },
    });
    // The uuid exists only once the payment has been added. The countdown of a pending appointment
    // finds its payment through it.
    appointment.payment = payment.uuid;
    return c.json(
      {
        id: appointment.id,
        payment_request_id: payment.id,
        payment_request_data: started(c, payment),
      } satisfies CreatedBooking,
      201,
    );
  })
  .get('/api/v1/pending-consultation-appointment/:id/', (c) => {
    const { payment } = appointmentOf(c);
    const created = accountOf(c).payments.find(({ uuid }) => uuid === payment)?.created ?? '';
    const passed = (Date.now() - Date.parse(created)) / 1000;
    // After 100.4 seconds 799.6 remain, told as 800. Once the time is over the answer stays at 0.
    return c.json({ expired_count_time: Math.max(Math.round(HELD - passed), 0) });
  })
  .get('/api/v1/consultation-appointment/search-by-user/', list)
  .get('/api/v2/consultation-appointment/search-by-user/', list)
  .get('/api/v1/consultation-method/', (c) => c.json(tell<Page<ConsultationMethod>>(c, { results: channels() })))
  .get('/api/v1/consultation-appointment/available-time/', slots(true))
  .get('/api/v2/consultation-appointment/available-time/', slots(false))
  .get('/api/v2/consultation-appointment/duration/', (c) => c.json(durations(c)))
  .get('/api/v1/booking-track/consultation/', (c) =>
    c.json(accountOf(c).bookings.ownedTime.map((duration) => ({ duration }))),
  )
  .post('/api/v1/consultation-appointment/seen-reports/', (c) => c.json({}))
  .post('/api/v1/consultation-appointment/', async (c) => {
    const wish = await bodyOf<BookingRequest>(c);
    // A single person becomes a list of one, so take needs no case of its own. The ids are
    // converted because a Set doesn't match '12' with 12.
    const member = { person: Number(wish.customer_id), reports: (wish.test_report_ids ?? []).map(Number) };
    return c.json({ id: take(c, wish, [member], false).id } satisfies CreatedBooking, 201);
  })
  .post('/api/v1/consultation-appointment/family-booking/', async (c) => {
    const wish = await bodyOf<FamilyBookingRequest>(c);
    const { id } = take(c, wish, membersOf(wish.family_members ?? []), true);
    return c.json({ id } satisfies CreatedBooking, 201);
  })
  .post('/api/v1/consultation-appointment/:id/rescheduled/', async (c) => {
    const appointment = appointmentOf(c);
    const { start_time = 0, end_time = 0 } = await bodyOf<RescheduleRequest>(c);
    // The state is checked before the time, so an appointment that can't be moved is told so even
    // if the wished slot is taken.
    if (appointment.isFixed || appointment.status !== bookingStatus.scheduled) throw new Refusal(400, TOO_LATE);
    // The appointment is handed over too, unlike in take, because it already holds a time itself.
    if (isTaken(worldOf(c).accounts, [start_time, end_time], appointment)) throw new Refusal(409, SLOT_TAKEN);
    // Only the times change; the id, members and payment stay with the same object.
    Object.assign(appointment, { start: start_time, end: end_time });
    return c.json({});
  })
  .post('/api/v1/consultation-appointment/:id/cancel-booking/', (c) => {
    const appointment = appointmentOf(c);
    const { bookings } = accountOf(c);
    if (appointment.isFixed || appointment.status !== bookingStatus.scheduled) throw new Refusal(400, TOO_LATE);
    // The appointment stays in the list with its new status instead of being removed.
    appointment.status = bookingStatus.canceled;
    const offered = appointment.isForQuestions ? bookings.forQuestions : bookings.inDepth;
    // The reports can be booked again. Those of bought sessions were never taken out, and adding
    // them to a Set once more changes nothing.
    for (const { reports } of appointment.members) for (const id of reports) offered.add(id);
    return c.json({});
  })
  .post('/api/v1/q-and-a-question/bulk-create/', async (c) => {
    const { appointment_id } = await bodyOf<ConsultationQuestions>(c);
    // Called for its check alone: the appointment must be one of the user's own.
    appointmentOf(c, appointment_id);
    return c.json({}, 201);
  })
  .post('/api/v1/user-profile/:id/reject-q-and-a/', (c) => {
    accountOf(c).freeQuestions = 'declined';
    return c.json({});
  })
  .post('/api/v1/gene-auth/token-verify/', async (c) => {
    const { token } = await bodyOf<{ token: string }>(c);
    const world = worldOf(c);
    // The token itself says whose account is meant, so this searches all accounts instead of
    // asking for the signed-in one.
    const owner = world.accounts.find((account) => consultationToken(account) === token);
    if (!owner) throw notFound();
    const person = owner.people.find((one) => reportsOf(one).length > 0);
    // The key is the access token of the owner's last session in the list. If nobody in the
    // account has reports, both fields of data are undefined and JSON leaves them out.
    return c.json({
      key: world.sessions.findLast(({ account }) => account === owner)?.accessToken ?? '',
      data: { customer_id: person?.id, test_report_ids: person && reportsOf(person).map(({ id }) => id) },
    } satisfies TokenPurpose);
  });
