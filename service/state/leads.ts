import type { UserProfile } from '../../src/core/account/records';
import type {
  AdvocateService,
  Lead,
  LeadChange,
  LeadCount,
  LeadHistoryEntry,
  LeadRelative,
  TrackedService,
} from '../../src/core/advocate/records';
import { leadDefinitionGroup, leadType, STATUS_OF_STAGE } from '../../src/foundation/constants/leads';
import { inDays } from '../days';
import { leadPeople } from '../samples/advocates';
import { content } from '../samples/content';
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
  /** What is known of the lead beyond that. */
  more: Partial<Worded<Lead>>;
  /** What the lead would like to know more about, where it isn't the product above. */
  interests?: number[];
  relatives: Worded<LeadRelative>[];
  /** Who has held the lead since it was made. */
  history: Worded<LeadHistoryEntry>[];
}

const { CREATED, CREATED_ORDER, CONTACTED, PAYMENT_DONE } = STATUS_OF_STAGE;
const stages = [CREATED, CONTACTED, PAYMENT_DONE, CREATED_ORDER, CREATED, PAYMENT_DONE, CONTACTED];
const holds = [30, 2, 180, 1, 31, 90, 0, -1];
const DAY = 86_400_000;

const stageLists = [
  'list_service_in_customer_receive',
  'list_services_with_sample_collection_tessaron',
  'list_services_with_sample_collection_us',
  'list_services_with_test_report_issuance',
  'list_services_with_customer_consult',
] as const satisfies readonly (keyof Lead)[];

const pick = <T>(list: readonly [T, ...T[]] | readonly T[], index: number): T => list[index % list.length] as T;

const adopters = [
  leadType.KHACH_HANG_CHUYEN_DOI_SOM,
  leadType.KHACH_HANG_CHUYEN_DOI_MUON,
  leadType.KHACH_HANG_CHUYEN_DOI_SOM,
  leadType.KHACH_HANG_KHONG_CHUYEN_DOI,
];

/** Partner banks classify their leads by how fast they were won. */
function typeOf(index: number, stage: number, remaining: number, group: string): string {
  if (stage === PAYMENT_DONE) return leadType.KHACH_HANG_THANH_CONG;
  if (group !== leadDefinitionGroup.BASIC) return pick(adopters, index);
  if (remaining < 0) return leadType.EXPIRED;
  return remaining < 3 ? leadType.EXPIRING : leadType.ACTIVE;
}

const relativesOf = (leadId: number) =>
  (content<{ results: LeadRelative[] }>('advocate/lead-relatives').results ?? []).filter(({ lead }) => lead === leadId);

/** Whose history is told whole. */
const MOVED = 8109;

/** Leads that somebody has described. */
const described = (): StoredLead[] =>
  content<Lead[]>('advocate/leads').map((record) => {
    const { id, contact_name, lead_type, status_of_stage, remaining_days, test_categories = [], ...more } = record;
    const interests = test_categories.map((service) => Number(service.id));
    return {
      id: Number(id),
      name: String(contact_name ?? ''),
      stage: status_of_stage ?? CREATED,
      type: String(lead_type),
      remaining: remaining_days ?? 0,
      product: interests[0] ?? 0,
      progress: Math.max(
        stageLists.findIndex((list) => record[list]?.length),
        0,
      ),
      age: Math.round((Date.now() - Date.parse(String(more.created_at))) / DAY),
      more,
      interests,
      relatives: relativesOf(Number(id)),
      history: id === MOVED ? content<LeadHistoryEntry[]>('advocate/lead-history') : [],
    };
  });

/** Who holds the leads that are the user's own. */
export const heldBy = ({ id, name, affiliator }: UserProfile): NonNullable<Lead['management_info']> => ({
  advocate: name ?? '',
  advocate_id: affiliator?.id ?? id ?? undefined,
  branch: affiliator?.branch?.name,
});

