import { bodyOf } from '../request/reply';
import type { RequestError } from '../request/types';
import { getOverviewTemplates } from './endpoints';
import type { OverviewTemplate } from './records';

export const NO_TEMPLATE: OverviewTemplate = {};

/** The texts around a report or result; empty when the service has none of this name. */
export async function loadTemplate(code: string): Promise<OverviewTemplate | undefined> {
  try {
    return bodyOf(await getOverviewTemplates(code))?.content;
  } catch (error) {
    // Nor will it have them the next time
    if ((error as RequestError).statusCode === 404) return NO_TEMPLATE;
    throw error;
  }
}
