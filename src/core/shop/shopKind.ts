import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { isAffiliateMode, mayUse } from '../session/access';
import { useAppSelector } from '../store/hooks';
import type { RootState } from '../store/rootReducer';

/** Each shop has a cart of its own. */
export type ShopKind = 'advocate' | 'current' | 'byPerson' | 'classic';

const { ACCESS_NEW_SHOPFOR, ACCESS_SHOPPING_PROFILE } = USER_PEMISSION;

type ShopState = Pick<RootState, 'advocate' | 'userprofile' | 'global'>;

/** The shop that somebody has. Outside components it is asked anew for each request: mode and permissions change. */
export function shopKindOf(state: ShopState): ShopKind {
  if (isAffiliateMode(state)) return 'advocate';
  if (mayUse(ACCESS_NEW_SHOPFOR)(state)) return 'current';
  return mayUse(ACCESS_SHOPPING_PROFILE)(state) ? 'byPerson' : 'classic';
}

export const useShopKind = (): ShopKind => useAppSelector(shopKindOf);

/** The cart names a person for each of its tests. */
export const holdsPersons = (kind: ShopKind): boolean => kind === 'current' || kind === 'byPerson';

/**
 * Whether the older pages sell to the person who is chosen in their head. Links open them in every shop, so the current
 * one doesn't matter here; a prepared order is always for persons.
 */
const sellsToPerson = (state: ShopState, isForOrder = false): boolean =>
  !isAffiliateMode(state) && (isForOrder || mayUse(ACCESS_SHOPPING_PROFILE)(state));

export const useSellsToPerson = (isForOrder?: boolean): boolean =>
  useAppSelector((state) => sellsToPerson(state, isForOrder));
