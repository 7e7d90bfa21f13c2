import { useEffect, useState } from 'react';
import { getLiteCustomer } from '../../core/profiles/endpoints';
import type { LiteCustomer } from '../../core/profiles/records';
import { responseSuccess } from '../../core/request/reply';

/** The user's tested persons with their contact numbers. */
export function useContactNumbers() {
  const [people, setPeople] = useState<LiteCustomer[]>();
  const [hasFailed, setFailed] = useState(false);

  /** Without an answer the list stays as it was. */
  const load = async () => {
    setFailed(false);
    const reply = await getLiteCustomer().catch(() => undefined);
    if (responseSuccess(reply)) setPeople(Array.isArray(reply?.data) ? reply.data : []);
    else setFailed(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => void load(), []);

  return {
    people: people ?? [],
    /** Nobody knows whether there are any. */
    isMissing: hasFailed && !people,
    load,
    /** The list shows the change at once, whether or not it can be loaded again. */
    showChanged: (changed: LiteCustomer) => {
      setPeople((current) => current?.map((person) => (person.id === changed.id ? changed : person)));
      load();
    },
  };
}
