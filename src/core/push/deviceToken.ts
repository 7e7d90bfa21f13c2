import { network } from '../../platform/network';
import type { PushTransport } from '../../platform/push/types';

/** Ends the attempts to delete the token of a user who has signed out. */
let endDeletion: (() => void) | undefined;

const ignore = (): void => undefined;

/**
 * The service may still know the token of a phone that signed out without a connection, and would send the former
 * user's news to the next one. So the phone gives the token up by itself, as soon as it can.
 */
export function deleteToken(push: PushTransport): void {
  endDeletion?.();
  endDeletion = network.subscribe((isConnected) => {
    if (!isConnected) return;
    push.deleteToken().then(() => {
      endDeletion?.();
      endDeletion = undefined;
    }, ignore);
  });
}

/** The device's token, never that of a former user. */
export async function getToken(push: PushTransport): Promise<string | null> {
  if (endDeletion) {
    endDeletion();
    endDeletion = undefined;
    await push.deleteToken().catch(ignore);
  }
  return push.getToken();
}
