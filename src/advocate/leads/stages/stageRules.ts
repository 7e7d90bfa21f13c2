import type { LeadCount } from '../../../core/advocate/records';
import { STATUS_OF_STAGE } from '../../../foundation/constants/leads';
import type { TextKey } from '../../../foundation/texts/keys';

const { CREATED, CONTACTED, CREATED_ORDER } = STATUS_OF_STAGE;

const headlines: Record<number, { text: TextKey; count: keyof LeadCount }> = {
  [CREATED]: { text: 'affiliate.have_not_been_contacted', count: 'total_leads_not_be_contacted' },
  [CONTACTED]: { text: 'affiliate.have_not_been_create_order', count: 'only_contacted_lead' },
  [CREATED_ORDER]: { text: 'affiliate.have_not_been_paid', count: 'only_created_order_lead' },
};

/** How many leads wait for the next step; nothing once they have paid, and as long as nobody knows. */
export function headlineOf(stage: number, counts: LeadCount | undefined) {
  const headline = headlines[stage];
  const value = headline && counts?.[headline.count];
  if (!headline || value === undefined || value === null) return undefined;
  const lead: TextKey = value === 1 ? 'affiliate.one_lead' : 'affiliate.leads';
  return { text: headline.text, value, lead };
}
