import type { AdvocateOrder, BranchDashboard, Lead } from '../../src/core/advocate/records';
import type { PageOrList } from '../../src/core/request/paging';
import { accountOf, type Call, notFound, page, Refusal, routes, tell } from '../http';
import {
  branchDashboard,
  branchLeads,
  earningsOf,
  leadCount,
  leadRecord,
  orderRecord,
  revenueChart,
  serviceCount,
} from '../state/advocates';

const ADMIN = '/api/v3/advocate-admin';

/** The advocate whom the path names, who must be the user. */
function own(c: Call) {
  const account = accountOf(c);
  const id = Number(account.profile.affiliator?.id);
  if (!id || c.req.param('id') !== String(id)) throw notFound();
  return { ...account, id };
}

/** A branch that the user manages or supports. */
function branchId(c: Call): number {
  const { affiliator, support_organizations = [] } = accountOf(c).profile;
  const branches = [
    ...(affiliator?.managed_branches ?? []),
    ...support_organizations.flatMap(({ branches: supported = [] }) => supported),
  ];
  const found = branches.find(({ id }) => String(id) === c.req.param('id'));
  if (!found) {
    throw new Refusal(403, {
      en: 'You don’t manage this branch.',
      vi: 'Bạn không quản lý chi nhánh này.',
      zh: '您不管理此分支机构。',
    });
  }
  return Number(found.id);
}

/** Bare without a query, in pages with one. */
const listed = <T>(c: Call, records: T[]) => (Object.keys(c.req.query()).length ? page(c, records) : records);

export const advocate = routes()
  .get('/api/v1/leads/services/advocate-service/', (c) => c.json(serviceCount(accountOf(c).leads)))
  .get(`${ADMIN}/:id/personal-earnings/`, (c) => c.json(earningsOf(own(c).id, own(c).orders)))
  .get(`${ADMIN}/:id/personal-chart/`, (c) => c.json(revenueChart(own(c).id)))
  .get(`${ADMIN}/:id/personal-leads-count/`, (c) => c.json(leadCount(own(c).leads)))
  .get(`${ADMIN}/:id/personal-leads/`, (c) =>
    c.json(tell<PageOrList<Lead>>(c, listed(c, own(c).leads.map(leadRecord)))),
  )
  .get(`${ADMIN}/:id/personal-orders/`, (c) => {
    const { orders, leads } = own(c);
    return c.json(
      tell<PageOrList<AdvocateOrder>>(
        c,
        listed(
          c,
          orders.map((order) => orderRecord(order, leads)),
        ),
      ),
    );
  })
  .get(`${ADMIN}/branches/:id/dashboard-data/`, (c) => c.json(tell<BranchDashboard>(c, branchDashboard(branchId(c)))))
  .get(`${ADMIN}/branches/:id/data-chart/`, (c) => c.json(revenueChart(branchId(c))))
  .get(`${ADMIN}/branches/:id/lead-service-progress/`, (c) => c.json(serviceCount(branchLeads(branchId(c)))));
