import type {
  Lead,
  LeadChange,
  LeadGroup,
  LeadHistoryEntry,
  LeadRelative,
  NewLeadRelative,
} from '../../src/core/advocate/records';
import type { PageOrList } from '../../src/core/request/paging';
import { leadType, STATUS_OF_STAGE } from '../../src/foundation/constants/leads';
import { removeAccents } from '../../src/foundation/formats/words';
import type { Id } from '../../src/foundation/id';
import { inDays } from '../days';
import { accountOf, bodyOf, type Call, notFound, page, pageOrList, Refusal, routes, tell, worldOf } from '../http';
import { relationships } from '../samples/kits';
import { orderRecord, type StoredOrder } from '../state/advocateOrders';
import { branchHolding, holdingsOf, managementOf } from '../state/holdings';
import {
  changeLead,
  heldBy,
  leadCount,
  leadRecord,
  type StoredLead,
  serviceCount,
  trackedServices,
} from '../state/leads';
import { advocatesBelow, managedUnits } from '../state/organisation';
import { type Worded, words } from '../words';
import { ADMIN, ownAdvocate } from './advocate';
import { branchOf } from './organisation';

/** A lead that the user may look at, with the orders among which its own are. */
export function leadIn(c: Call, id: unknown = c.req.param('id')): { lead: StoredLead; orders: StoredOrder[] } {
  for (const { leads, orders } of holdingsOf(accountOf(c))) {
    const lead = leads.find((each) => String(each.id) === String(id));
    if (lead) return { lead, orders };
  }
  throw notFound();
}

/** Only who holds a lead changes it. */
function ownLead(c: Call): StoredLead {
  const lead = accountOf(c).leads.find(({ id }) => String(id) === c.req.param('id'));
  if (lead) return lead;
  leadIn(c);
  throw new Refusal(403, words('This isn’t your lead.', 'Đây không phải Lead của bạn.', '这不是您的潜在客户。'));
}

const phoneOf = (lead: StoredLead) => String(leadRecord(lead).userprofile?.phone ?? '');

/** As the query wants them: by type, stage, words, and how long they stay with their advocate. */
function wantedLeads(c: Call, leads: readonly StoredLead[]): StoredLead[] {
  const { term = '', status_of_stage, service_process, ordering = '' } = c.req.query();
  const types = (c.req.queries('lead_type') ?? []).filter(Boolean);
  const search = removeAccents(term);
  const found = leads.filter(
    (lead) =>
      (!types.length || types.includes(lead.type)) &&
      (!status_of_stage || String(lead.stage) === status_of_stage) &&
      (!service_process || trackedServices(lead)[Number(service_process) - 1]?.length) &&
      (removeAccents(lead.name).includes(search) || phoneOf(lead).includes(search)),
  );
  if (!ordering.endsWith('expired_date')) return found;
  const direction = ordering.startsWith('-') ? -1 : 1;
  return found.sort((one, other) => (one.remaining - other.remaining) * direction);
}

const pageSize = (c: Call) => Number(c.req.query('page[size]') ?? c.req.query('page_size')) || undefined;

const listed = (leads: StoredLead[], orders: readonly StoredOrder[]): Worded<Lead>[] =>
  leads.map((lead) => {
    const own = orders.filter((order) => order.lead === lead.id);
    return { ...leadRecord(lead), orders: own.map(({ id, state }) => ({ id, state })) };
  });

/** A page of groups, which names the next one at its top, too. */
function groupPage(c: Call, groups: Worded<LeadGroup>[]) {
  const found = page(c, groups);
  return c.json({ ...tell<{ results: LeadGroup[] }>(c, found as never), next: found.links?.next });
}

