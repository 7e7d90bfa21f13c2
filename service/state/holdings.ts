/*
 * Seeds the leads of all advocates, written-down ones and invented ones, and answers who may see a
 * lead and who has held it. Both kinds pass through storedLead, which derives the ids. The last
 * entry of holds names the present holder, and handing on appends to that list.
 */
import type { Lead, LeadHistoryEntry } from '../../src/core/advocate/records';
import { leadDefinitionGroup } from '../../src/foundation/constants/leads';
import { inDays } from '../days';
import { inventLeads, ownHoldings, type SampleLead } from '../samples/advocates';
import { content } from '../samples/content';
import type { Worded } from '../words';
import type { Account, World } from '../world';
import { cartOf, type StoredOrder } from './advocateOrders';
import { heldBy, holderOf, type StoredLead } from './leads';
import { employed, leadsBelow, managedUnits, workplaceOf } from './organisation';

/** As it is kept: the ids of its family and its orders follow from its own. */
function storedLead(sample: SampleLead, group: string): StoredLead {
  const { id, orders = [], relatives = [] } = sample;
  // Lead 7 has relatives 71, 72 and so on.
  const family = relatives.map((relative, index) => ({ ...relative, id: id * 10 + index + 1 }));
  // The lead is at place 0 and the relatives follow, matching the order of the lists in tests.
  const persons = [id, ...family.map((relative) => relative.id)];
  return {
    ...sample,
    group,
    relatives: family,
    orders: orders.map(({ tests, ...order }, index): StoredOrder => {
      // Orders are listed newest first, so ids count down: three orders of lead 12 become 122, 121
      // and 120.
      const orderId = id * 10 + orders.length - 1 - index;
      const lines = tests.flatMap((products, place) =>
        products.map((product) => ({ product, shopper: persons[place] })),
      );
      return { ...order, id: orderId, cart: cartOf(orderId, lines) };
    }),
  };
}

/** The leads of all advocates. Those who work for an organisation have a few each. */
export function seedLeads(): StoredLead[] {
  // The present holder decides the group; one who is not employed by an organisation gives BASIC.
  const groupOf = ({ holds }: SampleLead) =>
    employed.find(({ id }) => id === holds.at(-1)?.advocate)?.group ?? leadDefinitionGroup.BASIC;
  const described = (content<SampleLead[]>('advocate/leads') as SampleLead[]).map((lead) =>
    storedLead(lead, groupOf(lead)),
  );
  // Employee 7 gets first 700, 3 customers and 6 others.
  const holdings = [
    ...ownHoldings,
    ...employed.map(({ id, group }) => ({
      advocate: id,
      group,
      first: id * 100,
      customers: 2 + (id % 3),
      others: 3 + (id % 4),
    })),
  ];
  // Runs on across holdings, telling inventLeads how many people were invented before.
  let people = 0;
  const invented = holdings.flatMap((holding) => {
    const leads = inventLeads(holding, people);
    people += leads.length;
    return leads.map((lead) => storedLead(lead, holding.group));
  });
  return [...described, ...invented];
}

/**
 * An account without an affiliator holds none.
 */
export const ownLeads = ({ leads }: World, { profile }: Account): StoredLead[] => heldBy(leads, profile.affiliator?.id);

/** All leads that the user may look at, the user's own first. */
export const visibleLeads = (world: World, account: Account): StoredLead[] => [
  ...ownLeads(world, account),
  ...managedUnits(account).flatMap((branch) => leadsBelow(world.leads, branch)),
];

/** An advocate, and where that person works. */
export function managementOf({ accounts }: World, id: unknown): Worded<NonNullable<Lead['management_info']>> {
  // Accounts come first, then the organisation's staff; an unknown id gives an empty record.
  const own = accounts.find(({ profile }) => profile.affiliator && String(profile.affiliator.id) === String(id));
  if (!own) return workplaceOf(id) ?? {};
  const { name, affiliator } = own.profile;
  return { advocate: name ?? '', advocate_id: affiliator?.id, branch: affiliator?.branch?.name };
}

export const historyRecord = (world: World, { holds }: StoredLead): Worded<LeadHistoryEntry>[] =>
  holds.map(({ advocate, since, by }) => {
    // The id is taken out so that it doesn't end up in the history entry.
    const { advocate: advocate_name, advocate_id: _, ...place } = managementOf(world, advocate);
    return { advocate_name, ...place, created_at: since, ...(by ? { assigned_by: by } : { start_from: since }) };
  });

/** Another advocate holds the lead from now on, for as long as a new one. */
export function handOn(lead: StoredLead, advocate: number, by: string): void {
  // Handing a lead to its present holder changes nothing, so the running hold can't be renewed
  // that way.
  if (holderOf(lead) !== advocate) lead.holds.push({ advocate, since: inDays(0), by });
}
