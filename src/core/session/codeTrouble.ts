import { t } from '../../foundation/texts/i18n';
import type { TextKey } from '../../foundation/texts/keys';
import { errorText } from '../request/Request';
import { isJudged } from '../request/reply';
import type { RequestError } from '../request/types';

/**
 * Why a one-time code was not sent or not accepted. Only a refusal may be about what the user typed, and `refusal`
 * names it when the service gives no reason.
 */
export function codeTrouble(error: unknown, refusal?: TextKey): string {
  const { statusCode = 0 } = (error ?? {}) as RequestError;
  if (statusCode >= 500) return t('have_error');
  return errorText(error, isJudged(error) ? refusal : undefined);
}
