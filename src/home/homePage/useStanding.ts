import { useState } from 'react';
import { useIsLate } from '../../components/loading/useIsLate';
import { useFirstComing } from '../../core/request/useIsAsked';
import { useAppSelector } from '../../core/store/hooks';
import type { HomeRow } from './homeRows';

const LONGEST_WAIT_MS = 5000;
const none: readonly HomeRow[] = [];

/**
 * How many of the rows can stand. On a slow line the first visit shows the page before all of it has come: then no card
 * stands below a place where another may still come, and push it away.
 */
export function useStanding(rows: readonly HomeRow[], isReady: boolean): number {
  const [isFirstVisit] = useState(useAppSelector(({ userprofile }) => userprofile.lastHome === undefined));
  const isLate = useIsLate(LONGEST_WAIT_MS, isReady);
  const open = useFirstComing((isFirstVisit && !isLate ? rows : none).map(({ toldBy }) => toldBy));
  const [standing, setStanding] = useState(0);
  const next = open < 0 ? Number.POSITIVE_INFINITY : open;
  // What stands stays, whatever is asked for later
  if (isReady && next > standing) setStanding(next);
  return isReady ? standing : rows.length;
}
