import type {
  Branch,
  BranchDashboard,
  BranchRevenue,
  Lead,
  OrganizationUnit,
  RevenueRow,
} from '../../src/core/advocate/records';
import { leadType } from '../../src/foundation/constants/leads';
import { clinic } from '../samples/clinic';
import { content } from '../samples/content';
import type { Worded, Wording } from '../words';
import type { Account } from '../world';
import { stateOf } from './advocateOrders';
import { revenueOf, rowFigures } from './advocates';
import { heldBy, isNewCustomer, leadCount, type StoredLead, typeOf } from './leads';
import { ordersOf } from './orderRecords';

type Unit = Worded<Branch>;

/** The organisations whose branches somebody manages or supports, each as a tree down to its advocates. */
const organisations: readonly Unit[] = [content<Branch>('advocate/organisation'), clinic];

const below = (unit: Unit): Unit[] => [unit, ...(unit.children ?? []).flatMap(below)];

/** The unit with this id below these, or one of them. */
export const findUnit = (units: readonly Unit[], id: string | undefined): Unit | undefined =>
  units.flatMap(below).find((unit) => String(unit.id) === id);

/** A branch as the profile of somebody who looks after it names it. */
export function branchRecord(wanted: number): Branch {
  const { id, name, is_branch, is_leaf, created_at, organization } = findUnit(organisations, String(wanted)) ?? {};
  return { id, name, is_branch, is_leaf, created_at, organization } as Branch;
}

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

const countBy = <T>(list: T[], keyOf: (entry: T) => string | number): Record<string, number> => {
  const counts: Record<string, number> = {};
  for (const entry of list) counts[keyOf(entry)] = (counts[keyOf(entry)] ?? 0) + 1;
  return counts;
};

/** All who work there. */
export const advocatesBelow = (branch: Unit): Unit[] =>
  below(branch).filter(({ is_advocate_only }) => is_advocate_only);

/** The leads of a branch are those of its advocates. */
export const leadsBelow = (leads: readonly StoredLead[], unit: Unit): StoredLead[] =>
  heldBy(leads, ...advocatesBelow(unit).map(({ id }) => id));

/** All advocates of the organisations, each with the way of telling leads apart there. */
export const employed = organisations.flatMap((organisation) =>
  advocatesBelow(organisation).map(({ id }) => ({
    id: Number(id),
    group: String(organisation.organization?.lead_definition_type_group),
  })),
);

/** The units from the organisation down to this advocate. */
function pathTo(units: readonly Unit[], id: unknown): Unit[] {
  for (const unit of units) {
    if (String(unit.id) === String(id)) return [unit];
    const path = pathTo(unit.children ?? [], id);
    if (path.length) return [unit, ...path];
  }
  return [];
}

/** Where an advocate works; nothing for those who belong to no organisation here. */
export function workplaceOf(id: unknown): Worded<NonNullable<Lead['management_info']>> | undefined {
  const path = pathTo(organisations, id);
  const unit = (kind: string) => path.find(({ type }) => (type?.name as Wording | undefined)?.en === kind)?.name;
  const advocate = path.at(-1);
  return (
    advocate && {
      advocate: advocate.name,
      advocate_id: advocate.id,
      department: unit('Department'),
      branch: unit('Branch'),
      area: unit('Area'),
    }
  );
}

/** Without what is below it. */
const alone = ({ children: _, ...unit }: Unit): Unit => unit;

const branchesIn = ({ children = [] }: Unit) => children.filter(({ is_branch }) => is_branch);

export const lowerGrade = (leads: readonly StoredLead[], branch: Unit): Worded<BranchRevenue>[] =>
  branchesIn(branch).map((unit) => ({ branch: alone(unit), total_revenue: revenueOf(leadsBelow(leads, unit)) }));

export const branchRows = (leads: readonly StoredLead[], branch: Unit, month?: string): Worded<RevenueRow>[] =>
  branchesIn(branch).map((unit) => ({ branch: alone(unit), ...rowFigures(leadsBelow(leads, unit), month) }));

export const advocateRows = (leads: readonly StoredLead[], branch: Unit, month?: string): Worded<RevenueRow>[] =>
  advocatesBelow(branch).map((unit) => ({
    advocate: advocateRecord(unit, branch),
    ...rowFigures(heldBy(leads, unit.id), month),
  }));

const advocateRecord = ({ id, name }: Unit, branch: Unit): Worded<NonNullable<RevenueRow['advocate']>> => ({
  id,
  name,
  lead_definition_group_code: branch.organization?.lead_definition_type_group,
  phone: `+8491${String(id).padStart(7, '2')}`,
  created_at: branch.created_at,
  is_active: true,
});

export function branchDashboard(all: readonly StoredLead[], branch: Unit): Worded<BranchDashboard> {
  const leads = leadsBelow(all, branch);
  return {
    branch_leads_count_data: {
      ...countBy(leads, typeOf),
      [leadType.KHACH_HANG_THANH_CONG_THANG_NAY]: leads.filter(isNewCustomer).length,
    },
    orders_count_data: countBy(ordersOf(leads), ({ order }) => stateOf(order)),
    branch_lead_status_count_data: leadCount(leads),
    lower_grade_overview_data: lowerGrade(all, branch),
  };
}
