import type {
  AdvocateOrder,
  Lead,
  LeadChange,
  LeadGroup,
  LeadHistoryEntry,
  LeadRelative,
  NewLeadRelative,
} from '../../src/core/advocate/records';
import type { PageOrList } from '../../src/core/request/paging';
import { leadDefinitionGroup } from '../../src/foundation/constants/leads';
import { removeAccents } from '../../src/foundation/formats/words';
import type { Id } from '../../src/foundation/id';
import { ageOf, inDays } from '../days';
import {
  accountOf,
  bodyOf,
  type Call,
  notFound,
  page,
  pageOrList,
  Refusal,
  routes,
  tell,
  withId,
  worldOf,
} from '../http';
import { relationships } from '../samples/kits';
import { stateOf } from '../state/advocateOrders';
import { handOn, historyRecord, managementOf, ownLeads, visibleLeads } from '../state/holdings';
import {
  addRelative,
  changeLead,
  daysLeft,
  heldBy,
  holderOf,
  leadCount,
  leadRecord,
  type StoredLead,
  type StoredRelative,
  serviceCount,
  stageOf,
  trackedServices,
  typeOf,
} from '../state/leads';
import { orderRecord } from '../state/orderRecords';
import { advocatesBelow, leadsBelow, managedUnits } from '../state/organisation';
import { type Worded, words } from '../words';
import { ADMIN, leadsAsked } from './advocate';
import { branchOf } from './organisation';

/** Leads, their relatives and orders that are made now get ids that no sample has. */
export const newId = (c: Call): number => 10_000_000 + worldOf(c).nextNumber();

/** A lead that the user may look at. */
export const leadIn = (c: Call, id: unknown = c.req.param('id')): StoredLead =>
  withId(visibleLeads(worldOf(c), accountOf(c)), id);

/** Only who holds a lead changes it or orders for it. */
export function ownLead(c: Call, id?: unknown): StoredLead {
  const lead = leadIn(c, id);
  if (ownLeads(worldOf(c), accountOf(c)).includes(lead)) return lead;
  throw new Refusal(403, words('This isn’t your lead.', 'Đây không phải Lead của bạn.', '这不是您的潜在客户。'));
}

const nameOf = ({ person }: StoredLead) => String(person.name ?? '');
const phoneOf = ({ person }: StoredLead) => String(person.phone ?? '');

/** As the query wants them: by type, stage, words, and how long they stay with their advocate. */
function wantedLeads(c: Call, leads: readonly StoredLead[]): StoredLead[] {
  const { term = '', status_of_stage, service_process, ordering = '' } = c.req.query();
  const types = (c.req.queries('lead_type') ?? []).filter(Boolean);
  const search = removeAccents(term);
  const found = leads.filter(
    (lead) =>
      (!types.length || types.includes(typeOf(lead))) &&
      (!status_of_stage || String(stageOf(lead)) === status_of_stage) &&
      (!service_process || trackedServices(lead)[Number(service_process) - 1]?.length) &&
      (removeAccents(nameOf(lead)).includes(search) || phoneOf(lead).includes(search)),
  );
  if (!ordering.endsWith('expired_date')) return found;
  const direction = ordering.startsWith('-') ? -1 : 1;
  return found.sort((one, other) => (daysLeft(one) - daysLeft(other)) * direction);
}

const pageSize = (c: Call) => Number(c.req.query('page[size]') ?? c.req.query('page_size')) || undefined;

const listed = (c: Call, leads: readonly StoredLead[]): Worded<Lead>[] =>
  leads.map((lead) => ({
    ...leadRecord(lead),
    management_info: managementOf(worldOf(c), holderOf(lead)),
    orders: lead.orders.map((order) => ({ id: order.id, state: stateOf(order) })),
  }));

