import { loadPush } from '../../platform/push';
import type { PushTransport } from '../../platform/push/types';
import { serviceAddress } from '../request/serviceClient';

export const pushTransport = (): Promise<PushTransport | undefined> => loadPush(serviceAddress());

/** Clears the tray and the badge. */
export async function removeAllDelivered(): Promise<void> {
  try {
    await (await pushTransport())?.removeShown();
  } catch {
    // They stay until the user wipes them away
  }
}
