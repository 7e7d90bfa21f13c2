import type { UserProfile } from '../../../src/core/account/records';
import { USER_PEMISSION } from '../../../src/foundation/constants/permissions';
import type { SampleBookings } from '../../state/bookings';
import type { SampleCarts } from '../../state/carts';
import type { SamplePayments } from '../../state/payments';
import type { SamplePerson } from '../../state/people';
import type { SampleProjects } from '../../state/projects';
import type { SampleReferrals } from '../../state/referral';
import type { SampleOffers } from '../../state/vouchers';
import type { SampleWallets } from '../../state/wallets';

/** Every account signs in with this code. */
export const ONE_TIME_CODE = '123456';

/** What each subject tells of its own stands with its state. */
export interface SampleAccount
  extends SampleCarts,
    SamplePayments,
    SampleOffers,
    SampleBookings,
    SampleWallets,
    SampleProjects,
    SampleReferrals {
  id: number;
  /** Signs in as name@example.com, unless there is another address. */
  name: string;
  email?: string;
  phone?: string;
  /** For whoever tries the client out. */
  about: string;
  /** Permission codes that the mobile configuration grants. */
  permissions: number[];
  profile?: Partial<UserProfile>;
  /** On how many devices the user is signed in already. */
  devices?: number;
  /** Signs in with an access token alone. */
  withoutSession?: boolean;
  /** The lead of an advocate who this customer is. */
  lead?: number;
  /** The tested persons. */
  people?: SamplePerson[];
  hasSurveys?: boolean;
  /** Is asked the questions for new customers. */
  hasOnboarding?: boolean;
  /** The feed has one entry for each code. */
  hasEachNotification?: boolean;
}

export const allPermissions: number[] = Object.values(USER_PEMISSION);
export const without = (...codes: number[]) => allPermissions.filter((code) => !codes.includes(code));
