import type {
  AdvocateOrder,
  AdvocateService,
  BranchChart,
  BranchDashboard,
  EarningData,
  Lead,
  LeadCount,
} from '../../src/core/advocate/records';
import { ADVOCATE_ORDER_STATE } from '../../src/foundation/constants/commerce';
import { leadType, STATUS_OF_STAGE } from '../../src/foundation/constants/leads';
import { inDays, monthText } from '../days';
import { currencies } from '../money';
import { branchesBelow, leadNames } from '../samples/advocates';
import { products } from '../samples/products';
import type { Worded } from '../words';
import { priceOf, productRecord } from './catalogue';

/** A lead of an advocate or, for a branch, of one of its advocates. */
export interface StoredLead {
  id: number;
  name: string;
  stage: number;
  type: string;
  /** Days until the advocate's hold on the lead ends. */
  remaining: number;
  product: number;
  /** Of a paid test: 0 kit sent, to 4 talked about. */
  progress: number;
  age: number;
}

export interface StoredOrder {
  id: number;
  lead: number;
  state: number;
  product: number;
  /** Days */
  age: number;
}

const { CREATED, CREATED_ORDER, CONTACTED, PAYMENT_DONE } = STATUS_OF_STAGE;
const stages = [CREATED, CONTACTED, PAYMENT_DONE, CREATED_ORDER, CREATED, PAYMENT_DONE, CONTACTED];
const holds = [30, 2, 180, 1, 31, 90, 0, -1];
const states = Object.values(ADVOCATE_ORDER_STATE);
const MONTHS = 14;

const pick = <T>(list: readonly [T, ...T[]] | readonly T[], index: number): T => list[index % list.length] as T;

function typeOf(stage: number, remaining: number): string {
  if (stage === PAYMENT_DONE) return leadType.KHACH_HANG_THANH_CONG;
  if (remaining < 0) return leadType.EXPIRED;
  return remaining < 3 ? leadType.EXPIRING : leadType.ACTIVE;
}

/** The same owner always has the same leads. */
export function seedLeads(ownerId: number, count = 0): StoredLead[] {
  return Array.from({ length: count }, (_, index) => {
    const stage = pick(stages, index);
    const remaining = pick(holds, index);
    return {
      id: ownerId * 100 + index,
      name: pick(leadNames, ownerId + index),
      stage,
      remaining,
      type: typeOf(stage, remaining),
      product: pick(products, index).id,
      progress: index % 5,
      age: 3 * index + 1,
    };
  });
}

export const seedOrders = (leads: StoredLead[]): StoredOrder[] =>
  leads
    .filter(({ stage }) => stage >= CREATED_ORDER)
    .map(({ id, product, age }, index) => ({ id: id + 50, lead: id, product, age, state: pick(states, index + 1) }));

const productWith = (id: number) => products.find((product) => product.id === id);

export function leadRecord(lead: StoredLead): Worded<Lead> {
  const { id, name, stage, type, remaining, age } = lead;
  const product = productWith(lead.product);
  const tracked = product && stage === PAYMENT_DONE ? [{ name: product.name, created_at: inDays(-age) }] : [];
  const at = (progress: number) => (lead.progress === progress ? tracked : []);
  return {
    id,
    contact_name: name,
    userprofile: { name, phone: `+8490${String(id).slice(-7).padStart(7, '1')}`, gender: 1 + (id % 2) },
    test_categories: product && [productRecord(product)],
    lead_type: type,
    status_of_stage: stage,
    remaining_days: remaining,
    has_pending_affiliate_orders: stage === CREATED_ORDER,
    lifecycle_histories: 1,
    list_service_in_customer_receive: at(0),
    list_services_with_sample_collection_tessaron: at(1),
    list_services_with_sample_collection_us: at(2),
    list_services_with_test_report_issuance: at(3),
    list_services_with_customer_consult: at(4),
    created_at: inDays(-age),
    is_active: remaining >= 0,
  };
}