/** A page of groups, which names the next one at its top, too. */
function groupPage(c: Call, groups: Worded<LeadGroup>[]) {
  const found = page(c, groups);
  return c.json({ ...tell<{ results: LeadGroup[] }>(c, found as never), next: found.links?.next });
}

function assign(c: Call, leadIds: readonly Id[], advocateId: Id | undefined): void {
  const account = accountOf(c);
  const advocate = managedUnits(account)
    .flatMap(advocatesBelow)
    .find(({ id }) => String(id) === String(advocateId));
  if (!advocate) {
    throw new Refusal(400, words('Please choose an advocate.', 'Vui lòng chọn Advocate.', '请选择顾问。'));
  }
  const chosen = leadIds.map((id) => leadIn(c, id));
  for (const lead of chosen) handOn(lead, Number(advocate.id), account.profile.name ?? '');
}

const relativeRecord = ({ id: lead }: StoredLead, { id, ...relative }: StoredRelative): Worded<LeadRelative> => ({
  ...relative,
  homie_id: id,
  lead,
  shopping_profile_id: id,
  age: relative.dob ? ageOf(String(relative.dob)) : relative.age,
  relationship_to_lead: relationships.find((each) => String(each.id) === String(relative.relationship_to_lead)) ?? null,
});

function relativeIn(c: Call): { lead: StoredLead; relative: StoredRelative } {
  for (const lead of visibleLeads(worldOf(c), accountOf(c))) {
    const relative = lead.relatives.find(({ id }) => String(id) === c.req.param('id'));
    if (relative) return { lead, relative };
  }
  throw notFound();
}

