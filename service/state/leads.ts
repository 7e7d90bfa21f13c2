import type { AdvocateService, Lead, LeadCount } from '../../src/core/advocate/records';
import { leadType, STATUS_OF_STAGE } from '../../src/foundation/constants/leads';
import { inDays } from '../days';
import { leadNames } from '../samples/advocates';
import { productOf, products } from '../samples/products';
import type { Worded } from '../words';
import { productRecord } from './catalogue';

export interface SampleLeads {
  /** Leads of an advocate. */
  leads?: number;
}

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

const { CREATED, CREATED_ORDER, CONTACTED, PAYMENT_DONE } = STATUS_OF_STAGE;
const stages = [CREATED, CONTACTED, PAYMENT_DONE, CREATED_ORDER, CREATED, PAYMENT_DONE, CONTACTED];
const holds = [30, 2, 180, 1, 31, 90, 0, -1];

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

export function leadRecord(lead: StoredLead): Worded<Lead> {
  const { id, name, stage, type, remaining, age } = lead;
  const product = productOf(lead.product);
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
