import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { grants, isAffiliateMode } from '../session/access';
import type { RootState } from '../store/rootReducer';

/** Sessions are booked with bought time, for example `useAppSelector(buysTime)`. Only customers have pages for that. */
export const buysTime = (state: RootState): boolean =>
  grants(state.global.configData.features_access, USER_PEMISSION.CAN_BUY_CONSULTATION_IN_BOOKING) &&
  !isAffiliateMode(state);
