import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import { actionLeaveMode } from '../store/sharedActions';
import {
  type AffiliateMode,
  actionGetAllNeedAdvocate,
  actionGetBranchDataChart,
  actionGetDashboardDataBranch,
  actionGetPersonalOrders,
  actionRefreshDashboard,
  actionUpdateAdvocateMode,
} from './advocateSlice';
import type { Branch } from './records';

type Client = Awaited<ReturnType<typeof startClient>>;

const advocateOf = ({ store }: Client) => store.getState().advocate;

async function inMode(name: string, mode: Partial<AffiliateMode>): Promise<Client> {
  const client = await startClient();
  client.store.dispatch(actionUpdateUserProfile(structuredClone(client.signIn(name).profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true, ...mode }));
  return client;
}

const flags = (client: Client) => {
  const { serviceProgress, ...state } = advocateOf(client);
  const isUp = Object.entries(state).filter(([name, value]) => name.startsWith('loading') && value === true);
  return [...isUp.map(([name]) => name), ...(serviceProgress.loading ? ['serviceProgress'] : [])];
};

/** The parts of the dashboard that were asked for, by the end of their paths. */
const parts = ({ service }: Client) =>
  service.world.requests
    .map(({ path }) => /(advocate-admin|services)\/(?:branches\/)?(?:\d+\/)?([\w-]+)\/$/.exec(path)?.[2])
    .filter(Boolean);

const personal = [
  'personal-chart',
  'personal-earnings',
  'personal-leads',
  'personal-leads-count',
  'personal-orders',
  'advocate-service',
];
const ofBranch = ['data-chart', 'dashboard-data', 'lead-service-progress'];
const saigon: Branch = { id: 81, name: 'Sài Gòn' };
const district1: Branch = { id: 71, name: 'District 1' };

describe('the load of the advocate mode', () => {
  it.each<[string, string, Partial<AffiliateMode>, string[], boolean]>([
    ['an advocate', 'adv', {}, personal, true],
    ['a manager of a partner bank', 'boss', { managedBranch: saigon }, ofBranch, true],
    ['the same without a branch', 'boss', {}, personal, true],
    ['a supporter', 'sup', { geneLeadMode: true, managedBranch: district1 }, ofBranch, false],
  ])('of %s brings what the dashboard shows, and ends every spinner', async (_, name, mode, expected, hasCart) => {
    const client = await inMode(name, mode);
    client.store.dispatch(actionGetAllNeedAdvocate());
    await until(() => client.service.world.requests.some(({ path }) => path === '/api/v1/mobile-config/'));
    const paths = client.service.world.requests.map(({ path }) => path);
    expect(parts(client)).toEqual(expected);
    expect(paths.includes('/api/v1/affiliate/cart/')).toBe(hasCart);
    expect(paths).not.toContain('/api/v2/test-report-card/');
    expect(flags(client)).toEqual([]);
  });

  it('that is cut off by a change to support mode leaves no cart loading', async () => {
    const client = await inMode('adv', {});
    client.service.world.rules.push({ path: '/api/v1/affiliate/cart/', delay: 10 });
    client.store.dispatch(actionGetAllNeedAdvocate());
    await until(() => client.store.getState().cart.cart.loading);
    client.store.dispatch(actionUpdateAdvocateMode({ geneLeadMode: true }));
    client.store.dispatch(actionGetAllNeedAdvocate());
    expect(client.store.getState().cart.cart.loading).toBe(false);
  });

  it('leaves nothing of the advocates’ shop to the customer', async () => {
    const client = await inMode('sup', { geneLeadMode: true, organization: { id: 7 } });
    const { requests, rules } = client.service.world;
    rules.push({
      path: '/api/v2/shop-category/',
      body: { results: [{ id: 1 }] },
      status: 200,
      returnDelay: 10,
      times: 1,
    });
    client.store.dispatch(actionGetAllNeedAdvocate());
    await until(() => requests.length > 0);
    client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: false, geneLeadMode: false }));
    client.store.dispatch(actionLeaveMode());
    await until(() => client.store.getState().shop.services.length > 0);
    expect(client.store.getState().shop.services.length).toBeGreaterThan(1);
  });

  it('asks the shop for the organisation’s own offers', async () => {
    const client = await inMode('sup', { geneLeadMode: true, organization: { id: 7 } });
    client.store.dispatch(actionGetAllNeedAdvocate());
    await until(() => advocateOf(client).affiliate.organization?.name !== undefined);
    expect(client.service.world.requests[0]?.query).toEqual({ org_id: '7' });
    expect(advocateOf(client).affiliate.organization?.branches).toHaveLength(2);
  });
});

describe('the dashboard', () => {
  it('holds figures that fit together', async () => {
    const client = await inMode('adv', {});
    client.store.dispatch(actionRefreshDashboard());
    expect(flags(client)).toHaveLength(5);
    await until(() => flags(client).length === 0);
    const { leadsList, advocateLeadCount, advocateOrders, personalChart, earningData } = advocateOf(client);
    expect(advocateLeadCount.total_leads_created).toBe(leadsList.length);
    expect(advocateOrders.length).toBeGreaterThan(0);
    expect(earningData.earning).toBe(personalChart.chart_data?.at(-1)?.earnings);
  });

  it('keeps no flag up when the service fails', async () => {
    const client = await inMode('adv', { managedBranch: saigon });
    client.service.world.rules.push({ path: '/api/', status: 500 });
    client.store.dispatch(actionRefreshDashboard());
    expect(flags(client)).toHaveLength(8);
    await until(() => flags(client).length === 0);
  });

  it('never shows one branch’s figures, or that they are missing, under another one’s name', async () => {
    const client = await inMode('boss', { managedBranch: saigon });
    const { rules } = client.service.world;
    rules.push({ path: '/api/v3/advocate-admin/branches/81/', returnDelay: 10 });
    client.store.dispatch(actionGetBranchDataChart());
    client.store.dispatch(actionGetDashboardDataBranch());
    await until(() => parts(client).length === 2);
    rules.push({ path: '/api/v3/advocate-admin/branches/82/', returnDelay: 40 });
    client.store.dispatch(actionUpdateAdvocateMode({ managedBranch: { id: 82, name: 'Thủ Đức' } }));
    client.store.dispatch(actionRefreshDashboard());
    await new Promise((resolve) => setTimeout(resolve, 25));
    expect(advocateOf(client)).toMatchObject({ branchDataChart: {}, branchDataDashboard: {}, failed: {} });
    expect(flags(client)).toContain('loadingBranchChart');
    await until(() => flags(client).length === 0);
    expect(advocateOf(client).branchDataChart.total_revenue).toBe(146_000_000);
  });

  it('keeps what came last when an older answer is late', async () => {
    const client = await inMode('adv', {});
    client.service.world.rules.push({ path: '/api/v3/advocate-admin/31/personal-orders/', returnDelay: 30, times: 1 });
    client.store.dispatch(actionRefreshDashboard());
    await until(() => parts(client).includes('personal-orders'));
    client.store.dispatch(actionGetPersonalOrders());
    await until(() => parts(client).includes('advocate-service'));
    const { advocateOrders, failed } = advocateOf(client);
    expect([advocateOrders.length > 0, failed.orders]).toEqual([true, false]);
  });
});
