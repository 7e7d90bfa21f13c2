import type {
  Appointment,
  BookableProfile,
  BookableReport,
  BookingSlot,
  Bookings,
  ConsultationMethod,
  FamilyMember,
} from '../../src/core/booking/records';
import { bookingStatus, meetingType } from '../../src/foundation/constants/booking';
import { PaymentStatus } from '../../src/foundation/constants/commerce';
import type { Id } from '../../src/foundation/id';
import { inDays } from '../days';
import { content } from '../samples/content';
import { productOf } from '../samples/products';
import type { Worded } from '../words';
import type { Account } from '../world';
import { liteRecord, type Person, reportsOf } from './people';

/** The person's place among the account's, and the products whose reports it is about: without any all of them. */
type Share = readonly [person: number, ...products: number[]];

export interface SampleAppointment {
  about: Share[];
  /** Days from today, and the hour; half past nine is 9.5. */
  day: number;
  hour: number;
  minutes: number;
  status?: number;
  meeting?: number;
  isForQuestions?: boolean;
  /** Can neither be moved nor cancelled any more. */
  isFixed?: boolean;
}

export interface SampleBookings {
  appointments?: SampleAppointment[];
  /** On which reports free sessions can be booked; absent: on all of them, of both kinds. */
  freeSessions?: { inDepth: Share[]; forQuestions: Share[] };
  /** Consultation time that the user has bought, in minutes. */
  ownedTime?: number[];
  /** Free sessions for questions have just been granted. */
  isOfferedQuestions?: boolean;
}

interface Member {
  person: number;
  reports: number[];
}

export interface StoredAppointment {
  id: number;
  /** Unix seconds */
  start: number;
  end: number;
  members: Member[];
  isFamily: boolean;
  status: number;
  meeting: number;
  isForQuestions: boolean;
  isFixed: boolean;
  /** Whom the counsellor calls. */
  listener?: number;
  /** Of the payment that it waits for. */
  payment?: string;
}

/** What of an account belongs to this subject. */
export interface BookingState {
  appointments: StoredAppointment[];
  /** Reports on which a free session can be booked. */
  inDepth: Set<number>;
  forQuestions: Set<number>;
  ownedTime: number[];
}

/** With the reports that were there so many days ago. */
const memberOf = (people: Person[], [place, ...products]: Share, daysAgo = 0): Member[] => {
  const person = people[place];
  if (!person) return [];
  const reports = reportsOf(person).filter(
    ({ product, issued = 0 }) => issued >= daysAgo && (!products.length || products.includes(product)),
  );
  return [{ person: person.id, reports: reports.map(({ id }) => id) }];
};

const isOver = ({ status, end }: Pick<StoredAppointment, 'status' | 'end'>): boolean =>
  status === bookingStatus.canceled || end * 1000 < Date.now();

const bookedReports = (appointments: StoredAppointment[], isForQuestions: boolean) =>
  appointments
    .filter((one) => !isOver(one) && one.isForQuestions === isForQuestions)
    .flatMap(({ members }) => members.flatMap(({ reports }) => reports));

const TEN_MINUTES = 600_000;

const FREE_DAYS: readonly number[] = [0, 6];

/** Unix seconds, on a working day. One of today is still to come, and still today, however late it is. */
function startOf({ day, hour }: Pick<SampleAppointment, 'day' | 'hour'>): number {
  const planned = Date.parse(inDays(day, hour));
  if (day !== 0) {
    const isFree = FREE_DAYS.includes(new Date(planned).getDay());
    return isFree ? startOf({ day: day + 1, hour }) : planned / 1000;
  }
  const soon = Math.ceil(Date.now() / TEN_MINUTES + 1) * TEN_MINUTES;
  const lastMinute = Date.parse(inDays(0, 23.99));
  return Math.min(Math.max(planned, soon), lastMinute) / 1000;
}

export function seedBookings(accountId: number, people: Person[], sample: SampleBookings): BookingState {
  const appointments = (sample.appointments ?? []).map((each, index): StoredAppointment => {
    const start = startOf(each);
    return {
      id: accountId * 10 + index,
      start,
      end: start + each.minutes * 60,
      members: each.about.flatMap((share) => memberOf(people, share, -each.day)),
      isFamily: each.about.length > 1,
      status: each.status ?? bookingStatus.scheduled,
      meeting: each.meeting ?? meetingType.online,
      isForQuestions: Boolean(each.isForQuestions),
      isFixed: Boolean(each.isFixed),
      listener: people.find(({ phone }) => phone)?.id,
    };
  });
  const everybody = people.map((_, place): Share => [place]);
  const { inDepth, forQuestions } = sample.freeSessions ?? { inDepth: everybody, forQuestions: everybody };
  const free = (shares: Share[], isForQuestions: boolean) => {
    const reports = new Set(shares.flatMap((share) => memberOf(people, share).flatMap((member) => member.reports)));
    for (const report of bookedReports(appointments, isForQuestions)) reports.delete(report);
    return reports;
  };
  return {
    appointments,
    inDepth: free(inDepth, false),
    forQuestions: free(forQuestions, true),
    ownedTime: [...(sample.ownedTime ?? [])],
  };
}

export const channels = () => content<{ results: ConsultationMethod[] }>('advocate/consultation-channels').results;
const lengths = () => content<(BookableReport & { service_id: Id })[]>('advocate/consultation-reports');

