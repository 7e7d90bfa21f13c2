import { buildKeys } from '../../foundation/config';
import type { Affiliator } from '../account/records';
import type { RootState } from '../store/rootReducer';
import { getState } from '../store/storeAccess';
import type { FeatureAccess } from './records';

export function grants(features: FeatureAccess[] | undefined, code: number): boolean {
  return (
    Array.isArray(features) && features.some((entry) => entry.type === code && entry.can_you_access_feature === true)
  );
}

/** As a condition: `useAppSelector(mayUse(code))`. */
export const mayUse =
  (code: number) =>
  ({ global }: Pick<RootState, 'global'>): boolean =>
    grants(global.configData.features_access, code);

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
  return mayUse(code)(getState());
}

/** A pair: whether advocate mode is on, and the user's advocate record whatever the mode. */
export function checkAffiliateMode(): [boolean, Affiliator | null | undefined] {
  const state = getState();
  return [isAffiliateMode(state), state.userprofile.userprofile.affiliator];
}

export function checkIsTestAccount(email: unknown): boolean {
  return typeof email === 'string' && buildKeys.TEST_ACCOUNT_PREFIXES.some((prefix) => email.startsWith(prefix));
}
