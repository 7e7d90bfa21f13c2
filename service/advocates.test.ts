import { orderTotal, profilesOf } from '../src/core/advocate/orders';
import type {
  AdvocateOrder,
  Branch,
  BranchChart,
  BranchDashboard,
  EarningMonth,
  Lead,
  LeadChange,
  LeadCount,
  RevenueRow,
} from '../src/core/advocate/records';
import { numberLeaderOfTypes, numberOrderOfTypes } from '../src/core/advocate/tallies';
import type { PendingOrder } from '../src/core/cart/records';
import { askAs } from '../testing/askAs';
import { createService } from './createService';
import { onlyFor } from './samples/products';

const sum = (amounts: (number | undefined)[]) => amounts.reduce<number>((total, amount = 0) => total + amount, 0);
const ADMIN = '/api/v3/advocate-admin';

it.each([
  ['adv', 31],
  ['bank', 33],
  ['mgr', 34],
  ['boss', 3205],
])('tells %s the same of advocate %i on every page', async (name, id) => {
  const { ask } = askAs(name);
  const of = <Body>(page: string) => ask<Body>(`${ADMIN}/${id}/personal-${page}/`);
  const chart = await of<BranchChart>('chart');
  const months = (await of<{ results: EarningMonth[] }>('earnings-detail')).results;
  const rows = (await of<{ results: RevenueRow[] }>('lead-breakdown')).results;
  const orders = await of<AdvocateOrder[]>('orders');
  const leads = await of<Lead[]>('leads');
  const counts = await of<LeadCount>('leads-count');

  const paid = orders.filter(({ state }) => state === 2);
  const shown = paid.filter(({ cart }) => cart).map((order) => orderTotal(profilesOf(order)));
  const inMonths = months.flatMap(({ orders: own = [] }) => own);
  expect(chart.total_revenue).toBeGreaterThan(sum(shown) - 1);
  expect(sum(months.map(({ revenue }) => revenue))).toBe(chart.total_revenue);
  expect(sum(inMonths.map(({ total_paid }) => total_paid))).toBe(chart.total_revenue);
  expect(sum(rows.map(({ total_revenue }) => total_revenue))).toBe(chart.total_revenue);
  expect([inMonths.length, sum(rows.map(({ total_orders }) => total_orders))]).toEqual([paid.length, paid.length]);

  const { numberCustommer } = numberLeaderOfTypes(leads);
  expect([counts.total_leads_created, counts.total_payment_done, rows.length]).toEqual([
    leads.length,
    numberCustommer,
    numberCustommer,
  ]);
  for (const lead of leads) {
    const own = orders.filter((order) => order.lead?.id === lead.id);
    expect(lead.orders?.map((order) => order.id)).toEqual(own.map((order) => order.id));
    expect(lead.has_pending_affiliate_orders).toBe(numberOrderOfTypes(own).numberPending > 0);
  }
});

it.each([
  ['boss', 81],
  ['mgr', 71],
  ['sup', 71],
])('sums what %s sees of branch %i from those who work there', async (name, id) => {
  const { ask } = askAs(name);
  const of = <Body>(page: string) => ask<Body>(`${ADMIN}/branches/${id}/${page}/`);
  const { total_revenue } = await of<BranchChart>('data-chart');
  const { children = [] } = await of<Branch>('hierarchy');
  const figures = await of<BranchDashboard>('dashboard-data');
  const advocates = (await of<{ results: RevenueRow[] }>('advocate-breakdown')).results;
  const lists = await Promise.all(
    advocates.map(({ advocate }) => ask<Lead[]>(`${ADMIN}/${advocate?.id}/personal-leads/`)),
  );
  expect(total_revenue).toBeGreaterThan(0);
  expect(sum(advocates.map((row) => row.total_revenue))).toBe(total_revenue);
  expect(figures.lower_grade_overview_data).toHaveLength(children.length);
  expect(sum(figures.lower_grade_overview_data?.map((row) => row.total_revenue) ?? [])).toBe(total_revenue);
  expect(figures.branch_lead_status_count_data?.total_leads_created).toBe(lists.flat().length);
});