const ANNOUNCED_AFTER = 7;

function bookable(person: Person, ids: number[], isForQuestions: boolean): Worded<BookableReport>[] {
  const known = lengths();
  return reportsOf(person)
    .filter(({ id }) => ids.includes(id))
    .map(({ id, product, issued = 0 }) => ({
      consultation_session_length: 30,
      consultation_q_and_a_session_length: 15,
      ...known.find(({ service_id }) => service_id === product),
      id,
      name: productOf(product)?.name,
      service_id: product,
      has_known_being_able_to_book_consultation: issued > ANNOUNCED_AFTER,
      ...(isForQuestions && { type_of_consultation: 'Q_AND_A' as const }),
    }));
}

const customerOf = ({ id, name, tessaron_id, phone }: Person) => ({ id, name, tessaron_id, phone: phone ?? null });

function shareRecord(account: Account, member: Member, isForQuestions: boolean): Worded<BookableProfile>[] {
  const person = account.people.find(({ id }) => id === member.person);
  if (!person) return [];
  const reports = bookable(person, member.reports, isForQuestions);
  return [{ id: person.id, customer: customerOf(person), test_reports: reports, test_reports_in_range: reports }];
}

function appointmentRecord(account: Account, stored: StoredAppointment): Worded<Appointment> {
  const { id, start, end, status, meeting, isFamily, isForQuestions, members } = stored;
  const shares = members.flatMap((member) => shareRecord(account, member, isForQuestions));
  const [first] = shares;
  const listener = account.people.find((person) => person.id === stored.listener);
  return {
    id,
    scheduled_at: new Date(start * 1000).toISOString(),
    scheduled_end_at: new Date(end * 1000).toISOString(),
    status,
    is_family: isFamily,
    family_members: isFamily ? shares : [],
    customer: first?.customer,
    test_reports: shares.flatMap((share) => share.test_reports ?? []),
    consultation_method: channels().find(({ meeting_type }) => meeting_type === meeting),
    customer_listen_consultation: listener && meeting === meetingType.online ? liteRecord(listener) : null,
    consultant: meeting === meetingType.google_meet ? { google_meet_link: `https://meet.example.com/${id}` } : null,
    can_cancel_or_reschedule: !stored.isFixed && start * 1000 > Date.now(),
    type_of_consultation: isForQuestions ? 'Q_AND_A' : null,
  };
}

/** Links to a consultation carry a token that names their user. */
export const consultationToken = ({ sample }: Account): string => `consultation-${sample.name}`;

/** Whose reports can still be talked about, and what has been booked. */
export function bookingsOf(account: Account): Worded<Bookings> {
  const { people, bookings } = account;
  // What still has to be paid is kept, and not promised
  const appointments = bookings.appointments.filter(({ payment }) => {
    const request = account.payments.find(({ uuid }) => uuid === payment);
    return !request || request.status === PaymentStatus.PAID;
  });
  const free = (reports: Set<number>, isForQuestions: boolean) =>
    people
      .flatMap((person) => shareRecord(account, { person: person.id, reports: [...reports] }, isForQuestions))
      .filter(({ test_reports }) => test_reports?.length);
  return {
    available: free(bookings.inDepth, false),
    available_q_and_a: account.freeQuestions === 'declined' ? [] : free(bookings.forQuestions, true),
    incoming: appointments.filter((one) => !isOver(one)).map((one) => appointmentRecord(account, one)),
    done: appointments.filter(isOver).map((one) => appointmentRecord(account, one)),
  };
}

const LONGEST = 180;

/** Minutes, of a session about these reports. */
export function sessionLength(account: Account, ids: number[], isForQuestions: boolean): number {
  const reports = account.people.flatMap((person) => bookable(person, ids, isForQuestions));
  const minutes = reports.reduce(
    (sum, each) =>
      sum + ((isForQuestions ? each.consultation_q_and_a_session_length : each.consultation_session_length) ?? 0),
    0,
  );
  return Math.min(Math.max(minutes, 15), LONGEST);
}

/** When counsellors begin, by weekday: none works on Sundays. */
const HOURS = [[], ...Array.from({ length: 5 }, () => [8, 9.5, 11, 14, 15.5, 19]), [9]];
const DAYS_OFFERED = 24;

/** Someone else's session, or one of the user's own. */
export const isTaken = (accounts: Account[], [start, end]: BookingSlot, moved?: StoredAppointment): boolean =>
  accounts.some(({ bookings }) =>
    bookings.appointments.some((one) => one !== moved && !isOver(one) && one.start < end && start < one.end),
  );

export function freeSlots(accounts: Account[], from: Date, days: number, minutes: number, moved?: StoredAppointment) {
  return Array.from({ length: Math.min(days, DAYS_OFFERED) }, (_, day) => {
    const date = new Date(from);
    date.setDate(date.getDate() + day);
    return (HOURS[date.getDay()] ?? []).map((hour): BookingSlot => {
      const start = date.setHours(Math.floor(hour), (hour % 1) * 60, 0, 0) / 1000;
      return [start, start + minutes * 60];
    });
  })
    .flat()
    .filter((slot) => slot[0] * 1000 > Date.now() && !isTaken(accounts, slot, moved));
}

export const membersOf = (family: FamilyMember[]): Member[] =>
  family.map(({ customer_id, test_report_ids }) => ({
    person: Number(customer_id),
    reports: test_report_ids.map(Number),
  }));
