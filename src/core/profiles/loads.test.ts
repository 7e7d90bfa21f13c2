import { startClient } from '../../../testing/startClient';
import { fetchPersons } from './loads';

it('holds the tested persons of all pages, and never a part of them', async () => {
  const client = await startClient();
  client.signIn('rich');
  const { rules } = client.service.world;
  const path = '/api/v3/customers/';
  const first = { path, status: 200, body: { results: [{ id: 1 }], links: { next: `${path}?page=2` } }, times: 1 };
  rules.push(first, { path, status: 500, times: 1 });
  expect(await fetchPersons()).toBeUndefined();

  rules.push({ ...first }, { path, status: 200, body: { results: [{ id: 2 }] }, times: 1 });
  expect(await fetchPersons()).toEqual([{ id: 1 }, { id: 2 }]);
});
