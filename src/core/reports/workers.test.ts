import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import type { Id } from '../../foundation/id';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import { actionUpdateConfigData } from '../content/globalSlice';
import { actionGetAllNeed } from '../store/sharedActions';
import { actionGetMiniGenetic, actionGetTestReports } from './reportsSlice';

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

/** Shows a person's genetic profile as the home page's chooser does. */
async function show(client: Client, idCustomer?: Id): Promise<boolean[]> {
  const loading: boolean[] = [];
  client.store.dispatch(actionGetMiniGenetic({ idCustomer, setLoadingHome: (isOn) => loading.push(isOn) }));
  await until(() => loading.at(-1) === false);
  return loading;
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

describe('the short genetic profile', () => {
  it('is first that of the user, also when nobody has opened the list of persons, then of whoever was chosen last', async () => {
    const client = await signedIn('rich');
    expect(await show(client)).toEqual([true, false]);
    expect(reportsOf(client).miniGenetic.data?.name).toBe('Trần Quốc Bảo');
    const an = client.service.world.find('rich')?.people.find(({ name }) => name === 'Lê Hoài An');
    await show(client, an?.id);
    await show(client);
    expect(reportsOf(client).miniGenetic).toMatchObject({ data: { name: 'Lê Hoài An' }, idSelected: an?.id });
  });

  it.each([
    ['before', 1],
    ['during', 0],
  ])('that the user chooses %s a refresh stays, whichever answer is late', async (moment, late) => {
    const client = await signedIn('rich');
    const { people = [] } = client.service.world.find('rich') ?? {};
    const [bao, an] = people.map(({ id }) => id);
    await show(client, bao);
    client.service.world.rules.push({ path: `/api/v2/customer/${people[late]?.id}/`, delay: 15 });
    const shown = moment === 'before' ? [show(client, an)] : [];
    // Part of the home load, which a choice doesn't cancel
    const refreshed = new Promise<void>((resolve) => client.store.dispatch(actionGetAllNeed({ callback: resolve })));
    const refreshes = () => client.service.world.requests.filter(({ path }) => path === `/api/v2/customer/${bao}/`);
    await until(() => refreshes().length === 2);
    if (moment === 'during') shown.push(show(client, an));
    await Promise.all([refreshed, ...shown]);
    expect(reportsOf(client).miniGenetic.data?.name).toBe('Lê Hoài An');
  });

  it('is not asked for without the permission', async () => {
    const client = await signedIn('plain');
    client.store.dispatch(
      actionGetMiniGenetic({ idCustomer: 1, setLoadingHome: () => expect('called').toBe('never') }),
    );
    await new Promise(setImmediate);
    expect(client.service.world.requests).toEqual([]);
  });
});
