import type {
  AdvocateService,
  Lead,
  LeadChange,
  LeadCount,
  NewLeadRelative,
  TrackedService,
} from '../../src/core/advocate/records';
import { leadDefinitionGroup, leadType, STATUS_OF_STAGE } from '../../src/foundation/constants/leads';
import { ageOf, daysSince, inDays, monthOf, monthText } from '../days';
import { productPictures } from '../pictures';
import { productOf } from '../samples/products';
import type { Worded } from '../words';
import type { Account } from '../world';
import { endOf, isPaid, isPending, type StoredOrder } from './advocateOrders';
import { relativeShopper } from './carts';
import { productRecord } from './catalogue';

/** What is written down of a lead. How far it has come, who holds it and for how long follows from that. */
export interface StoredLead {
  id: number;
  /** Who has held it, from its first day until now. */
  holds: Hold[];
  /** How it is classified: "BASIC", or as the partner bank does. */
  group: string;
  isContacted?: boolean;
  /** Since when all is known that a partner bank asks for. */
  completed?: string;
  person: Worded<NonNullable<Lead['userprofile']>>;
  /** The age only where somebody has typed another one than the birthday tells. */
  facts: Worded<Pick<Lead, 'age' | 'marital_status' | 'number_children' | 'contact_type' | 'cif' | 'note'>>;
  /** Products. */
  interests: number[];
  /** The newest first. */
  orders: StoredOrder[];
  relatives: StoredRelative[];
  /** The account of a lead who is a customer already. */
  customer?: Account;
}

interface Hold {
  advocate: number;
  since: string;
  /** Who has handed the lead on; absent for the advocate who has made it. */
  by?: string;
}

/** Also the id under which is ordered for the relative. */
export type StoredRelative = Worded<Omit<NewLeadRelative, 'lead'>> & { id: number };

const { CREATED, CONTACTED, CREATED_ORDER, PAYMENT_DONE } = STATUS_OF_STAGE;

const HOLD = 180;
const SOON = 3;
const EARLY = 14;
const NON_ACTIVE = 60;

const firstHold = ({ holds: [first] }: StoredLead): Hold => first ?? { advocate: 0, since: inDays(0) };
const lastHold = (lead: StoredLead): Hold => lead.holds.at(-1) ?? firstHold(lead);

export const holderOf = (lead: StoredLead): number => lastHold(lead).advocate;

export const heldBy = (leads: readonly StoredLead[], ...advocates: unknown[]): StoredLead[] =>
  leads.filter((lead) => advocates.some((id) => String(id) === String(holderOf(lead))));

/** Until the advocate's hold on the lead ends. */
export const daysLeft = (lead: StoredLead): number => HOLD - daysSince(lastHold(lead).since);

/** When somebody has become a customer. */
const boughtAt = ({ orders }: StoredLead): string | undefined => orders.filter(isPaid).map(endOf).sort()[0];

export function stageOf({ orders, isContacted }: StoredLead): number {
  if (orders.some(isPaid)) return PAYMENT_DONE;
  if (orders.length) return CREATED_ORDER;
  return isContacted ? CONTACTED : CREATED;
}

export function typeOf(lead: StoredLead): string {
  if (stageOf(lead) === PAYMENT_DONE) return leadType.KHACH_HANG_THANH_CONG;
  if (lead.group === leadDefinitionGroup.BASIC) {
    const days = daysLeft(lead);
    return days < 0 ? leadType.EXPIRED : days < SOON ? leadType.EXPIRING : leadType.ACTIVE;
  }
  if (daysSince(lastHold(lead).since) > NON_ACTIVE) return leadType.KHACH_HANG_KHONG_CHUYEN_DOI;
  const isEarly = daysSince(firstHold(lead).since) - (lead.completed ? daysSince(lead.completed) : 0) <= EARLY;
  return isEarly ? leadType.KHACH_HANG_CHUYEN_DOI_SOM : leadType.KHACH_HANG_CHUYEN_DOI_MUON;
}

export const isNewCustomer = (lead: StoredLead): boolean => {
  const bought = boughtAt(lead);
  return Boolean(bought && monthOf(bought) === monthText(0));
};

const stageLists = [
  'list_service_in_customer_receive',
  'list_services_with_sample_collection_tessaron',
  'list_services_with_sample_collection_us',
  'list_services_with_test_report_issuance',
  'list_services_with_customer_consult',
] as const satisfies readonly (keyof Lead)[];

/** After how many days a bought test gets so far. */
const STAGE_DAYS = [0, 10, 20, 45, 100];