export function orderRecord(
  { id, lead, state, product, age }: StoredOrder,
  leads: StoredLead[],
): Worded<AdvocateOrder> {
  const ordered = productWith(product);
  const owner = leads.find((one) => one.id === lead);
  const amount = ordered ? priceOf(ordered) : 0;
  const at = (...shown: number[]) => (shown.includes(state) ? inDays(1 - age) : null);
  const item = ordered && {
    id: id * 10,
    test_category: productRecord(ordered),
    amount,
    amount_by_currencies: currencies(amount),
    original_amount: ordered.price,
    original_amount_by_currencies: currencies(ordered.price),
  };
  return {
    id,
    state,
    created_at: inDays(-age),
    done_at: at(ADVOCATE_ORDER_STATE.DONE),
    cancelled_at: at(ADVOCATE_ORDER_STATE.CANCEL),
    failed_at: at(ADVOCATE_ORDER_STATE.FAIL),
    lead: owner && leadRecord(owner),
    cart: { shopping_profiles: [{ id: lead, name: owner?.name, items: item ? [item] : [] }] },
    is_cancellable: state === ADVOCATE_ORDER_STATE.PENDING,
  };
}

export function leadCount(leads: StoredLead[]): LeadCount {
  const reached = (stage: number) => leads.filter((lead) => lead.stage >= stage).length;
  return {
    total_leads_created: leads.length,
    total_leads_contacted: reached(CONTACTED),
    total_created_order: reached(CREATED_ORDER),
    total_payment_done: reached(PAYMENT_DONE),
    total_leads_not_be_contacted: leads.length - reached(CONTACTED),
    only_contacted_lead: reached(CONTACTED) - reached(CREATED_ORDER),
    only_created_order_lead: reached(CREATED_ORDER) - reached(PAYMENT_DONE),
  };
}

export function serviceCount(leads: StoredLead[]): AdvocateService {
  const at = (progress: number) =>
    leads.filter((lead) => lead.stage === PAYMENT_DONE && lead.progress === progress).length;
  return {
    total_sample_customer_received: at(0),
    total_sample_collection_tessaron: at(1),
    total_sample_collection_us: at(2),
    total_test_report_issuance: at(3),
    total_customer_consult: at(4),
  };
}

const COMMISSION = 0.1;
const TAX = 0.1;

/** A year and two months of revenue, growing with a wave in it. */
export function revenueChart(ownerId: number): BranchChart {
  const chart_data = Array.from({ length: MONTHS }, (_, index) => {
    const wave = 1 + Math.sin(ownerId + index * 1.3) / 3;
    const revenue = Math.round(wave * (12 + index * 1.7)) * 1_000_000;
    return {
      month: monthText(index + 1 - MONTHS),
      revenue,
      earnings: revenue * COMMISSION,
      earning_after_tax: revenue * COMMISSION * (1 - TAX),
    };
  });
  const thisYear = chart_data.filter(({ month }) => month.startsWith(monthText(0).slice(0, 4)));
  const sum = (months: typeof chart_data, name: 'revenue' | 'earnings') =>
    months.reduce((total, month) => total + month[name], 0);
  return {
    chart_data,
    total_revenue: sum(chart_data, 'revenue'),
    total_earnings: sum(chart_data, 'earnings'),
    ytd_revenue: sum(thisYear, 'revenue'),
    ytd_earnings: sum(thisYear, 'earnings'),
  };
}

export function earningsOf(ownerId: number, orders: StoredOrder[]): EarningData {
  const earning = revenueChart(ownerId).chart_data?.at(-1)?.earnings ?? 0;
  const within = (days: number) => orders.filter(({ age }) => age <= days).length;
  return {
    earning,
    tax: TAX * 100,
    apply_advocate_tax: true,
    earning_after_tax: earning * (1 - TAX),
    today: within(1),
    last_7_days: within(7),
    this_month: within(30),
  };
}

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