/** The same owner always has the same leads. */
export function seedLeads(ownerId: number, count = 0, group: string = leadDefinitionGroup.BASIC): StoredLead[] {
  const known = described();
  return Array.from({ length: count }, (_, index) => {
    const id = ownerId * 100 + index;
    const stage = pick(stages, index);
    const remaining = pick(holds, index);
    const person = pick(leadPeople, ownerId + index);
    const phone = `+8490${String(id).slice(-7).padStart(7, '1')}`;
    return (
      known.find((lead) => lead.id === id) ?? {
        id,
        name: person.name,
        stage,
        remaining,
        type: typeOf(index, stage, remaining, group),
        product: pick(products, index).id,
        progress: index % 5,
        age: 3 * index + 1,
        more: { dob: person.dob, userprofile: { ...person, phone } },
        relatives: [],
        history: [],
      }
    );
  });
}

/** Files name a test without its picture. */
function withPicture(service: Worded<TrackedService>): Worded<TrackedService> {
  const product = products.find(({ name }) => JSON.stringify(name) === JSON.stringify(service.name));
  return { images: product && productRecord(product).images, ...service };
}

/** The bought tests of a lead, in the lists of their stages. */
export function trackedServices(lead: StoredLead): Worded<TrackedService>[][] {
  const product = productOf(lead.product);
  const bought = { name: product?.name, created_at: inDays(-lead.age), affiliate_order_id: lead.id * 10 };
  return stageLists.map((list, progress) => {
    const known = lead.more[list];
    if (known) return known.map(withPicture);
    return product && lead.stage === PAYMENT_DONE && lead.progress === progress ? [withPicture(bought)] : [];
  });
}

export function leadRecord(lead: StoredLead): Worded<Lead> {
  const { id, name, stage, type, remaining, age, product, more } = lead;
  const interests = lead.interests ?? [product];
  const lists = trackedServices(lead);
  return {
    userprofile: { name },
    lifecycle_histories: Math.max(lead.history.length, 1),
    created_at: inDays(-age),
    is_active: remaining >= 0,
    shopping_profile_id: id,
    has_pending_affiliate_orders: stage === CREATED_ORDER,
    ...more,
    id,
    contact_name: name,
    test_categories: interests.flatMap((wanted) => {
      const found = productOf(wanted);
      return found ? [productRecord(found)] : [];
    }),
    lead_type: type,
    status_of_stage: stage,
    remaining_days: remaining,
    ...Object.fromEntries(stageLists.map((list, index) => [list, lists[index] ?? []])),
  };
}

/** What the advocate has typed; members that are left out stay as they were. */
export function changeLead(lead: StoredLead, change: LeadChange): void {
  const { more } = lead;
  const profile = leadRecord(lead).userprofile ?? {};
  const set = <Name extends keyof LeadChange>(name: Name, write: (value: LeadChange[Name]) => void) => {
    if (change[name] !== undefined) write(change[name]);
  };
  const numberOf = (value: unknown) => (value === null || value === '' ? null : Number(value));

  set('test_category_ids', (ids = []) => {
    lead.interests = ids.map(Number);
  });
  set('customer_name', (name = '') => {
    lead.name = name;
    profile.name = name;
  });
  set('customer_phone', (phone) => {
    profile.phone = phone;
  });
  set('customer_address', (address) => {
    profile.address = address;
  });
  set('customer_email', (email) => {
    profile.email = email;
  });
  set('customer_gender', (gender) => {
    profile.gender = gender ?? undefined;
  });
  set('customer_dob', (dob) => {
    profile.dob = dob;
    more.dob = dob;
  });
  set('customer_age', (age) => {
    more.age = numberOf(age);
  });
  set('customer_marriage', (status) => {
    more.marital_status = status;
  });
  set('customer_number_children', (children) => {
    more.number_children = numberOf(children);
  });
  set('customer_type', (tier) => {
    more.contact_type = tier;
  });
  set('customer_cif', (cif) => {
    more.cif = cif;
  });
  set('note', (note) => {
    more.note = note;
  });
  more.userprofile = profile;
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
