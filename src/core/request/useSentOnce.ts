import { useRef } from 'react';
import { watchUser } from './headers';
import { errorText } from './Request';
import type { Answer } from './types';
import { type WriteResult, writeResult } from './writeResult';

/**
 * For what must not be made twice. After a request without an answer `look` tells what has become of it: what was made,
 * `null` if nothing was, or `undefined` if nobody knows; then the next attempt begins with the same look, and nothing is
 * sent before it has told. A reply without the `needed` member is no answer either.
 */
export function useSentOnce<T>(needed?: keyof T & string) {
  const isUnsure = useRef(false);

  return async (send: () => Answer<T>, look: () => Promise<T | null | undefined>): Promise<WriteResult<T>> => {
    const isCurrentUser = watchUser();
    const lookUp = async (error?: unknown): Promise<WriteResult<T>> => {
      let reason = error;
      const found = await look().catch((fault: unknown) => {
        reason ??= fault;
        return undefined;
      });
      if (!isCurrentUser()) return { is: 'ended', text: '' };
      isUnsure.current = found === undefined;
      return found ? { is: 'accepted', body: found, text: '' } : { is: 'unclear', text: errorText(reason), error };
    };
    if (isUnsure.current) {
      const earlier = await lookUp();
      if (earlier.is !== 'unclear' || isUnsure.current) return earlier;
    }
    const answer = await writeResult(send());
    const isWhole = needed === undefined || (answer.body?.[needed] ?? undefined) !== undefined;
    return answer.is === 'unclear' || (answer.is === 'accepted' && !isWhole) ? lookUp(answer.error) : answer;
  };
}
