import { useEffect, useEffectEvent } from 'react';
import type { Id } from '../../foundation/id';
import { showAlert } from '../../foundation/popup';
import { useIsConnected } from '../../platform/network/useIsConnected';
import { useClose } from '../navigation/useClose';
import { errorText } from '../request/Request';
import { useReportRecord } from './loads';

/**
 * The record behind a report screen. When the service refuses it the screen closes and says why; once it is read
 * no failure takes it away.
 */
export function useReportOpening<Form extends Parameters<typeof useReportRecord>[0]>(form: Form, id: Id | undefined) {
  const { content: report, hasFailed, error, reload } = useReportRecord(form, id);
  const isConnected = useIsConnected();
  const close = useClose();
  // The service has read the request and gives no report
  const refusal = !report && error?.statusCode !== undefined ? error : undefined;
  const leave = useEffectEvent(() => {
    if (close()) showAlert('', errorText(refusal));
  });
  useEffect(() => {
    if (refusal) leave();
  }, [refusal]);

  const isMissing = id === undefined || (hasFailed && !refusal);
  const missing = !isMissing ? 'loading' : isConnected ? 'failed' : 'offline';
  return {
    report,
    /** Why there is none. */
    missing: missing as 'loading' | 'failed' | 'offline',
    reload,
  };
}
