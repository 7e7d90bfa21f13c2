import type { Affiliator } from '../core/account/records';
import type { Reply } from '../core/request/types';
import type { FeatureAccess } from '../core/session/records';
import type { RootState } from '../core/store/rootReducer';
import { buildKeys } from './config';
import { getState } from './storeAccess';

/** The one success test of every caller: exactly 200 and 201; no reply is no success. */
export function responseSuccess(reply: Pick<Reply, 'status'> | null | undefined): 0 | 1 {
  return reply?.status === 200 || reply?.status === 201 ? 1 : 0;
}

/** The body of a reply that succeeded, else nothing. */
export function bodyOf<T>(reply: Reply<T> | null | undefined): T | undefined {
  return reply && responseSuccess(reply) ? (reply.data ?? undefined) : undefined;
}

export function grants(features: FeatureAccess[] | undefined, code: number): boolean {
  return (
    Array.isArray(features) && features.some((entry) => entry.type === code && entry.can_you_access_feature === true)
  );
}

/** The switch and a role in the profile: a switch left on for a user who lost the role counts as off. */
export function isAffiliateMode(state: Pick<RootState, 'advocate' | 'userprofile'>): boolean {
  const { affiliator, support_organizations } = state.userprofile.userprofile;
  return state.advocate.affiliate.affiliateMode && Boolean(affiliator || support_organizations?.length);
}

/** Prices, payments and wallets are shown: never to the reviewers of the app stores, and only while the service sells. */
export function isPaymentActive({ userprofile, global }: Pick<RootState, 'userprofile' | 'global'>): boolean {
  return (
    !userprofile.userprofile.mobile_app_reviewer && Boolean(global.configData.current_version?.all_services_for_sale)
  );
}

/** For code outside components; components use useCanAccessFeature, which follows the store. */
export function canAccessFeature(code: number): boolean {
  return grants(getState().global.configData.features_access, code);
}

/** A pair: whether advocate mode is on, and the user's advocate record whatever the mode. */
export function checkAffiliateMode(): [boolean, Affiliator | null | undefined] {
  const state = getState();
  return [isAffiliateMode(state), state.userprofile.userprofile.affiliator];
}

export function checkIsTestAccount(email: unknown): boolean {
  return typeof email === 'string' && buildKeys.TEST_ACCOUNT_PREFIXES.some((prefix) => email.startsWith(prefix));
}
