import { useState } from 'react';
import { addToOrder } from '../../core/cart/addToOrder';
import { type CartAddResult, useCartAdd } from '../../core/cart/useCartAdd';
import { bodyOf } from '../../core/request/reply';
import { type IsWanted, useOneAtATime } from '../../core/request/useOneAtATime';
import * as shopByPerson from '../../core/shop/byPerson';

import { actionGetListShoppingProfile } from '../../core/shop/shopSlice';
import { dispatch } from '../../core/store/storeAccess';
import type { Id } from '../../foundation/id';

interface Options {
  serviceId: Id | undefined;
  /** The order that an advocate has prepared, when the test goes there and not into the cart. */
  orderId?: Id;
  onResult: (result: CartAddResult, person: Id) => void;
}

/** Buys a test for one more person, who may be new. */
export function useAddForPerson({ serviceId, orderId, onResult }: Options) {
  const [person, setPerson] = useState<Id | 'new'>();
  const { isBusy, run } = useOneAtATime();
  const cart = useCartAdd();

  const addFor = async (isWanted: IsWanted, shopping_profile_id: Id, should_override?: boolean) => {
    const result =
      orderId === undefined
        ? await cart.add({ serviceID: serviceId, shopping_profile_id, should_override })
        : await addToOrder(orderId, serviceId, { shopping_profile_id, should_override });
    // Whoever has left the page meanwhile isn't led to the order
    if (result && isWanted()) onResult(result, shopping_profile_id);
  };

  const add = (wanted: Id, should_override?: boolean) =>
    run(async (isWanted) => {
      setPerson(wanted);
      await addFor(isWanted, wanted, should_override);
    });

  const create = async (name: string, onCreated: () => void) => {
    if (!name.trim()) return;
    await run(async (isWanted) => {
      setPerson('new');
      const created = bodyOf(await shopByPerson.createShoppingProfile({ name: name.trim() }));
      dispatch(actionGetListShoppingProfile());
      if (!created || !isWanted()) return;
      // The next press must not create the same person again
      onCreated();
      await addFor(isWanted, created.id);
    });
  };

  return { adding: isBusy ? person : undefined, add, create };
}
