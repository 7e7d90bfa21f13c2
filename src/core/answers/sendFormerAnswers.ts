import { unsentOf } from '../request/underWaySlice';
import { getState } from '../store/storeAccess';

/** Brings the service what an earlier visit could not send. As a rule that is nothing, and needs no code. */
export async function sendFormerAnswers(): Promise<void> {
  if (Object.keys(unsentOf(getState().underWay)).length) await (await import('./sendAnswer')).sendUntilArrived();
}
