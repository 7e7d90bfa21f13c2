import { getUserInfor } from '../../../core/account/endpoints';
import type { UserProfile } from '../../../core/account/records';
import { actionUpdateUserProfile } from '../../../core/account/userProfileSlice';
import { rowsOf } from '../../../core/request/paging';
import { bodyOf } from '../../../core/request/reply';
import { isRefusal } from '../../../core/request/writeResult';
import { dispatch } from '../../../core/store/storeAccess';
import { t } from '../../../foundation/texts/i18n';

/** After a change that went wrong: without an answer the profile tells whether it was saved. If not, it rejects. */
export async function readAfter(error: unknown, isSaved: (profile: UserProfile) => boolean): Promise<void> {
  if (isRefusal(error)) throw error;
  const [profile] = rowsOf(bodyOf(await getUserInfor().catch(() => undefined)) ?? []);
  if (!profile) throw { message: t('may_have_been_sent') };
  dispatch(actionUpdateUserProfile(profile));
  if (!isSaved(profile)) throw error;
}
