import { t } from '../../foundation/texts/i18n';
import { watchUser } from './headers';
import type { Answer } from './types';
import { type WriteResult, writeResult } from './writeResult';

/**
 * A write whose outcome can be read: after no answer `look` says whether it has happened, or nothing if nobody knows.
 * Only then is it `unclear` still.
 */
export async function writeAndLook<T>(
  answer: Answer<T>,
  look: () => Promise<boolean | undefined>,
): Promise<WriteResult<T>> {
  const isCurrentUser = watchUser();
  const result = await writeResult(answer);
  if (result.is !== 'unclear') return result;
  const hasHappened = await look().catch(() => undefined);
  if (!isCurrentUser()) return { is: 'ended', text: '' };
  if (hasHappened) return { is: 'accepted', text: '' };
  return hasHappened === undefined ? { ...result, text: t('may_have_been_sent') } : { ...result, is: 'refused' };
}
