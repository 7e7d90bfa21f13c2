import { getChannelSession, getListDuration, getListSlotV2 } from '../../core/booking/endpoints';
import type { BookingSlot } from '../../core/booking/records';
import { bodyOf } from '../../core/request/reply';
import type { Answer } from '../../core/request/types';
import type { GlobalConfig } from '../../core/session/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { reportsQuery, slotQuery } from './paidRequests';
import { type Offers, type PaidWizard, Step } from './paidWizard';

/** The body, or an error that says why there is none: nothing for whoever has signed out meanwhile. */
async function contentOf<T>(request: Answer<T>): Promise<T> {
  const reply = await request;
  const body = bodyOf(reply);
  if (body === undefined) throw reply && { message: (reply.data as { message?: string } | undefined)?.message };
  return body;
}

export const loadSlots = async (wizard: PaidWizard, config: GlobalConfig | undefined): Promise<BookingSlot[]> =>
  arrayFormat(await contentOf(getListSlotV2(slotQuery(wizard, config, new Date()))));

/** What the next step lets the customer choose from. */
export async function loadOffers(wizard: PaidWizard, config: GlobalConfig | undefined): Promise<Offers> {
  switch (wizard.step) {
    case Step.reports:
      return { durations: await contentOf(getListDuration(reportsQuery(wizard))) };
    case Step.length:
      return { channels: arrayFormat((await contentOf(getChannelSession(reportsQuery(wizard)))).results) };
    case Step.channel:
      return { slots: await loadSlots(wizard, config) };
    default:
      return {};
  }
}