const progressOf = (order: StoredOrder): number => STAGE_DAYS.findLastIndex((days) => daysSince(endOf(order)) >= days);

/** The kits of a paid order are still with the customer. */
export const hasKits = (order: StoredOrder): boolean => isPaid(order) && progressOf(order) === 0;

/** The bought tests of a lead, in the lists of their stages. What somebody has bought alone isn't told. */
export function trackedServices({ orders }: StoredLead): Worded<TrackedService>[][] {
  const lists: Worded<TrackedService>[][] = STAGE_DAYS.map(() => []);
  for (const order of orders) {
    if (!isPaid(order) || order.isByLead) continue;
    const list = lists[progressOf(order)];
    for (const line of order.cart.lines) {
      const product = productOf(line.product);
      const images = [productPictures(line.product)];
      list?.push({ name: product?.name, images, created_at: endOf(order), affiliate_order_id: order.id });
    }
  }
  return lists;
}

const knownAge = ({ person, facts }: StoredLead) => facts.age ?? (person.dob ? ageOf(String(person.dob)) : null);

export function leadRecord(lead: StoredLead): Worded<Lead> {
  const { id, person, facts, interests, holds, orders } = lead;
  const type = typeOf(lead);
  const isCustomer = type === leadType.KHACH_HANG_THANH_CONG;
  const lists = trackedServices(lead);
  return {
    ...facts,
    id,
    contact_name: person.name,
    userprofile: person,
    dob: person.dob,
    age: knownAge(lead),
    test_categories: interests.flatMap((wanted) => {
      const product = productOf(wanted);
      return product ? [productRecord(product)] : [];
    }),
    lead_type: type,
    status_of_stage: stageOf(lead),
    remaining_days: isCustomer ? undefined : daysLeft(lead),
    has_pending_affiliate_orders: orders.some(isPending),
    lifecycle_histories: holds.length,
    shopping_profile_id: id,
    created_at: firstHold(lead).since,
    last_changed_lead_type_at: boughtAt(lead) ?? lead.completed ?? null,
    is_active: type !== leadType.EXPIRED,
    ...Object.fromEntries(stageLists.map((list, index) => [list, lists[index] ?? []])),
  };
}

/** The advocate and the lead's own account shop for the same persons. */
export function addRelative({ relatives, customer }: StoredLead, relative: StoredRelative): void {
  relatives.push(relative);
  customer?.shoppers.push(relativeShopper(relative));
}

/** What the advocate has typed; members that are left out stay as they were. */
export function changeLead(lead: StoredLead, change: LeadChange): void {
  const { person, facts } = lead;
  const set = <Name extends keyof LeadChange>(name: Name, write: (value: LeadChange[Name]) => void) => {
    if (change[name] !== undefined) write(change[name]);
  };
  const numberOf = (value: unknown) => (value === null || value === '' ? null : Number(value));

  set('test_category_ids', (ids = []) => {
    lead.interests = ids.map(Number);
  });
  set('customer_name', (name) => {
    person.name = name;
  });
  set('customer_phone', (phone) => {
    person.phone = phone;
  });
  set('customer_address', (address) => {
    person.address = address;
  });
  set('customer_email', (email) => {
    person.email = email;
  });
  set('customer_gender', (gender) => {
    person.gender = gender ?? undefined;
  });
  set('customer_age', (age) => {
    if (numberOf(age) !== knownAge(lead)) facts.age = numberOf(age);
  });
  set('customer_dob', (dob) => {
    if (dob !== person.dob) facts.age = undefined;
    person.dob = dob;
  });
  set('customer_marriage', (status) => {
    facts.marital_status = status;
  });
  set('customer_number_children', (children) => {
    facts.number_children = numberOf(children);
  });
  set('customer_type', (tier) => {
    facts.contact_type = tier;
  });
  set('customer_cif', (cif) => {
    facts.cif = cif;
  });
  set('note', (note) => {
    facts.note = note;
  });
}

export function leadCount(leads: readonly StoredLead[]): LeadCount {
  const reached = (stage: number) => leads.filter((lead) => stageOf(lead) >= stage).length;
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

export function serviceCount(leads: readonly StoredLead[]): AdvocateService {
  const all = leads.map(trackedServices);
  const at = (progress: number) => all.reduce((total, lists) => total + (lists[progress]?.length ?? 0), 0);
  return {
    total_sample_customer_received: at(0),
    total_sample_collection_tessaron: at(1),
    total_sample_collection_us: at(2),
    total_test_report_issuance: at(3),
    total_customer_consult: at(4),
  };
}
