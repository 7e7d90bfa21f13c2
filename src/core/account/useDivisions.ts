import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { bodyOf } from '../request/reply';
import type { Answer } from '../request/types';
import type { GeoDivision } from './records';

export interface DivisionList {
  list: GeoDivision[];
  isLoading: boolean;
  hasFailed: boolean;
  /** Asks again for a list that did not come. */
  reload: () => void;
}

type Loaded = GeoDivision[] | 'failed';

/**
 * The lists from which an address is chosen, for example
 * `const [provinces, districts, wards] = useDivisions(getListCity, getListDistrict, [province?.id, district?.id])`.
 * The last argument names what has been chosen above each further list. A list belongs to what lies above it: one that
 * comes late never stands below another province.
 */
export function useDivisions(
  loadTop: () => Answer<GeoDivision[]>,
  loadBelow: (id: Id) => Answer<GeoDivision[]>,
  chosen: readonly (Id | null | undefined)[] = [],
): DivisionList[] {
  const [loaded, setLoaded] = useState<Readonly<Record<string, Loaded>>>({});
  const underWay = useRef(new Set<string>());

  const load = async (id: Id | null) => {
    const key = String(id);
    if (underWay.current.has(key)) return;
    underWay.current.add(key);
    const ask = async () => bodyOf(await (id === null ? loadTop() : loadBelow(id)));
    const list = await ask().catch(() => undefined);
    underWay.current.delete(key);
    setLoaded((former) => ({ ...former, [key]: list ? arrayFormat(list) : 'failed' }));
  };

  // Null stands for the country
  const parents = [null, ...chosen.map((id) => id ?? undefined)];
  const loadMissing = useEffectEvent(() => {
    for (const id of parents) if (id !== undefined && !loaded[String(id)]) load(id);
  });
  const wanted = parents.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when something else is chosen
  useEffect(() => loadMissing(), [wanted]);

  return parents.map((id) => {
    const found = loaded[String(id)];
    const isAsked = id !== undefined;
    return {
      list: isAsked && found && found !== 'failed' ? found : [],
      isLoading: isAsked && !found,
      hasFailed: isAsked && found === 'failed',
      reload: () => {
        if (!isAsked || found !== 'failed') return;
        setLoaded(({ [String(id)]: _, ...others }) => others);
        load(id ?? null);
      },
    };
  });
}
