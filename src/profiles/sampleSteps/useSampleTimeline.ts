import { useEffect, useEffectEvent } from 'react';
import { useTransitionEnd } from '../../components/loading/useTransitionEnd';
import { getTrackingID } from '../../core/profiles/endpoints';
import type { GeneTestState } from '../../core/profiles/records';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import type { Id } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { useIsConnected } from '../../platform/network/useIsConnected';

/** The steps of a sample, read anew with each connection and in each language. */
export function useSampleTimeline(sampleId: Id | undefined, onFail: () => void) {
  const hasArrived = useTransitionEnd();
  const isConnected = useIsConnected();
  const { language } = useTexts();
  const load = async () => {
    const body = sampleId ? bodyOf(await getTrackingID(sampleId)) : undefined;
    return Array.isArray(body) ? (body as GeneTestState[]) : undefined;
  };
  const steps = useLoaded([sampleId, language], load, hasArrived && isConnected);

  const fail = useEffectEvent(onFail);
  useEffect(() => {
    if (steps.hasFailed) fail();
  }, [steps.hasFailed]);

  return { ...steps, isOffline: !isConnected && !steps.content };
}
