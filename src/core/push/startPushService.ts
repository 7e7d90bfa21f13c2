import { provideLogEvent } from '../../foundation/logEvent';
import { listenForLinks } from '../../platform/links';
import { actionUpdateDeeplink } from '../session/insistSlice';
import { dispatch, getState } from '../store/storeAccess';
import { logEvent } from './analytics';
import { setOnDeepLink } from './deepLinkAlerts';
import { deleteFormerToken } from './deviceToken';
import { readDeepLink } from './readDeepLink';

/** Once, while the splash shows: from now on events are counted, and links wait for the home tab. */
export function startPushService(): void {
  provideLogEvent(logEvent);
  // The last run may have ended before it could
  if (!getState().auth.login.access_token) deleteFormerToken().catch(() => undefined);
  listenForLinks((address) => {
    const queueActions = readDeepLink(address);
    if (!queueActions) return false;
    setOnDeepLink(true);
    dispatch(actionUpdateDeeplink({ queueActions }));
    return true;
  });
}
