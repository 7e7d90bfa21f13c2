import { useEffect, useState } from 'react';
import { getTrackingID } from '../../core/profiles/endpoints';
import type { GeneTestState } from '../../core/profiles/records';
import { bodyOf } from '../../core/request/reply';
import type { Id } from '../../foundation/id';

/** The steps of a sample, read anew whenever the reports have been. A failed request keeps those that are there. */
export function useSampleSteps(sampleId: Id | undefined, isLoading: boolean) {
  const [steps, setSteps] = useState<GeneTestState[]>();
  const [isFetching, setFetching] = useState(false);

  useEffect(() => {
    if (isLoading || !sampleId) return;
    let isCurrent = true;
    setFetching(true);
    getTrackingID(sampleId)
      .catch(() => undefined)
      .then((reply) => {
        if (!isCurrent) return;
        const body = bodyOf(reply);
        if (Array.isArray(body)) setSteps(body);
        setFetching(false);
      });
    return () => {
      isCurrent = false;
    };
  }, [sampleId, isLoading]);

  return { steps, isFetching };
}
