import type { RouteParams } from '../navigation/routes';
import type { RootState } from '../store/rootReducer';

/** The draft of a sign-in: who has asked for a one-time code reads it in another app. */
export const CODE = 'code';
const LIFE_MS = 10 * 60_000;

type AskedCode = RouteParams['OTPScreen'];

/** The page of a code that was asked for a moment ago: the client opens there again. */
export function askedCode({ drafts }: Pick<RootState, 'drafts'>): AskedCode | undefined {
  const asked = drafts[CODE] as AskedCode | undefined;
  return asked && Math.abs(Date.now() - asked.askedAt) < LIFE_MS ? asked : undefined;
}
