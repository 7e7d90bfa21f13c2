import { writeResult } from '../../core/request/writeResult';
import { deleteDevice, logoutAllDevice, registerDevice, securityTrack } from '../../core/session/endpoints';
import { endSession } from '../../core/session/endSession';
import { getState } from '../../core/store/storeAccess';

const ignore = (): void => undefined;

/** Whoever asks in a session that has ended gets no reply, and is signed out by that. */
const hasSessionEnded = (): Promise<boolean> =>
  securityTrack({}).then(
    (reply) => !reply,
    () => false,
  );

/**
 * Ends the sessions on all devices, this one included. Rejects when the service refuses; the user then stays signed in
 * everywhere and goes on getting push messages.
 */
export async function signOutEverywhere(): Promise<void> {
  const pushToken = getState().userprofile.notifications.device_token;
  // Goes first: it needs the session that the next request ends
  const forgotten = deleteDevice(pushToken).catch(ignore);
  const { is, error } = await writeResult(logoutAllDevice({ is_confirm: true }));
  if (is === 'ended' || (is === 'unclear' && (await hasSessionEnded()))) return;
  if (is === 'accepted') {
    endSession('signedOutEverywhere');
    return;
  }
  if (pushToken) forgotten.then(() => registerDevice(pushToken)).catch(ignore);
  throw error;
}
