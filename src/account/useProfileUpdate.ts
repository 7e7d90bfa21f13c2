import type { UserProfile } from '../core/account/records';
import { updateUserProfileRequest } from '../core/account/userProfileSlice';
import { useOneAtATime } from '../core/request/useOneAtATime';
import { useAppDispatch } from '../core/store/hooks';

/** Saves changes of the user's own profile, one after the other. A refusal is told, and nothing typed is lost. */
export function useProfileUpdate() {
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOneAtATime();

  const update = (params: Partial<UserProfile>) =>
    new Promise<void>((resolve, reject) => {
      const callback = (isSaved?: boolean, error?: unknown) => (isSaved ? resolve() : reject(error));
      dispatch(updateUserProfileRequest({ params, callback }));
    });

  return {
    isSaving: isBusy,
    save: (params: Partial<UserProfile>, onSaved: () => void) => run(() => update(params).then(onSaved)),
  };
}
