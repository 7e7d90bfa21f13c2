import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '../../foundation/popup';
import { errorText } from '../request/Request';
import { isJudged } from '../request/reply';
import { useClose } from './useClose';

/** Closes the page of something that the service refuses, and says why: trying again can't help. */
export function useLeaveRefused(error: unknown): void {
  const close = useClose();
  const leave = useEffectEvent(() => {
    if (close()) showAlert('', errorText(error));
  });
  useEffect(() => {
    if (isJudged(error)) leave();
  }, [error]);
}
