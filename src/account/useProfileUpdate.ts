import { useRef, useState } from 'react';
import type { UserProfile } from '../core/account/records';
import { updateUserProfileRequest } from '../core/account/userProfileSlice';
import { alertError } from '../core/navigation/openers';
import { useAppDispatch } from '../core/store/hooks';

/** Saves changes of the user's own profile, one after the other. A refusal is told, and nothing typed is lost. */
export function useProfileUpdate() {
  const dispatch = useAppDispatch();
  const [isSaving, setSaving] = useState(false);
  const isUnderWay = useRef(false);

  const save = (params: Partial<UserProfile>, onSaved: () => void) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setSaving(true);
    const callback = (isSaved?: boolean, error?: unknown) => {
      isUnderWay.current = false;
      setSaving(false);
      if (isSaved) onSaved();
      else alertError(error);
    };
    dispatch(updateUserProfileRequest({ params, callback }));
  };

  return { isSaving, save };
}
