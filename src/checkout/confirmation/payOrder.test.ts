import { startClient } from '../../../testing/startClient';
import type { MethodType } from '../../core/payments/paymentMethods';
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
    agreesTo: async () => true,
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

describe('the service asks for another amount than the one that was shown', () => {
  /** Of 900 that were shown. */
  async function pay(method: MethodType, payment_data: object, amount: number | undefined, agrees: boolean) {
    const client = await startClient();
    client.signIn('plain');
    const done: string[] = [];
    setTransport(async (address) => {
      if (address.includes('exit-checkout')) done.push('released');
      const started = { payment_url: 'https://gateway.test', payment_data: { uuid: 'a', ...payment_data } };
      if (address.includes('pay-cart')) return Response.json(started);
      return amount === undefined
        ? Response.json({}, { status: 500 })
        : Response.json({ results: [{ uuid: 'a', status: 1, amount }] });
    });
    const open = async () => {
      done.push('opened');
      return undefined;
    };
    const agreesTo = async (asked: number) => {
      done.push(`asked ${asked}`);
      return agrees;
    };
    const checkout = { isInFront: () => true, hasLines: async () => true, openPage: open, openApp: open, agreesTo };
    const { is } = await passing(payOrder({ ...order, method }, checkout));
    return [...done, is];
  }

  test.each<[MethodType, object, number | undefined, boolean, string[]]>([
    ['VNPAY', {}, 800, true, ['asked 800', 'opened', 'released', 'open']],
    ['VNPAY', {}, 800, false, ['asked 800', 'released', 'open']],
    ['ZALOPAY', { zptranstoken: 't' }, 1000, false, ['asked 1000', 'released', 'open']],
    // It tells at once
    ['MOMO', { partnerRefId: 'r', amount: 1000 }, 900, true, ['asked 1000', 'opened', 'open']],
    ['BANK', {}, 1000, true, ['asked 1000', 'transfer']],
    ['BANK', {}, 1000, false, ['asked 1000', 'released', 'open']],
    ['BANK', {}, 900, false, ['transfer']],
    ['BANK', {}, undefined, false, ['transfer']],
    // The gateway names it
    ['ZALOPAY', { zptranstoken: 't' }, undefined, false, ['opened', 'unsure']],
  ])('%s %j: %s, agreed: %s', async (method, data, amount, agrees, expected) => {
    expect(await pay(method, data, amount, agrees)).toEqual(expected);
  });
});

test('as long as nobody knows, each look only asks again', async () => {
  const { ending, sent } = await payUnanswered(2, false, 2);
  const again = ending.is === 'unsure' ? await passing(ending.look()) : ending;
  expect(again.is).toBe('unsure');
  const atLast = again.is === 'unsure' ? await passing(again.look()) : again;
  expect([atLast.is, sent.length]).toEqual(['made', 1]);
});

test.each([
  ['arrives: its order is given up, and can be paid anew', 1, ['unsure', 'released', 'open']],
  ['never arrives', undefined, ['unsure', 'open']],
])('a request that the client has stopped waiting for %s', async (_, status, expected) => {
  const client = await startClient();
  client.signIn('plain');
  const done: string[] = [];
  let results: object[] = [];
  let message = '';
  setTransport(async (address, { body, signal }) => {
    if (address.includes('exit-checkout')) done.push('released');
    if (!address.includes('pay-cart')) return Response.json({ results });
    message = JSON.parse(String(body)).message;
    return new Promise((__, reject) => signal?.addEventListener('abort', reject));
  });
  const open = async () => undefined;
  const checkout = {
    isInFront: () => true,
    hasLines: async () => true,
    openPage: open,
    openApp: open,
    agreesTo: async () => true,
  };
  const paid = payOrder(order, checkout);
  await jest.advanceTimersByTimeAsync(35_000);
  const ending = await paid;
  done.push(ending.is);
  if (status) results = [{ uuid: 'a', status, message }];
  else await jest.advanceTimersByTimeAsync(30_000);
  if (ending.is === 'unsure') done.push((await passing(ending.look())).is);
  expect(done).toEqual(expected);
});
