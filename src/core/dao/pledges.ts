import type { Id } from '../../foundation/id';
import { storedDoubt } from '../request/storedDoubt';
import { doubtOf } from '../request/underWaySlice';
import { useAppSelector } from '../store/hooks';

/** What was to be contributed to a project. */
export interface Pledge {
  amount: string;
  currency: string;
}

const keyOf = (project: Id) => `pledge/${project}`;

/** A pledge without an answer, also after a restart: if it has come, nobody has been told how to pay it. */
export const pledgeDoubt = (project: Id) => storedDoubt<Pledge, undefined>(keyOf(project));

export const useDoubtedPledge = (project: Id): Pledge | undefined =>
  useAppSelector(({ underWay }) => doubtOf(underWay, keyOf(project))?.sent) as Pledge | undefined;
