import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { fetchLoad } from '../request/loads';
import { allRows } from '../request/paging';
import { bodyOf, responseSuccess } from '../request/reply';
import type { Answer } from '../request/types';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import {
  getAvailableKitsToCollect,
  getLiteCustomer,
  getTessaronanInfos,
  getTrackingID,
  getTrackingProfile,
} from './endpoints';
import type { TrackingProfile } from './records';

export const personsKey = ['persons', 'all'] as const;

/** All of them: somebody on a further page is no less there. */
export async function loadPersons(): Promise<TrackingProfile[] | undefined> {
  const first = bodyOf(await getTrackingProfile());
  return Array.isArray(first?.results) ? allRows(first) : undefined;
}

/** The tested persons with all of their reports. */
export const usePersons = (isWanted = true) => useLoaded(personsKey, loadPersons, isWanted, true);

/** The same outside of React; what is known already will do. */
export const fetchPersons = () => fetchLoad(personsKey, loadPersons, { since: Number.NEGATIVE_INFINITY });

const PAUSE = 800;
export const pagesKey = ['persons', 'pages'] as const;

/** The tested persons by name, page after page, or those whose name has these letters. */
export const usePersonPages = (term: string) =>
  usePagedList<TrackingProfile, { term: string }>(
    ({ term: wanted }) => getTrackingProfile({ ...(wanted && { 'filter[search]': wanted }), sort: 'name' }),
    { term },
    { key: pagesKey, wait: { term: PAUSE } },
  );

/** A good answer without rows says that there are none. */
async function listOf<T>(answer: Answer<T[]>): Promise<T[] | undefined> {
  const reply = await answer;
  return responseSuccess(reply) ? arrayFormat(reply?.data) : undefined;
}

const kitsKey = ['kits'] as const;
export const loadKits = () => listOf(getAvailableKitsToCollect());

/** The kits whose samples wait at home. */
export const useKits = () => useLoaded(kitsKey, loadKits, true, true);
export const fetchKits = () => fetchLoad(kitsKey, loadKits);

/** Where a sample is, step by step. */
export const useSampleSteps = (sampleId: Id | undefined, isWanted = true) =>
  useLoaded(
    ['samples', sampleId] as const,
    async ([, id]) => {
      const steps = id ? bodyOf(await getTrackingID(id)) : undefined;
      return Array.isArray(steps) ? steps : undefined;
    },
    isWanted,
  );

export const loadContacts = () => listOf(getLiteCustomer());

/** The tested persons with their contact numbers. */
export const useContacts = () => useLoaded(['contacts'], loadContacts);

/** For whom the tests of a paid order are. */
export const useOrderedPersons = (paymentRequestId: Id | undefined) =>
  useLoaded(['orderedTests', String(paymentRequestId ?? '')] as const, async ([, id]) =>
    id ? bodyOf(await getTessaronanInfos(id)) : undefined,
  );
