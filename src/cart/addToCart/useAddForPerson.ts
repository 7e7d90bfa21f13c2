import { useState } from 'react';
import type { CartAddResult } from '../../core/cart/addToCart';
import { addToOrder } from '../../core/cart/addToOrder';
import { useCartAdd } from '../../core/cart/useCartAdd';
import { type IsWanted, useOneAtATime } from '../../core/request/useOneAtATime';
import { createShoppingProfile } from '../../core/shop/byPerson';
import { useNewShopper } from '../../core/shop/useNewShopper';
import type { Id } from '../../foundation/id';
import { showAlert } from '../../foundation/popup';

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
  const createOnce = useNewShopper();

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

  const create = (name: string, onCreated: () => void) =>
    run(async (isWanted) => {
      setPerson('new');
      const { is, body: created, text } = await createOnce(createShoppingProfile, { name });
      if (text) showAlert('', text);
      if (is !== 'accepted' || !created || !isWanted()) return;
      // The next press must not create the same person again
      onCreated();
      await addFor(isWanted, created.id);
    });

  return { adding: isBusy ? person : undefined, add, create };
}
