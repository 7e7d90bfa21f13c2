import { useEffect, useEffectEvent, useRef } from 'react';
import type { Id } from '../../foundation/id';
import { showAlert } from '../../foundation/popup';
import { useIsConnected } from '../../platform/network/useIsConnected';
import { useClose } from '../navigation/useClose';
import { errorText } from '../request/Request';
import { bodyOf } from '../request/reply';
import type { Answer, RequestError } from '../request/types';
import { useLoaded } from '../request/useLoaded';

interface Options {
  /** False: there is nothing to load. */
  isWanted?: boolean;
  /** Told why the screen has closed itself; without it an alert says so. */
  onCallBack?: (message?: string) => void;
}

/** The service has read the request and gives no report. */
const isGone = (error: RequestError) => error.statusCode !== undefined;

/**
 * The record behind a report screen. When the service refuses it the screen closes; once it is read no failure takes it
 * away.
 */
export function useReportRecord<Report extends { id: Id }>(
  id: Id | undefined,
  load: (id: string) => Answer<Report>,
  { isWanted = true, onCallBack = (message) => showAlert('', message) }: Options = {},
) {
  const wanted = String(id ?? '');
  const close = useClose();
  const isConnected = useIsConnected();

  const held = useRef<string>(undefined);
  const loaded = useLoaded<{ report?: Report; refusal?: RequestError }>(
    wanted,
    async () => {
      try {
        const report = bodyOf(await load(wanted));
        if (String(report?.id) !== wanted) return undefined;
        held.current = wanted;
        return { report };
      } catch (error) {
        const refusal = error as RequestError;
        return isGone(refusal) && held.current !== wanted ? { refusal } : undefined;
      }
    },
    isWanted && wanted !== '',
  );
  const { refusal, report } = loaded.content ?? {};

  const leave = useEffectEvent((error: RequestError) => {
    if (close()) onCallBack(errorText(error));
  });
  useEffect(() => {
    if (refusal) leave(refusal);
  }, [refusal]);

  const hasFailed = isWanted && (loaded.hasFailed || wanted === '');
  const loadAgain = useEffectEvent(() => {
    if (hasFailed) loaded.reload();
  });
  useEffect(() => {
    if (isConnected) loadAgain();
  }, [isConnected]);

  const missing = !hasFailed ? 'loading' : isConnected ? 'failed' : 'offline';
  return {
    report,
    /** Why there is none. */
    missing: missing as 'loading' | 'failed' | 'offline',
    reload: loaded.reload,
  };
}
