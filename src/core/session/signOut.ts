import { forgetSharedFiles } from '../../platform/sharing/sharedFiles';
import { setOnDeepLink } from '../push/deepLinkAlerts';
import { removeAllDelivered } from '../push/transport';
import { actionClearData } from '../store/sharedActions';
import { dispatch, getState } from '../store/storeAccess';
import { deleteDevice } from './endpoints';

/**
 * Ends the session on this phone, with or without a connection. The service is told first: the request takes the tokens
 * of the leaving user along before the store forgets them. The phone's own push token goes with the first tab.
 */
export function signOut(): void {
  setOnDeepLink(false);
  deleteDevice(getState().userprofile.notifications.device_token).catch(() => undefined);
  dispatch(actionClearData());
  removeAllDelivered();
  forgetSharedFiles();
}
