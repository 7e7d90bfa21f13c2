import type { Id } from '../../foundation/id';
import { storedDoubt } from '../request/storedDoubt';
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
  useAppSelector(() => pledgeDoubt(project).current?.sent);
