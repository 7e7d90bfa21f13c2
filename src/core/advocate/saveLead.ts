import type { Id } from '../../foundation/id';
import { t } from '../../foundation/texts/i18n';
import { bodyOf } from '../request/reply';
import { writeResult } from '../request/writeResult';
import { leadChanged } from './confirmed';
import { editLeadAdvocate, getLeadDetail } from './endpoints';
import type { Lead, LeadChange } from './records';

/** The services are a set: nobody promises their order. */
const inShort = ({ test_category_ids: ids = [], ...others }: LeadChange) =>
  JSON.stringify([ids.map(String).sort(), others]);

/**
 * Saves what an advocate has changed of a lead, and gives the lead as it is then; without one `text` says why. `changeOf`
 * tells what would be sent of a lead: without an answer the lead itself shows by it whether all has arrived.
 */
export async function saveLead(
  id: Id,
  change: LeadChange,
  changeOf: (lead: Lead) => LeadChange,
): Promise<{ lead?: Lead; text: string }> {
  const { is, body, text } = await writeResult(editLeadAdvocate(id, change));
  if (is !== 'unclear') {
    if (body) leadChanged(id, body);
    return { lead: body, text };
  }
  const lead = await getLeadDetail(id).then(bodyOf, () => undefined);
  if (!lead) return { text: t('may_have_been_sent') };
  leadChanged(id, lead);
  return inShort(changeOf(lead)) === inShort(change) ? { lead, text: '' } : { text };
}
