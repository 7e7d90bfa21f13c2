import { provideLogEvent } from '../../foundation/logEvent';
import { dispatch } from '../../foundation/storeAccess';
import { listenForLinks } from '../../platform/links';
import { actionUpdateDeeplink } from '../session/insistSlice';
import { logEvent } from './analytics';
import { setOnDeepLink } from './deepLinkAlerts';
import { readDeepLink } from './readDeepLink';

/** Once, while the splash shows: from now on events are counted, and links wait for the home tab. */
export function startPushService(): void {
  provideLogEvent(logEvent);
  listenForLinks((address) => {
    const queueActions = readDeepLink(address);
    if (!queueActions) return false;
    setOnDeepLink(true);
    dispatch(actionUpdateDeeplink({ queueActions }));
    return true;
  });
}
