import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '../../foundation/popup';
import { errorText } from '../request/Request';
import type { RequestError } from '../request/types';
import { useClose } from './useClose';

/** The service has read the request and has no such thing. */
export function isRefused(error: unknown): boolean {
  const { statusCode = 0 } = (error ?? {}) as RequestError;
  return statusCode >= 400 && statusCode < 500;
}

/** Closes the page of something that the service refuses, and says why: trying again can't help. */
export function useLeaveRefused(error: unknown): void {
  const close = useClose();
  const leave = useEffectEvent(() => {
    if (close()) showAlert('', errorText(error));
  });
  useEffect(() => {
    if (isRefused(error)) leave();
  }, [error]);
}
