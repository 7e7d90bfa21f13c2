import type {
  Branch,
  BranchDashboard,
  BranchRevenue,
  OrganizationUnit,
  RevenueRow,
} from '../../src/core/advocate/records';
import { leadType } from '../../src/foundation/constants/leads';
import { clinic } from '../samples/clinic';
import { content } from '../samples/content';
import type { Worded } from '../words';
import type { Account } from '../world';
import { seedOrders } from './advocateOrders';
import { type Months, monthsOf, rowFigures, sumOf, totalOf } from './advocates';
import { leadCount, type StoredLead, seedLeads } from './leads';

type Unit = Worded<Branch>;

/** The organisations whose branches somebody manages or supports, each as a tree down to its advocates. */
const organisations: readonly Unit[] = [content<Branch>('advocate/organisation'), clinic];

const below = (unit: Unit): Unit[] => [unit, ...(unit.children ?? []).flatMap(below)];

/** The unit with this id below these, or one of them. */
export const findUnit = (units: readonly Unit[], id: string | undefined): Unit | undefined =>
  units.flatMap(below).find((unit) => String(unit.id) === id);

/** The branches that the user manages or supports, whole. */
export function managedUnits({
  profile: { affiliator, support_organizations = [] },
}: Pick<Account, 'profile'>): Unit[] {
  const branches = [
    ...(affiliator?.managed_branches ?? []),
    ...support_organizations.flatMap(({ branches: supported = [] }) => supported),
  ];
  return branches.flatMap(({ id }) => findUnit(organisations, String(id)) ?? []);
}

type Office = Worded<OrganizationUnit>;

/** What can be chosen of an organisation, by the kind of unit. Branches name their area. */
const offices =
  content<Record<string, { results: (OrganizationUnit & { parent_id?: number })[] }>>('advocate/branches');

/** Long lists of departments belong to the first branch, the others have those of the tree. */
const WITH_MANY = '81';

export function officesOf(type: string, parentId?: string): Office[] {
  const all = offices[type]?.results ?? [];
  if (type === 'branch' && parentId) return all.filter(({ parent_id }) => String(parent_id) === parentId);
  if (type !== 'department' || parentId === WITH_MANY) return all;
  return (findUnit(organisations, parentId)?.children ?? []).map(({ id, name }) => ({ id, name }));
}

/** An advocate's own, a branch's from all advocates below it. */
export const unitMonths = (unit: Unit): Months =>
  unit.is_advocate_only ? monthsOf(Number(unit.id)) : sumOf((unit.children ?? []).map(unitMonths));

const countBy = <T>(list: T[], keyOf: (entry: T) => string | number): Record<string, number> => {
  const counts: Record<string, number> = {};
  for (const entry of list) counts[keyOf(entry)] = (counts[keyOf(entry)] ?? 0) + 1;
  return counts;
};

const OWN_LEADS = 12;
const THIS_MONTH = 30;

const leadsOf = ({ id, organization }: Unit, count: number): StoredLead[] =>
  seedLeads(Number(id), count, String(organization?.lead_definition_type_group));

/** By how many work there, and no two branches the same: a mix-up of branches must show. */
export const branchLeads = (branch: Unit): StoredLead[] =>
  leadsOf(branch, advocatesBelow(branch).length * 4 - 3 + (Number(branch.id) % 5));

/** Of an advocate below somebody; `organization` is that of the branch. */
export const advocateLeads = (advocate: Unit, organization: Unit['organization']): StoredLead[] =>
  leadsOf({ ...advocate, organization }, OWN_LEADS);

/** Without what is below it. */
const alone = ({ children: _, ...unit }: Unit): Unit => unit;

const branchesIn = ({ children = [] }: Unit) => children.filter(({ is_branch }) => is_branch);

export const lowerGrade = (branch: Unit): Worded<BranchRevenue>[] =>
  branchesIn(branch).map((unit) => ({ branch: alone(unit), total_revenue: totalOf(unitMonths(unit)) }));

export const branchRows = (branch: Unit, month?: string): Worded<RevenueRow>[] =>
  branchesIn(branch).map((unit) => ({ branch: alone(unit), ...rowFigures(unitMonths(unit), month) }));

/** All who work there. */
export const advocatesBelow = (branch: Unit): Unit[] =>
  below(branch).filter(({ is_advocate_only }) => is_advocate_only);

export const advocateRows = (branch: Unit, month?: string): Worded<RevenueRow>[] =>
  advocatesBelow(branch).map((unit) => ({
    advocate: advocateRecord(unit, branch),
    ...rowFigures(unitMonths(unit), month),
  }));

const advocateRecord = ({ id, name }: Unit, branch: Unit): Worded<NonNullable<RevenueRow['advocate']>> => ({
  id,
  name,
  lead_definition_group_code: branch.organization?.lead_definition_type_group,
  phone: `+8491${String(id).padStart(7, '2')}`,
  created_at: branch.created_at,
  is_active: true,
});

export function branchDashboard(branch: Unit, leads: StoredLead[]): Worded<BranchDashboard> {
  const isNew = ({ type, age }: StoredLead) => type === leadType.KHACH_HANG_THANH_CONG && age < THIS_MONTH;
  return {
    branch_leads_count_data: {
      ...countBy(leads, ({ type }) => type),
      [leadType.KHACH_HANG_THANH_CONG_THANG_NAY]: leads.filter(isNew).length,
    },
    orders_count_data: countBy(seedOrders(leads), ({ state }) => state),
    branch_lead_status_count_data: leadCount(leads),
    lower_grade_overview_data: lowerGrade(branch),
  };
}
