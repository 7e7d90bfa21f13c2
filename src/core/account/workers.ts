import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { normalizePhone } from '../../foundation/formats/phone';
import { actionUpdateAdvocateMode } from '../advocate/advocateSlice';
import { getCorporateCard } from '../content/endpoints';
import { outdate } from '../request/loads';
import { isRefusal } from '../request/writeResult';
import { canAccessFeature } from '../session/access';
import { attempt, newest } from '../store/answers';
import { on, put, type Worker, watchLatest, watchQueue } from '../store/effects';
import { actionLeaveMode } from '../store/sharedActions';
import { getState } from '../store/storeAccess';
import { getCountData, getUserInfor, getWalletInfo, updateUserInfo } from './endpoints';
import type { UserProfile } from './records';
import {
  actionGetCountData,
  actionGetUserProfile,
  actionGetUserProfileFailed,
  actionGetWalletInfo,
  actionRefreshAccountTab,
  actionUpdateCorporateCard,
  actionUpdateCountData,
  actionUpdateUserProfile,
  actionUpdateWalletInfo,
  updateUserProfileRequest,
} from './userProfileSlice';

const loadProfile = newest(getUserInfor);
const loadWallet = newest(getWalletInfo, {});
const loadCorporateCard = newest(getCorporateCard, {});
/** Also counts the cart, so whoever changes the cart outdates it. */
export const loadCounts = newest(getCountData);

const profile = (): UserProfile => getState().userprofile.userprofile;

/**
 * A supporter's organisation is a copy of one in the profile. A mode ends with the role that it needs: the page that
 * switches it off would be gone, and with support mode on no cart is ever loaded.
 */
function* refreshMode({ affiliator, support_organizations }: UserProfile): Worker {
  const { affiliateMode, geneLeadMode, organization } = getState().advocate.affiliate;
  const hasRole = Boolean(support_organizations?.length) || (!geneLeadMode && Boolean(affiliator));
  if (affiliateMode && !hasRole) {
    yield* put(actionLeaveMode());
    yield* put(actionUpdateAdvocateMode({ affiliateMode: false, geneLeadMode: false }));
  }
  const refreshed = support_organizations?.find(({ id }) => id === organization?.id);
  if (geneLeadMode && refreshed) yield* put(actionUpdateAdvocateMode({ organization: refreshed }));
}

export function* sagaGetUserProfile(): Worker {
  const { body, isOutdated } = yield* loadProfile();
  if (isOutdated) return;
  const loaded = body?.results?.[0];
  if (!loaded?.id) {
    yield* put(actionGetUserProfileFailed());
    return;
  }
  yield* put(actionUpdateUserProfile(loaded));
  yield* refreshMode(loaded);
  // One that could not be claimed waits again
  outdate('gift');
}

const textOf = (value: unknown) => String(value ?? '').trim();

/** Whether the profile says what was sent. It has the contact number in parts. */
const holds = (known: UserProfile, sent: Record<string, unknown>): boolean =>
  Object.entries({ ...sent }).every(([name, value]) => {
    const { contact_phone_country_code: dialCode, contact_phone_national_number: number } = known;
    if (name === 'contact_phone') return dialCode + normalizePhone(number ?? '') === textOf(value);
    return textOf(known[name as keyof UserProfile]) === textOf(value);
  });

export function* sagaUpdateUserProfile({ payload }: ReturnType<typeof updateUserProfileRequest>): Worker {
  const { params, callback } = payload;
  const { id } = profile();
  const { body, failed, error } = id ? yield* attempt(updateUserInfo, id, params) : { failed: true };
  if (failed && error && !isRefusal(error)) {
    // No answer is no refusal: the profile tells what has become of it
    loadProfile.outdate();
    yield* sagaGetUserProfile();
    if (!getState().userprofile.hasFailed && holds(profile(), params)) {
      callback?.(true);
      return;
    }
  }
  if (failed) {
    yield* put(actionGetUserProfileFailed());
    callback?.(false, error);
    return;
  }
  loadProfile.outdate();
  if (body?.id) yield* put(actionUpdateUserProfile(body));
  else yield* sagaGetUserProfile();
  callback?.(true);
}

export function* sagaGetWalletInfo(): Worker {
  if (!canAccessFeature(USER_PEMISSION.USE_REFERRAL_BENEFIT)) return;
  const { body } = yield* loadWallet();
  if (body) yield* put(actionUpdateWalletInfo(body));
}

export function* sagaGetCorporateCard(): Worker {
  const id = profile().corporate_ref_code?.corporation?.id;
  if (!id || !canAccessFeature(USER_PEMISSION.ACCESS_ENTERPRISE_FOCUS_UX)) return;
  const { body } = yield* loadCorporateCard(id);
  if (body) yield* put(actionUpdateCorporateCard(body));
}

export function* sagaGetCountData(): Worker {
  const { id } = profile();
  if (!id) return;
  const { body } = yield* loadCounts(id);
  if (body) yield* put(actionUpdateCountData(body));
}

export function* sagaRefreshAccountTab({ payload }: ReturnType<typeof actionRefreshAccountTab>): Worker {
  yield* sagaGetUserProfile();
  yield* sagaGetWalletInfo();
  payload?.callback?.();
}

export function* userProfileSaga(): Worker {
  yield* watchLatest(actionGetUserProfile, sagaGetUserProfile);
  yield* watchLatest(actionGetWalletInfo, sagaGetWalletInfo);
  yield* watchLatest(actionGetCountData, sagaGetCountData);
  yield* watchLatest(actionRefreshAccountTab, sagaRefreshAccountTab);
  yield* watchQueue(on(updateUserProfileRequest, sagaUpdateUserProfile));
}
