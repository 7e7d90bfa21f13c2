import { USER_PEMISSION } from '../../foundation/constants/permissions';
import type { LogEvent } from '../../foundation/logEvent';
import { analytics } from '../../platform/analytics';
import { canAccessFeature } from '../session/access';
import { eventLog } from '../session/endpoints';
import { getState } from '../store/storeAccess';

function userFields() {
  const { id, address, dob, gender } = getState().userprofile.userprofile;
  return id ? { id, address, dob, gender } : {};
}

/** Counts an event under exactly this name; nobody waits for it, and it never fails. */
export const logEvent: LogEvent = (event_name, params = {}) => {
  if (canAccessFeature(USER_PEMISSION.EVENT_LOG)) {
    eventLog({ event_name, create_time: new Date().toISOString(), params }).catch(() => undefined);
  }
  analytics.log(event_name, { ...params, user: userFields() });
};

export const initAnalytics = (): void => analytics.start();
