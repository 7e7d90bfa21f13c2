import type { Branch, Lead } from '../../src/core/advocate/records';
import type { PaymentRequest } from '../../src/core/payments/records';
import type { Worded } from '../words';
import type { Account } from '../world';
import { type StoredOrder, seedOrders, transferRecord } from './advocateOrders';
import type { StoredLead } from './leads';
import { advocateLeads, advocatesBelow, branchLeads, findUnit, managedUnits } from './organisation';

type Unit = Worded<Branch>;

/** Leads with their orders. */
export interface Holding {
  leads: StoredLead[];
  orders: StoredOrder[];
}

/** The units from the branch down to this advocate. */
function pathTo(unit: Unit, id: unknown): Unit[] {
  if (String(unit.id) === String(id)) return [unit];
  for (const child of unit.children ?? []) {
    const path = pathTo(child, id);
    if (path.length) return [unit, ...path];
  }
  return [];
}

/** Who holds a lead, and where that person works. */
export function managementOf(branch: Unit, advocateId: unknown): Worded<NonNullable<Lead['management_info']>> {
  const path = pathTo(branch, advocateId);
  return {
    advocate: path.at(-1)?.name,
    advocate_id: path.at(-1)?.id,
    department: path.at(-2)?.name,
    branch: branch.name,
  };
}

/** Each lead of a branch is held by one of its advocates. */
function hold(branch: Unit): Holding {
  const advocates = advocatesBelow(branch);
  const leads = branchLeads(branch);
  for (const [index, lead] of leads.entries()) {
    const known = lead.more.management_info?.advocate_id;
    const holder = advocates.some(({ id }) => id === known) ? known : advocates[index % advocates.length]?.id;
    lead.more.management_info = { ...managementOf(branch, holder), area: lead.more.management_info?.area };
  }
  return { leads, orders: seedOrders(leads) };
}

function kept(account: Account, key: string, make: () => Holding): Holding {
  const found = account.below.get(key) ?? make();
  account.below.set(key, found);
  return found;
}

/** The leads of a branch that the user manages or supports, or of a unit below it. What changes there stays. */
export function branchHolding(account: Account, unit: Unit): Holding {
  const root = managedUnits(account).find((branch) => findUnit([branch], String(unit.id))) ?? unit;
  const all = kept(account, String(root.id), () => hold(root));
  if (root.id === unit.id) return all;
  const advocates = advocatesBelow(unit).map(({ id }) => id);
  const leads = all.leads.filter(({ more }) => advocates.includes(more.management_info?.advocate_id ?? 0));
  return { leads, orders: all.orders.filter((order) => leads.some(({ id }) => id === order.lead)) };
}

/** The leads of one advocate below the user. */
export const advocateHolding = (account: Account, advocate: Unit, branch: Unit): Holding =>
  kept(account, String(advocate.id), () => {
    const leads = advocateLeads(advocate, branch.organization);
    for (const { more } of leads) more.management_info ??= managementOf(branch, advocate.id);
    return { leads, orders: seedOrders(leads) };
  });

/** All leads that the user may look at, the user's own first. */
export function holdingsOf(account: Account): Holding[] {
  for (const branch of managedUnits(account)) branchHolding(account, branch);
  return [account, ...account.below.values()];
}

/** What an order of some lead waits for, by the name of its payment: whoever sees the order may read it. */
export const transfersBy = (account: Account, uuid: string): Worded<PaymentRequest>[] =>
  holdingsOf(account).flatMap(({ leads, orders }) =>
    orders
      .filter(({ more }) => more.payment_request_uuid === uuid.toLowerCase())
      .map((order) => transferRecord(order, leads)),
  );