/** Another advocate holds the lead from now on, for as long as a new one. */
function assign(c: Call, leadIds: readonly Id[], advocateId: Id | undefined): void {
  const account = accountOf(c);
  const branch = managedUnits(account).find((unit) =>
    advocatesBelow(unit).some(({ id }) => String(id) === String(advocateId)),
  );
  if (!branch) {
    throw new Refusal(400, words('Please choose an advocate.', 'Vui lòng chọn Advocate.', '请选择顾问。'));
  }
  const chosen = leadIds.map((id) => leadIn(c, id).lead);
  for (const lead of chosen) {
    const holder = managementOf(branch, advocateId);
    if (!lead.history.length) lead.history.push(creationOf(lead));
    lead.history.push({
      created_at: inDays(0),
      assigned_by: account.profile.name,
      advocate_name: holder.advocate,
      department: holder.department,
      branch: holder.branch,
    });
    lead.more.management_info = { ...holder, area: lead.more.management_info?.area };
    lead.more.lifecycle_histories = lead.history.length;
    if (lead.type === leadType.KHACH_HANG_KHONG_CHUYEN_DOI) lead.type = leadType.KHACH_HANG_CHUYEN_DOI_SOM;
    lead.remaining = 180;
  }
}

function creationOf(lead: StoredLead): Worded<LeadHistoryEntry> {
  const { advocate, department, branch, area } = lead.more.management_info ?? {};
  const start_from = leadRecord(lead).created_at;
  return { start_from, created_at: start_from, advocate_name: advocate, department, branch, area };
}

const relativeIn = (c: Call): { relative: Worded<LeadRelative>; lead: StoredLead; orders: StoredOrder[] } => {
  for (const { leads, orders } of holdingsOf(accountOf(c))) {
    for (const lead of leads) {
      const relative = lead.relatives.find(({ homie_id }) => String(homie_id) === c.req.param('id'));
      if (relative) return { relative, lead, orders };
    }
  }
  throw notFound();
};

