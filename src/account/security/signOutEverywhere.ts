import { removeAllDelivered } from '../../core/push/transport';
import { responseSuccess } from '../../core/request/reply';
import { deleteDevice, logoutAllDevice, registerDevice } from '../../core/session/endpoints';
import { actionClearData } from '../../core/store/sharedActions';
import { dispatch, getState } from '../../core/store/storeAccess';

const ignore = (): void => undefined;

/**
 * Ends the sessions on all devices, this one included. Rejects when the service refuses; the user then stays signed in
 * everywhere and goes on getting push messages.
 */
export async function signOutEverywhere(): Promise<void> {
  const pushToken = getState().userprofile.notifications.device_token;
  // Goes first: it needs the session that the next request ends
  const forgotten = deleteDevice(pushToken).catch(ignore);
  try {
    const reply = await logoutAllDevice({ is_confirm: true });
    // Without a reply the session has ended by itself
    if (!reply) return;
    if (!responseSuccess(reply)) throw reply.data;
    dispatch(actionClearData());
    removeAllDelivered();
  } catch (error) {
    if (pushToken) forgotten.then(() => registerDevice(pushToken)).catch(ignore);
    throw error;
  }
}
