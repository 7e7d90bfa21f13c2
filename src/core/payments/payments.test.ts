import { startClient } from '../../../testing/startClient';
import { setTransport } from '../request/send';
import { findPayment } from './findPayment';
import { paymentMethods, validMethod } from './paymentMethods';
import { readPayment } from './readPayment';
import { transferMessage } from './transferMessage';

/** A signed-in client whose service answers in turn; nothing stands for a lost connection. */
async function answering(...answers: (object | number | undefined)[]) {
  const client = await startClient();
  client.signIn('plain');
  const asked: string[] = [];
  setTransport(async (address) => {
    asked.push(new URL(address, 'http://service.test').searchParams.get('uuid') ?? '');
    const answer = answers.shift();
    if (answer === undefined) throw new TypeError('Failed to fetch');
    if (typeof answer === 'number') return Response.json({}, { status: answer });
    return Response.json({ results: [answer] });
  });
  return asked;
}

describe('the outcome of a payment', () => {
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
  afterEach(() => jest.useRealTimers());

  const read = async (...call: Parameters<typeof readPayment>) => {
    const result = readPayment(...call);
    await jest.advanceTimersByTimeAsync(40_000);
    return result;
  };

  it('is read by the reference first, then by the id', async () => {
    const asked = await answering(undefined, { uuid: 'AB1', status: 2 });
    expect(await read('ab1', { reference: 'ref' })).toMatchObject({ is: 'accepted', body: { status: 2 } });
    expect(asked).toEqual(['ref', 'ab1']);
  });

  it('is never that of another payment, and never an unknown one', async () => {
    await answering({ uuid: 'other', status: 2 }, { uuid: 'ab1', status: 7 }, { uuid: 'ab1' });
    expect(await read('ab1')).toEqual({ is: 'unclear', text: expect.stringContaining('being processed') });
  });

  it('is unclear after three reads without an answer, and nothing is asked without an id', async () => {
    const asked = await answering(undefined, 502, undefined, { uuid: 'ab1', status: 2 });
    expect((await read('ab1')).is).toBe('unclear');
    expect(asked).toHaveLength(3);
    expect((await read('')).is).toBe('unclear');
    expect(asked).toHaveLength(3);
  });

  it('is nobody’s after signing out', async () => {
    await answering(401);
    expect(await read('ab1')).toEqual({ is: 'ended', text: '' });
  });
});

test('a payment without an answer is found by its transfer text', async () => {
  await answering({ uuid: 'a', message: '0901 X1Y' }, { uuid: 'b', message: '0901 ZZZ' }, undefined, 400);
  expect((await findPayment('0901 X1Y')).body?.uuid).toBe('a');
  expect(await findPayment('0901 X1Y')).toEqual({ is: 'accepted', body: undefined, text: '' });
  expect((await findPayment('0901 X1Y')).is).toBe('unclear');
  expect((await findPayment('0901 X1Y')).is).toBe('unclear');
});

test.each([
  [{ phone: '+84901234567', phone_country_code: '+84' }, '0901234567'],
  [{ phone: '', phone_national_number: '0912', phone_country_code: '+84' }, '0912'],
  [{ contact_phone_national_number: '912', contact_phone_country_code: '+84' }, '0912'],
  [{}, '0'],
])('the transfer text of %j begins with %s', (profile, phone) => {
  expect(transferMessage(profile)).toMatch(new RegExp(`^${phone} [A-Z0-9]{3}$`));
});

test('installments are for đồng and from three millions on; a choice counts while it is offered', () => {
  expect(paymentMethods('USD', 9_000_000)).toHaveLength(6);
  expect(paymentMethods('VND', 3_000_000).at(-1)?.isEnabled).toBe(true);
  const methods = paymentMethods('VND', 2_999_999);
  expect(methods.at(-1)).toMatchObject({ type: 'ONEPAY_INSTALLMENT', isEnabled: false });
  expect([validMethod(methods, 'ONEPAY_INSTALLMENT'), validMethod(methods, 'ATM')]).toEqual([undefined, 'ATM']);
});
