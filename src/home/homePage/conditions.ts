import { mayUse } from '../../core/session/access';
import type { RootState } from '../../core/store/rootReducer';
import { USER_PEMISSION, userType } from '../../foundation/constants/permissions';

/* What the home page and its cards depend on. Components follow one with `useAppSelector(isNewHome)`. */

export type Condition = (state: RootState) => boolean;

/** Without the profile and the configuration nobody can tell what this user has, or even which home page. */
export const isUserKnown: Condition = ({ global, userprofile }) =>
  Boolean(userprofile.userprofile.id) && Object.keys(global.configData).length > 0;

/**
 * The first time the cards wait for each other, so that none pushes another away that is about to be pressed. Later
 * ones are there from the last time.
 */
export const isHomeReady: Condition = (state) =>
  isUserKnown(state) && (state.insist.isHomeLoaded || state.userprofile.lastHome !== undefined);

/** One of the two could not be loaded. */
export const isUserMissing: Condition = (state) =>
  !isUserKnown(state) && (state.global.hasConfigFailed || state.userprofile.hasFailed);

export const isNewHome = mayUse(USER_PEMISSION.ACCESS_NEW_HOMEPAGE);

const isUserType =
  (type: number): Condition =>
  ({ userprofile }) =>
    userprofile.userprofile.user_type === type;

/** Neither a report nor a sample. */
export const isFresh = isUserType(userType.USER_TYPE_FRESH);
/** Samples, but no report yet. */
export const isWaiting = isUserType(userType.USER_TYPE_WAITING_FOR_REPORT_ONLY);
export const isReported = isUserType(userType.USER_TYPE_ISSUED_REPORT);