/** The people whom advocates have won for a test. */
export const leads = routes()
  .get('/api/v1/leads/services/advocate-service/', (c) => c.json(serviceCount(accountOf(c).leads)))
  .get(`${ADMIN}/:id/personal-leads-count/`, (c) => c.json(leadCount(ownAdvocate(c).leads)))
  .get(`${ADMIN}/:id/personal-leads/`, (c) => {
    const { leads: all, orders } = ownAdvocate(c);
    const found = listed(wantedLeads(c, all), orders);
    return c.json(tell<PageOrList<Lead>>(c, pageOrList(c, found)));
  })
  .get(`${ADMIN}/branches/:id/branch-leads/`, (c) => {
    const { leads: all, orders } = branchHolding(accountOf(c), branchOf(c));
    return c.json(tell<PageOrList<Lead>>(c, page(c, listed(wantedLeads(c, all), orders), pageSize(c))));
  })
  .get(`${ADMIN}/branches/:id/area-leads/`, (c) => {
    const branch = branchOf(c);
    const found = wantedLeads(c, branchHolding(accountOf(c), branch).leads);
    const groups = (branch.children ?? []).map((unit) => {
      const below = branchHolding(accountOf(c), unit).leads;
      return {
        branch: unit.name,
        leads: found
          .filter((lead) => below.includes(lead))
          .map((lead) => ({ ...leadRecord(lead), department: lead.more.management_info?.department })),
      };
    });
    return groupPage(c, groups.filter(({ leads: held }) => held.length) as Worded<LeadGroup>[]);
  })
  .get(`${ADMIN}/branches/:id/department-leads/`, (c) => {
    const branch = branchOf(c);
    const found = wantedLeads(c, branchHolding(accountOf(c), branch).leads);
    const groups = advocatesBelow(branch).map(({ id, name }) => ({
      advocate_id: id,
      advocate_name: name,
      leads: found
        .filter(({ more }) => more.management_info?.advocate_id === id)
        .map((lead) => ({
          id: lead.id,
          contact_name: lead.name,
          contact_phone: phoneOf(lead),
          remaining_days: lead.remaining,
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
    const { leads: own, orders } = accountOf(c);
    return c.json(tell<PageOrList<Lead>>(c, page(c, listed(wantedLeads(c, own), orders))));
  })
  .post('/api/v1/affiliate-lead/', async (c) => {
    const account = accountOf(c);
    const change = await bodyOf<LeadChange>(c);
    if (!change.customer_name || !change.customer_phone) {
      throw new Refusal(
        400,
        words('Name and phone number are needed.', 'Cần có tên và số điện thoại.', '请填写姓名和电话。'),
      );
    }
    if (account.leads.some((lead) => phoneOf(lead) === change.customer_phone)) {
      throw new Refusal(
        400,
        words(
          'You have a lead with this phone number.',
          'Bạn đã có Lead với số điện thoại này.',
          '您已有使用此号码的潜在客户。',
        ),
      );
    }
    const owner = Number(account.profile.affiliator?.id ?? account.profile.id);
    const { affiliator } = account.profile;
    const id = owner * 100 + 50 + worldOf(c).nextNumber();
    const lead: StoredLead = {
      id,
      name: '',
      stage: STATUS_OF_STAGE.CREATED,
      type: affiliator?.lead_definition_group_code === 'BASIC' ? leadType.ACTIVE : leadType.KHACH_HANG_CHUYEN_DOI_SOM,
      remaining: 180,
      product: 0,
      progress: 0,
      age: 0,
      more: { management_info: heldBy(account.profile) },
      interests: [],
      relatives: [],
      history: [],
    };
    changeLead(lead, change);
    account.leads.unshift(lead);
    return c.json(tell<Lead>(c, leadRecord(lead)), 201);
  })
  .get('/api/v1/affiliate-lead/:id/', (c) => {
    const { lead, orders } = leadIn(c);
    return c.json(tell<Lead>(c, listed([lead], orders)[0] ?? leadRecord(lead)));
  })
  .put('/api/v1/affiliate-lead/:id/', async (c) => {
    const lead = ownLead(c);
    changeLead(lead, await bodyOf<LeadChange>(c));
    return c.json(tell<Lead>(c, leadRecord(lead)));
  })
  .post('/api/v1/affiliate-lead/:id/mark-as-contacted/', (c) => {
    const lead = ownLead(c);
    lead.stage = Math.max(lead.stage, STATUS_OF_STAGE.CONTACTED);
    return c.json({});
  })
  .get('/api/v1/affiliate-lead/:id/lifecycle-histories/', (c) => {
    const { lead } = leadIn(c);
    return c.json(tell<LeadHistoryEntry[]>(c, lead.history.length ? lead.history : [creationOf(lead)]));
  })
  .get('/api/v2/advocate/leads/:id/homies/', (c) => {
    const { relatives } = leadIn(c).lead;
    return c.json({ results: tell<LeadRelative[]>(c, relatives) });
  })
  .post('/api/v1/advocate/lead-homies/', async (c) => {
    const body = await bodyOf<NewLeadRelative>(c);
    const { lead } = leadIn(c, body.lead);
    const number = lead.relatives.length + 1;
    const relative: Worded<LeadRelative> = {
      ...body,
      homie_id: lead.id * 100 + number,
      shopping_profile_id: lead.id * 10 + number,
      relationship_to_lead: relationships.find(({ id }) => String(id) === String(body.relationship_to_lead)) ?? null,
    };
    lead.relatives.push(relative);
    return c.json(tell<LeadRelative>(c, relative), 201);
  })
  .get('/api/v1/advocate/lead-homies/:id/', (c) => c.json(tell<LeadRelative>(c, relativeIn(c).relative)))
  .get('/api/v1/advocate/lead-homies/:id/orders/', (c) => {
    const { relative, lead, orders } = relativeIn(c);
    const own = orders.filter(({ profiles }) => profiles?.some(({ id }) => id === relative.shopping_profile_id));
    return c.json({
      results: tell(
        c,
        own.map((order) => orderRecord(order, [lead])),
      ),
    });
  });
