import { network } from '../../platform/network';
import type { PushTransport } from '../../platform/push/types';
import { dropFormerPushToken } from '../session/appSlice';
import { dispatch, getState } from '../store/storeAccess';
import { pushTransport } from './transport';

let stopWaiting: (() => void) | undefined;

async function deleteToken(push: PushTransport): Promise<void> {
  try {
    await push.deleteToken();
    dispatch(dropFormerPushToken());
    stopWaiting?.();
  } catch {
    // Tried again with the next connection, or before anybody else gets the token
  }
}

/**
 * The service may still know the token of a phone that signed out without a connection, and would send the former
 * user's news to whoever holds the phone. So the phone gives the token up by itself, as soon as it can.
 */
export async function deleteFormerToken(): Promise<void> {
  const push = getState().app.hasFormerPushToken && (await pushTransport());
  if (!push) return;
  stopWaiting?.();
  stopWaiting = network.subscribe((isConnected) => {
    if (isConnected) deleteToken(push);
  });
}

/** Before anybody else hears messages or gets the device's token. */
export async function dropFormerToken(push: PushTransport): Promise<void> {
  stopWaiting?.();
  if (getState().app.hasFormerPushToken) await deleteToken(push);
}
