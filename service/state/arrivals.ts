import { userType } from '../../src/foundation/constants/permissions';
import { readyNotice, type SampleNotification } from '../samples/notifications';
import type { Account } from '../world';
import { addNotification } from './notifications';
import { goOn, type Person } from './people';

/** What happens by itself after a while, in one account. */
export interface Arrival {
  account: string;
  /** A transfer that reaches the bank. */
  payment?: number;
  /** The person whose sample gets to its next step, or fails. */
  sample?: number;
  hasFailed?: boolean;
}

/** A person's sample gets to its next step. Gives what the user is told of it: which reports are ready. */
export function sampleGoesOn(account: Account, person: Person): SampleNotification[] {
  const notices = goOn(person).map((test) => {
    account.bookings.inDepth.add(test.id);
    account.bookings.forQuestions.add(test.id);
    return readyNotice(person, test);
  });
  if (notices.length) account.profile.user_type = userType.USER_TYPE_ISSUED_REPORT;
  for (const notice of notices) addNotification(account, notice);
  return notices;
}
