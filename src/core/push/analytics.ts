import { canAccessFeature } from '../../foundation/access';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import type { LogEvent } from '../../foundation/logEvent';
import { getState } from '../../foundation/storeAccess';
import { analytics } from '../../platform/analytics';
import { eventLog } from '../session/endpoints';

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
