import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { isAffiliateMode, mayUse } from '../session/access';
import type { RootState } from '../store/rootReducer';

/** Sessions are booked with bought time, for example `useAppSelector(buysTime)`. Only customers have pages for that. */
export const buysTime = (state: RootState): boolean =>
  mayUse(USER_PEMISSION.CAN_BUY_CONSULTATION_IN_BOOKING)(state) && !isAffiliateMode(state);
