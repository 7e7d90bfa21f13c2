import { useState } from 'react';
import type { PackageEntry } from '../../core/navigation/params/profiles';
import type { TestPackage } from '../../core/profiles/records';
import { allRows, getNextRequest } from '../../core/request/paging';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import type { Id } from '../../foundation/id';
import { afterPress, packageEntry } from './packageRules';

/** All tests that a person can have: one that must be taken may stand on the last page. */
export function usePackages(first: readonly PackageEntry[], link = '') {
  const [presses, setPresses] = useState<readonly Id[]>([]);
  const further = useLoaded(link, async () => {
    if (!link) return [];
    const page = bodyOf(await getNextRequest<TestPackage>(link));
    return page && (await allRows<TestPackage>(page))?.map(packageEntry);
  });
  return {
    entries: presses.reduce(afterPress, [...first, ...(further.content ?? [])]),
    further,
    press: (id: Id) => setPresses((former) => [...former, id]),
  };
}