/** The people whom advocates have won for a test. */
export const leads = routes()
  .get('/api/v1/leads/services/advocate-service/', (c) => c.json(serviceCount(ownLeads(worldOf(c), accountOf(c)))))
  .get(`${ADMIN}/:id/personal-leads-count/`, (c) => c.json(leadCount(leadsAsked(c))))
  .get(`${ADMIN}/:id/personal-leads/`, (c) =>
    c.json(tell<PageOrList<Lead>>(c, pageOrList(c, listed(c, wantedLeads(c, leadsAsked(c)))))),
  )
  .get(`${ADMIN}/branches/:id/branch-leads/`, (c) => {
    const found = wantedLeads(c, leadsBelow(worldOf(c).leads, branchOf(c)));
    return c.json(tell<PageOrList<Lead>>(c, page(c, listed(c, found), pageSize(c))));
  })
  .get(`${ADMIN}/branches/:id/area-leads/`, (c) => {
    const branch = branchOf(c);
    const found = wantedLeads(c, leadsBelow(worldOf(c).leads, branch));
    const groups = (branch.children ?? []).map((unit) => ({
      branch: unit.name,
      leads: listed(c, leadsBelow(found, unit)).map((lead) => ({
        ...lead,
        department: lead.management_info?.department,
      })),
    }));
    return groupPage(c, groups.filter(({ leads: held }) => held.length) as Worded<LeadGroup>[]);
  })
  .get(`${ADMIN}/branches/:id/department-leads/`, (c) => {
    const branch = branchOf(c);
    const found = wantedLeads(c, leadsBelow(worldOf(c).leads, branch));
    const groups = advocatesBelow(branch).map(({ id, name }) => ({
      advocate_id: id,
      advocate_name: name,
      leads: heldBy(found, id).map((lead) => ({
        id: lead.id,
        contact_name: nameOf(lead),
        contact_phone: phoneOf(lead),
        remaining_days: leadRecord(lead).remaining_days,
      })),
    }));
    return groupPage(c, groups.filter(({ leads: held }) => held.length) as Worded<LeadGroup>[]);
  })
  .post(`${ADMIN}/:id/assign-leads/`, async (c) => {
    const { lead_ids = [], advocate_id } = await bodyOf<{ lead_ids: Id[]; advocate_id: Id }>(c);
    assign(c, lead_ids, advocate_id);
    return c.json({});
  })
  .post('/api/v2/advocate/leads/assign-to-advocate/', async (c) => {
    const { data = [] } = await bodyOf<{ data: { lead_id: Id; advocate_id: Id }[] }>(c);
    for (const { lead_id, advocate_id } of data) assign(c, [lead_id], advocate_id);
    return c.json({});
  })
  .get('/api/v1/affiliate-lead/', (c) => {
    const found = wantedLeads(c, ownLeads(worldOf(c), accountOf(c)));
    return c.json(tell<PageOrList<Lead>>(c, page(c, listed(c, found))));
  })
  .post('/api/v1/affiliate-lead/', async (c) => {
    const world = worldOf(c);
    const account = accountOf(c);
    const change = await bodyOf<LeadChange>(c);
    if (!change.customer_name || !change.customer_phone) {
      throw new Refusal(
        400,
        words('Name and phone number are needed.', 'Cần có tên và số điện thoại.', '请填写姓名和电话。'),
      );
    }
    if (ownLeads(world, account).some((lead) => phoneOf(lead) === change.customer_phone)) {
      throw new Refusal(
        400,
        words(
          'You have a lead with this phone number.',
          'Bạn đã có Lead với số điện thoại này.',
          '您已有使用此号码的潜在客户。',
        ),
      );
    }
    const { affiliator } = account.profile;
    const lead: StoredLead = {
      id: newId(c),
      holds: [{ advocate: Number(affiliator?.id), since: inDays(0) }],
      group: affiliator?.lead_definition_group_code ?? leadDefinitionGroup.BASIC,
      person: {},
      facts: {},
      interests: [],
      orders: [],
      relatives: [],
    };
    changeLead(lead, change);
    world.leads.unshift(lead);
    return c.json(tell<Lead | undefined>(c, listed(c, [lead])[0]), 201);
  })
  .get('/api/v1/affiliate-lead/:id/', (c) => c.json(tell<Lead | undefined>(c, listed(c, [leadIn(c)])[0])))
  .put('/api/v1/affiliate-lead/:id/', async (c) => {
    const lead = ownLead(c);
    changeLead(lead, await bodyOf<LeadChange>(c));
    return c.json(tell<Lead | undefined>(c, listed(c, [lead])[0]));
  })
  .post('/api/v1/affiliate-lead/:id/mark-as-contacted/', (c) => {
    ownLead(c).isContacted = true;
    return c.json({});
  })
  .get('/api/v1/affiliate-lead/:id/lifecycle-histories/', (c) =>
    c.json(tell<LeadHistoryEntry[]>(c, historyRecord(worldOf(c), leadIn(c)))),
  )
  .get('/api/v2/advocate/leads/:id/homies/', (c) => {
    const lead = leadIn(c);
    const records = lead.relatives.map((relative) => relativeRecord(lead, relative));
    return c.json({ results: tell<LeadRelative[]>(c, records) });
  })
  .post('/api/v1/advocate/lead-homies/', async (c) => {
    const { lead: leadId, ...facts } = await bodyOf<NewLeadRelative>(c);
    const lead = ownLead(c, leadId);
    const relative = { ...facts, id: newId(c) };
    addRelative(lead, relative);
    return c.json(tell<LeadRelative>(c, relativeRecord(lead, relative)), 201);
  })
  .get('/api/v1/advocate/lead-homies/:id/', (c) => {
    const { lead, relative } = relativeIn(c);
    return c.json(tell<LeadRelative>(c, relativeRecord(lead, relative)));
  })
  .get('/api/v1/advocate/lead-homies/:id/orders/', (c) => {
    const { lead, relative } = relativeIn(c);
    const own = lead.orders.filter(({ cart }) => cart.lines.some(({ shopper }) => shopper === relative.id));
    const records = own.map((order) => orderRecord(lead, order));
    return c.json({ results: tell<AdvocateOrder[]>(c, records) });
  });
