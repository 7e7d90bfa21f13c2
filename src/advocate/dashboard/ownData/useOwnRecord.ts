import type { Affiliator, UserProfile } from '../../../core/account/records';
import { actionUpdateUserProfile, updateUserProfileRequest } from '../../../core/account/userProfileSlice';
import { editAdvocateInformation } from '../../../core/advocate/endpoints';
import { bodyOf } from '../../../core/request/reply';
import { useOneAtATime } from '../../../core/request/useOneAtATime';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { getState } from '../../../core/store/storeAccess';

/** What the service keeps about the advocate who is signed in. A refusal is told, and what was typed stays. */
export function useOwnRecord() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const { isBusy, run } = useOneAtATime();

  const change = async (changes: Partial<Affiliator>): Promise<boolean> => {
    const id = profile.affiliator?.id;
    const affiliator = id === undefined ? undefined : bodyOf(await editAdvocateInformation(id, changes));
    // Of the profile as it is now: something else may have changed meanwhile
    if (affiliator) dispatch(actionUpdateUserProfile({ ...getState().userprofile.userprofile, affiliator }));
    return Boolean(affiliator);
  };
  const changeProfile = (params: Partial<UserProfile>) =>
    new Promise<boolean>((resolve, reject) => {
      const callback = (isSaved?: boolean, error?: unknown) => (isSaved ? resolve(true) : reject(error));
      dispatch(updateUserProfileRequest({ params, callback }));
    });

  return {
    profile,
    isSaving: isBusy,
    save: (changes: Partial<Affiliator>, onSaved: () => void) =>
      run(() => change(changes).then((isSaved) => isSaved && onSaved())),
    saveName: (name: string, onSaved: () => void) => run(() => changeProfile({ name }).then(onSaved)),
  };
}
