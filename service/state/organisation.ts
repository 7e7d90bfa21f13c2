import type { BranchDashboard } from '../../src/core/advocate/records';
import { branchesBelow } from '../samples/advocates';
import type { Worded } from '../words';
import { seedOrders } from './advocateOrders';
import { revenueChart } from './advocates';
import { leadCount, type StoredLead, seedLeads } from './leads';

const countBy = <T>(list: T[], keyOf: (entry: T) => string | number): Record<string, number> => {
  const counts: Record<string, number> = {};
  for (const entry of list) counts[keyOf(entry)] = (counts[keyOf(entry)] ?? 0) + 1;
  return counts;
};

const BRANCH_LEADS = 34;
export const branchLeads = (branchId: number): StoredLead[] => seedLeads(branchId, BRANCH_LEADS);

export function branchDashboard(branchId: number): Worded<BranchDashboard> {
  const leads = branchLeads(branchId);
  return {
    branch_leads_count_data: countBy(leads, ({ type }) => type),
    orders_count_data: countBy(seedOrders(leads), ({ state }) => state),
    branch_lead_status_count_data: leadCount(leads),
    lower_grade_overview_data: branchesBelow.map((name, index) => ({
      branch: { id: branchId * 10 + index, name, type: { name: 'department' } },
      total_revenue: (revenueChart(branchId + index).total_revenue ?? 0) / branchesBelow.length,
    })),
  };
}
