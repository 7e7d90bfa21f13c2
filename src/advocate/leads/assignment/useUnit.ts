import { useState } from 'react';
import { useHierarchy } from '../../../core/advocate/loads';
import type { Branch } from '../../../core/advocate/records';
import { useAppSelector } from '../../../core/store/hooks';
import { unitLines } from './unitPath';

/** The unit whose people are listed: the managed branch, or one below it. */
export function useUnit() {
  const managed = useAppSelector((state) => state.advocate.affiliate.managedBranch);
  const [chosen, setChosen] = useState<Branch>();
  const unit = chosen ?? managed;
  const tree = useHierarchy(managed?.id);
  return {
    unit,
    managed,
    setUnit: setChosen,
    tree,
    /** Above the search, for another unit than the managed one. */
    lines: unit?.id === managed?.id ? [] : unitLines(tree.content, unit?.id),
  };
}
