import { allRows } from '../request/paging';
import { bodyOf } from '../request/reply';
import type { Answer } from '../request/types';
import { useSendOnce } from '../request/useSendOnce';
import { getListShoppingProfile } from './byPerson';
import type { ShoppingProfile, ShoppingProfileChange } from './records';

async function loadShoppers(): Promise<ShoppingProfile[]> {
  const reply = bodyOf(await getListShoppingProfile());
  const shoppers = reply && (await allRows<ShoppingProfile>(reply));
  if (!shoppers) throw new Error('Nobody knows for whom the user shops');
  return shoppers;
}

/** Creates a person to shop for, in any shop. After a lost answer the list of persons tells, so that nobody is there twice. */
export function useNewShopper() {
  const sendOnce = useSendOnce();
  return (
    create: (data: ShoppingProfileChange) => Answer<ShoppingProfile>,
    { name, ...others }: ShoppingProfileChange,
  ) => {
    const sent = { name: name.trim(), ...others };
    return sendOnce({
      sent,
      before: async () => (await loadShoppers()).map(({ id }) => id),
      send: () => create(sent),
      look: async (wanted, known) =>
        (await loadShoppers()).find((shopper) => shopper.name === wanted.name && !known.includes(shopper.id)) ?? null,
      needed: 'id',
    });
  };
}
