import { useEffect, useState } from 'react';
import { getLiteCustomer } from '../../core/profiles/endpoints';
import type { LiteCustomer } from '../../core/profiles/records';
import { responseSuccess } from '../../foundation/access';

/** Without an answer the list stays as it was. */
async function load(setPeople: (people: LiteCustomer[]) => void): Promise<void> {
  const reply = await getLiteCustomer().catch(() => undefined);
  if (responseSuccess(reply)) setPeople(Array.isArray(reply?.data) ? reply.data : []);
}

/** The user's tested persons with their contact numbers. */
export function useContactNumbers() {
  const [people, setPeople] = useState<LiteCustomer[]>([]);
  useEffect(() => void load(setPeople), []);
  return {
    people,
    /** The list shows the change at once, whether or not it can be loaded again. */
    showChanged: (changed: LiteCustomer) => {
      setPeople((current) => current.map((person) => (person.id === changed.id ? changed : person)));
      load(setPeople);
    },
  };
}
