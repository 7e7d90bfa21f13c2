import { startClient } from '../../../testing/startClient';
import { setTransport } from '../../core/request/send';
import { type Checkout, type Ending, type Order, payOrder } from './payOrder';

const order: Order = { method: 'VNPAY', isFree: false, payable: 900, body: { cart: 1, amount_flight_from_wallet: 0 } };

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

async function passing<T>(task: Promise<T>): Promise<T> {
  await jest.advanceTimersByTimeAsync(5000);
  return task;
}

/** Pays without getting an answer. `status` is that of the payment which has been made all the same. */
async function payUnanswered(status: number | undefined, hasLines: boolean | undefined, lostReads = 0) {
  const client = await startClient();
  client.signIn('plain');
  const sent: { message?: string }[] = [];
  let lost = lostReads;
  setTransport(async (address, init) => {
    if (address.includes('pay-cart')) sent.push(JSON.parse(String(init?.body)));
    else if (lost-- <= 0) return Response.json({ results: status ? [{ uuid: 'a', status, ...sent[0] }] : [] });
    throw new TypeError('Failed to fetch');
  });
  const checkout: Checkout = {
    isInFront: () => true,
    hasLines: async () => hasLines,
    openPage: async () => undefined,
    openApp: async () => undefined,
  };
  return { ending: await passing(payOrder(order, checkout)), sent };
}

test.each<[string, Parameters<typeof payUnanswered>, Ending['is']]>([
  ['has been paid', [2, false], 'made'],
  ['has been refused by the bank', [3, false], 'failed'],
  ['stands in a way that the client does not know', [5, false], 'unsure'],
  ['has not been made: the cart is still there', [undefined, true], 'open'],
  ['is not listed, and the cart is gone', [undefined, false], 'gone'],
  ['is not listed, and the cart does not load', [undefined, undefined], 'unsure'],
])('a payment whose answer is lost %s', async (_, [status, hasLines], expected) => {
  const { ending } = await payUnanswered(status, hasLines);
  expect(ending.is).toBe(expected);
});

test('as long as nobody knows, each look only asks again', async () => {
  const { ending, sent } = await payUnanswered(2, false, 2);
  const again = ending.is === 'unsure' ? await passing(ending.look()) : ending;
  expect(again.is).toBe('unsure');
  const atLast = again.is === 'unsure' ? await passing(again.look()) : again;
  expect([atLast.is, sent.length]).toEqual(['made', 1]);
});
