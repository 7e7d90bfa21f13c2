import { readDeepLink } from './readDeepLink';

it.each([
  ['tessaron://open?action_type=4&id=501&service_type=3', { action_type: '4', id: '501', service_type: '3' }],
  ['http://localhost:8080/?action_type=7&code=A%26B#top', { action_type: '7', code: 'A&B' }],
  ['tessaron://?id=1&id=2&action_type=3', { action_type: '3', id: '2' }],
  ['tessaron://?action_type=8&showModalCartPayLater=x&constructor=y&from=z', { action_type: '8' }],
  ['tessaron://?action_type=12', undefined],
  ['tessaron://?action_type=', undefined],
  ['tessaron://payment-return?vpc_TxnResponseCode=0', undefined],
  [`tessaron://?action_type=3&id=5${'&id=1'.repeat(1000)}`, undefined],
  ['', undefined],
])('%.80s asks for %j', (address, record) => {
  expect(readDeepLink(address)).toEqual(record);
});
