import { useEffect, useEffectEvent } from 'react';
import { useClose } from '../../core/navigation/useClose';
import { errorText } from '../../core/request/Request';
import type { RequestError } from '../../core/request/types';
import { showAlert } from '../../foundation/popup';

/** The service has read the request and has no such item. */
export function isRefused(error: unknown): boolean {
  const { statusCode = 0 } = (error ?? {}) as RequestError;
  return statusCode >= 400 && statusCode < 500;
}

/** Closes the page of an item that the service refuses, and says why: trying again can't help. */
export function useLeaveRefused(error: unknown): void {
  const close = useClose();
  const leave = useEffectEvent(() => {
    if (close()) showAlert('', errorText(error));
  });
  useEffect(() => {
    if (isRefused(error)) leave();
  }, [error]);
}