it('shows an advocate and the customer one list of orders', async () => {
  const service = createService();
  const { ask: advocate } = askAs('adv', service);
  const { ask: customer } = askAs('lead', service);
  const waiting = async () => (await customer<{ results: PendingOrder[] }>('/api/v3/lead/pending-orders/')).results;
  const stateOf = async (id: unknown) => (await advocate<AdvocateOrder>(`${ADMIN}/31/personal-orders/${id}/`)).state;
  const order = { lead_id: 3103, items: [{ test_category_id: 213, shopping_profile_id: 3103, is_unlock: false }] };
  const { id } = await advocate<{ id: number }>('/api/v3/advocate/affiliate-orders/', order);
  const [first, second, made] = await waiting();
  expect([made?.id, made?.cart?.items?.map((item) => item.test_category?.id)]).toEqual([id, [213]]);

  await customer(`/api/v1/affiliate-order/${id}/cancel/`, { cancel_reason_type: 1 }, 'PUT');
  await advocate(`/api/v1/affiliate-order/${second?.id}/advocate-cancel/`, {});
  expect([await stateOf(id), (await waiting()).map((each) => each.id)]).toEqual([3, [first?.id]]);

  const revenue = async () => (await advocate<BranchChart>(`${ADMIN}/31/personal-chart/`)).total_revenue ?? 0;
  const before = await revenue();
  await customer('/api/v1/payment-request/pay-cart/', { cart: first?.cart?.id, payment_type: 'BANK' });
  expect([await stateOf(first?.id), await waiting()]).toEqual([5, []]);
  const [payment] = service.world.find('lead')?.payments ?? [];
  if (payment) payment.status = 2;
  expect([await stateOf(first?.id), (await revenue()) - before]).toEqual([2, payment?.amount]);
});

it('works an age out from the birthday, unless another one is typed', async () => {
  const { ask } = askAs('adv');
  const year = new Date().getFullYear();
  const change = (data: LeadChange) => ask<Lead>('/api/v1/affiliate-lead/3100/', data, 'PUT');
  const { age } = await ask<Lead>('/api/v1/affiliate-lead/3100/');
  expect((await change({ customer_age: String(age), customer_dob: `01/01/${year - 30}` })).age).toBe(30);
  expect((await change({ customer_age: '33', customer_dob: `01/01/${year - 30}` })).age).toBe(33);
});

it('lets the transfer for an order arrive', async () => {
  const { ask } = askAs('adv');
  const state = async () => (await ask<AdvocateOrder>(`${ADMIN}/31/personal-orders/31031/`)).state;
  expect(await state()).toBe(5);
  await ask('/__arrive', { account: 'adv', payment: 31031 });
  expect(await state()).toBe(2);
  expect(await ask(`/api/v1/affiliate-lead/3103/`)).toMatchObject({ status_of_stage: 4 });
});

it('keeps a new lead apart from all others, and one that was handed on away from its former advocate', async () => {
  const service = createService();
  const { ask } = askAs('bank', service);
  const lead = await ask<Lead>('/api/v1/affiliate-lead/', { customer_name: 'Hà', customer_phone: '+84901999888' });
  expect(await ask(`/api/v1/affiliate-lead/${lead.id}/`)).toMatchObject({ contact_name: 'Hà', orders: [] });

  const { ask: boss } = askAs('boss', service);
  const idsOf = async (id: number) => (await boss<Lead[]>(`${ADMIN}/${id}/personal-leads/`)).map((each) => each.id);
  const [moved] = await idsOf(3201);
  await boss(`${ADMIN}/32/assign-leads/`, { lead_ids: [moved], advocate_id: 3202 });
  expect([(await idsOf(3201)).includes(moved ?? 0), (await idsOf(3202)).includes(moved ?? 0)]).toEqual([false, true]);
});

it('makes up leads with names of their own and tests that fit them', () => {
  const { leads } = createService().world;
  const names = leads.map(({ person }) => person.name);
  expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([]);
  const wrong = leads.filter(({ id, person, orders }) =>
    orders.some(({ cart }) =>
      cart.lines.some(
        ({ product, shopper }) => shopper === id && onlyFor[product] && onlyFor[product] !== person.gender,
      ),
    ),
  );
  expect(wrong).toEqual([]);
});
