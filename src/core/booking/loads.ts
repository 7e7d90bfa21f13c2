import { PaymentStatus } from '../../foundation/constants/commerce';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { arrayFormat } from '../../foundation/formats/lists';
import { readNumber } from '../../foundation/formats/missing';
import type { Id } from '../../foundation/id';
import { paymentTransactions } from '../payments/endpoints';
import type { PaymentRequest } from '../payments/records';
import { fetchLoad } from '../request/loads';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { canAccessFeature } from '../session/access';
import { useCanAccessFeature } from '../store/hooks';
import { getListBooking, getListBookingTrackConsultation, getListBookingV2, getPendingConsultation } from './endpoints';
import type { Bookings } from './records';

const { CAN_BUY_CONSULTATION_IN_BOOKING } = USER_PEMISSION;

/** Who may buy consultation time is served by the second version of the service. */
type Version = 1 | 2;
const versionFor = (buysTime: boolean): Version => (buysTime ? 2 : 1);

const keyOf = (version: Version, reportId?: Id) => ['sessions', { version, reportId }] as const;
type SessionsKey = ReturnType<typeof keyOf>;

async function loadSessions([, { version, reportId }]: SessionsKey): Promise<Required<Bookings> | undefined> {
  const request = version === 2 ? getListBookingV2 : getListBooking;
  const body = bodyOf(await request(reportId === undefined ? undefined : { test_report_id: reportId }));
  if (!body) return undefined;
  const { available, available_q_and_a, incoming, done } = body;
  return {
    available: arrayFormat(available),
    available_q_and_a: arrayFormat(available_q_and_a),
    incoming: arrayFormat(incoming),
    done: arrayFormat(done),
  };
}

interface Wanted {
  isWanted?: boolean;
  /** Only what concerns this report. */
  reportId?: Id;
  /** Where it isn't that of the user. */
  version?: Version;
}

/** What is booked and what can be. */
export function useSessions({ isWanted, reportId, version }: Wanted = {}) {
  const own = versionFor(useCanAccessFeature(CAN_BUY_CONSULTATION_IN_BOOKING));
  return useLoaded(keyOf(version ?? own, reportId), loadSessions, isWanted);
}

const ownKey = () => keyOf(versionFor(canAccessFeature(CAN_BUY_CONSULTATION_IN_BOOKING)));

/** The same for the home page's own order of loads; it shows them with the hook. */
export const fetchSessions = (): Promise<Bookings | undefined> =>
  fetchLoad(ownKey(), loadSessions, { isStored: false });

/** As the service has it now, whatever is held; nothing when it can't be asked. */
export const getBookings = (): Promise<Bookings | undefined> => loadSessions(ownKey()).catch(() => undefined);

/** The consultation time that the user has bought and may still use. */
export const useOwnedTime = () =>
  useLoaded(['ownedTime'], async () => arrayFormat(bodyOf(await getListBookingTrackConsultation())));

/** The unpaid requests for which a session is held, the newest first. A cart that is ordered has some, too. */
export async function heldRequests(payment_type?: string) {
  const body = bodyOf(await paymentTransactions({ status: PaymentStatus.NEW, payment_type }));
  return body && arrayFormat(body.results).filter(({ pending_appointment }) => pending_appointment !== undefined);
}

/** What is held for the user and not paid yet: it stands in no list of sessions. */
export const useHeldSessions = (): PaymentRequest[] =>
  arrayFormat(useLoaded(['payments', 'held'], async () => heldRequests()).content).filter(
    // Other payments join the list when they are made
    ({ status, pending_appointment: held }) => status === PaymentStatus.NEW && Boolean(held),
  );

/** Until when a session is held for its payment, in Unix seconds; 0 when that time is over. */
export const useHeldUntil = (appointment: Id | null | undefined, isWanted = true) =>
  useLoaded(
    appointment ?? undefined,
    async (id) => {
      const seconds = readNumber(bodyOf(await getPendingConsultation(id))?.expired_count_time);
      return seconds && Math.floor(Date.now() / 1000) + seconds;
    },
    isWanted,
  );
