import { provideLogEvent } from '../../foundation/logEvent';
import { dispatch } from '../../foundation/storeAccess';
import { listenForLinks } from '../../platform/links';
import { actionUpdateDeeplink } from '../session/insistSlice';
import { logEvent } from './analytics';
import { readDeepLink } from './readDeepLink';

/** Once, while the splash shows: from now on events are counted, and links wait for the home tab. */
export function startPushService(): void {
  provideLogEvent(logEvent);
  listenForLinks((address) => {
    const queueActions = readDeepLink(address);
    if (queueActions) dispatch(actionUpdateDeeplink({ queueActions }));
    return queueActions !== undefined;
  });
}
