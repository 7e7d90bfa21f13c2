import { useState } from 'react';
import { getBranchHierachy } from '../../../core/advocate/endpoints';
import type { Branch } from '../../../core/advocate/records';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { useAppSelector } from '../../../core/store/hooks';
import { unitLines } from './unitPath';

/** The unit whose people are listed: the managed branch, or one below it. */
export function useUnit() {
  const managed = useAppSelector((state) => state.advocate.affiliate.managedBranch);
  const [chosen, setChosen] = useState<Branch>();
  const unit = chosen ?? managed;
  const tree = useLoaded(
    ['hierarchy', managed?.id],
    async () => bodyOf(await getBranchHierachy(managed?.id ?? '')),
    managed !== undefined,
  );
  return {
    unit,
    managed,
    setUnit: setChosen,
    tree,
    /** Above the search, for another unit than the managed one. */
    lines: unit?.id === managed?.id ? [] : unitLines(tree.content, unit?.id),
  };
}
