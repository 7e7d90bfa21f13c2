import { startClient } from '../../../testing/startClient';
import { actionClearData } from '../store/sharedActions';
import { dispatch } from '../store/storeAccess';
import type { Reply, RequestError } from './types';
import { writeAndLook } from './writeAndLook';
import { writeResult } from './writeResult';

const replied = (status: number, data?: unknown) => Promise.resolve({ status, headers: {}, data } as Reply);
const rejected = (error: RequestError) => Promise.reject(error);

test.each([
  ['a good reply', () => replied(200, { id: 7 }), { is: 'accepted', body: { id: 7 }, text: '' }],
  ['a reply without a body', () => replied(204), { is: 'accepted', body: undefined, text: '' }],
  ['a later deed', () => replied(202, {}), { is: 'accepted', body: {}, text: '' }],
  ['a reason', () => rejected({ statusCode: 400, message: 'Cart changed' }), { is: 'refused', text: 'Cart changed' }],
  ['a limit', () => rejected({ statusCode: 429 }), { is: 'refused', text: 'Payment failed' }],
  ['a fault with a reason', () => rejected({ statusCode: 500, errors_detail: { code: 12 } }), { is: 'refused' }],
  ['a fault without one', () => rejected({ statusCode: 500, errors_detail: {} }), { is: 'unclear' }],
  ['a broken way', () => rejected({ statusCode: 502 }), { is: 'unclear', text: 'Payment failed' }],
  ['no reply', () => rejected({ type: -1, message: 'No internet' }), { is: 'unclear', text: 'No internet' }],
  ['a request that never left', () => rejected({ message: 'Oh' }), { is: 'refused', text: 'Oh' }],
  ['a user who is signed out', () => Promise.resolve(undefined), { is: 'ended', text: '' }],
])('%s', async (_, send, result) => {
  expect(await writeResult(send(), 'payment_failed')).toMatchObject(result);
});

test.each([
  ['tells that it has happened', async () => true, { is: 'accepted', text: '' }],
  ['tells that it has not', async () => false, { is: 'refused', text: 'No internet' }],
  ['fails', () => rejected({ statusCode: 502 }), { is: 'unclear', text: expect.stringMatching(/may have been sent/) }],
  ['ends with the user signed out', async () => void dispatch(actionClearData()), { is: 'ended', text: '' }],
])('after no answer a look %s', async (_, look, result) => {
  const { signIn } = await startClient();
  signIn('rich');
  expect(await writeAndLook(rejected({ type: -1, message: 'No internet' }), look)).toMatchObject(result);
});
