import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import { actionUpdateConfigData } from '../content/globalSlice';
import { actionGetTestReports } from './reportsSlice';

type Client = Awaited<ReturnType<typeof startClient>>;

const reportsOf = ({ store }: Client) => store.getState().reports;

async function signedIn(name: string): Promise<Client> {
  const client = await startClient();
  const { sample, profile } = client.signIn(name);
  const features_access = sample.permissions.map((type) => ({ type, can_you_access_feature: true }));
  client.store.dispatch(actionUpdateConfigData({ features_access }));
  client.store.dispatch(actionUpdateUserProfile(structuredClone(profile)));
  return client;
}

it('further report cards join those held, unless these were loaded anew meanwhile', async () => {
  const client = await signedIn('full');
  client.store.dispatch(actionGetTestReports());
  await until(() => !reportsOf(client).testReports.loading);
  const { results, links } = reportsOf(client).testReports;
  const next = links.next ?? undefined;
  client.store.dispatch(actionGetTestReports({ next, results }));
  await until(() => !reportsOf(client).testReports.loading);
  const ids = reportsOf(client).testReports.results.map(({ id }) => id);
  expect(ids.slice(0, results.length)).toEqual(results.map(({ id }) => id));
  expect(ids.length).toBeGreaterThan(results.length);
  expect(new Set(ids).size).toBe(ids.length);

  client.store.dispatch(actionGetTestReports({ next }));
  await until(() => !reportsOf(client).testReports.loading);
  expect(reportsOf(client).testReports.results).toHaveLength(ids.length);
});
