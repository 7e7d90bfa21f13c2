import type { BranchDashboard } from '../../src/core/advocate/records';
import { accountOf, type Call, Refusal, routes, tell } from '../http';
import { revenueChart } from '../state/advocates';
import { serviceCount } from '../state/leads';
import { branchDashboard, branchLeads } from '../state/organisation';
import { ADMIN } from './advocate';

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

/** Branches and those who work there. */
export const organisation = routes()
  .get(`${ADMIN}/branches/:id/dashboard-data/`, (c) => c.json(tell<BranchDashboard>(c, branchDashboard(branchId(c)))))
  .get(`${ADMIN}/branches/:id/data-chart/`, (c) => c.json(revenueChart(branchId(c))))
  .get(`${ADMIN}/branches/:id/lead-service-progress/`, (c) => c.json(serviceCount(branchLeads(branchId(c)))));
