import { startClient } from '../../../testing/startClient';
import { reported } from '../../platform/crashReporter/index.node';
import { path } from './path';
import service from './serviceClient';

it.each([
  ['ids and addresses stay', path`/a/${12}/${'0x52aE-f_1.2'}/`, '/a/12/0x52aE-f_1.2/'],
  ['a phone number keeps its plus', path`/a/?key=${'+84901234567'}`, '/a/?key=%2B84901234567'],
  ['a typed text adds no member', path`/a?text=${'a&b=c#d'}`, '/a?text=a%26b%3Dc%23d'],
  ['a code leads nowhere else', path`/a/${'../b/?c'}/`, '/a/..%2Fb%2F%3Fc/'],
])('%s', (_, text, expected) => {
  expect(text()).toBe(expected);
});

it.each([undefined, null, '', '.', '..'])('with the part %p nothing is sent and the call rejects', async (part) => {
  const client = await startClient();
  client.signIn('plain');
  reported.length = 0;
  await expect(service.call({ url: path`/api/v1/customer/${part}/` })).rejects.toEqual({
    message: 'An error occurred',
  });
  expect(client.service.world.requests).toEqual([]);
  expect(reported).toHaveLength(1);
});
