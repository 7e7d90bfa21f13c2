import type { Lead } from '../../../core/advocate/records';
import type { Id } from '../../../foundation/id';

/** A lead that shall go to somebody else, with the advocate who holds it. */
export type HeldLead = Lead & { advocate_id?: Id };

/** Picked once more it is left out again. */
export const togglePicked = (picked: readonly HeldLead[], lead: Lead, advocate_id: Id | undefined): HeldLead[] =>
  picked.some(({ id }) => id === lead.id)
    ? picked.filter(({ id }) => id !== lead.id)
    : [...picked, { ...lead, advocate_id }];

/** Once for each lead, as the service expects it. */
export const holdersText = (leads: readonly HeldLead[]): string =>
  `[${leads.map(({ advocate_id }) => advocate_id).join(',')}]`;
