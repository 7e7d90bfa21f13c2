import { useEffect, useEffectEvent, useState } from 'react';
import type { PackageEntry } from '../../core/navigation/params/profiles';
import type { TestPackage } from '../../core/profiles/records';
import { getNextRequest, nextOf, rowsOf } from '../../core/request/paging';
import { bodyOf } from '../../core/request/reply';
import type { Id } from '../../foundation/id';
import { afterPress, packageEntry } from './packageRules';

/** All tests that a person can have: one that must be taken may stand on the last page. */
export function usePackages(first: readonly PackageEntry[], link?: string) {
  const [entries, setEntries] = useState(first);
  const [next, setNext] = useState(link);
  const [hasFailed, setFailed] = useState(false);

  const load = useEffectEvent(async (address: string, isWanted: () => boolean) => {
    const page = bodyOf(await getNextRequest<TestPackage>(address).catch(() => undefined));
    if (!isWanted()) return;
    if (!page) {
      setFailed(true);
      return;
    }
    setEntries((former) => [...former, ...rowsOf(page).map(packageEntry)]);
    setNext(nextOf(page));
  });
  useEffect(() => {
    if (!next || hasFailed) return;
    let isCurrent = true;
    load(next, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [next, hasFailed]);

  return {
    entries,
    isComplete: !next,
    hasFailed,
    retry: () => setFailed(false),
    press: (id: Id) => setEntries((former) => afterPress(former, id)),
  };
}
