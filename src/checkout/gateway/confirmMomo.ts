import { AppState } from 'react-native';
import { payMomo } from '../../core/payments/endpoints';
import type { MomoConfirmation } from '../../core/payments/records';
import { type WriteResult, writeResult } from '../../core/request/writeResult';
import { wait } from '../../foundation/wait';

const TRIES = 3;
const PAUSE = 3000;

const underWay = new Map<string | undefined, Promise<WriteResult<unknown>>>();

const backInFront = () =>
  new Promise<void>((resolve) => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });

async function send(confirmation: MomoConfirmation): Promise<WriteResult<unknown>> {
  for (let run = 1; ; run += 1) {
    const result = await writeResult(payMomo(confirmation));
    if (result.is !== 'unclear') return result;
    await (run < TRIES ? wait(PAUSE) : backInFront());
  }
}

/**
 * Hands the proof of a payment to the service. The money has left already, so this goes on until there is an answer, also
 * when the page has been left: a few times at once, then at each return to the client. The wallet may report one payment
 * twice; it is confirmed once.
 */
export function confirmMomo(confirmation: MomoConfirmation): Promise<WriteResult<unknown>> {
  const { partnerRefId } = confirmation;
  const known = underWay.get(partnerRefId);
  if (known) return known;
  const sent = send(confirmation);
  underWay.set(partnerRefId, sent);
  return sent;
}
