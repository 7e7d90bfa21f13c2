import { outdate } from '../request/loads';
import type { Answer } from '../request/types';
import { useSendOnce } from '../request/useSendOnce';
import { shopperAdded } from './confirmed';
import { loadShoppers } from './loads';
import type { ShoppingProfile, ShoppingProfileChange } from './records';

async function known(): Promise<ShoppingProfile[]> {
  const shoppers = await loadShoppers();
  if (!shoppers) throw new Error('Nobody knows for whom the user shops');
  return shoppers;
}

/** Creates a person to shop for, in any shop. After a lost answer the list of persons tells, so that nobody is there twice. */
export function useNewShopper() {
  const sendOnce = useSendOnce();
  return async (
    create: (data: ShoppingProfileChange) => Answer<ShoppingProfile>,
    { name, ...others }: ShoppingProfileChange,
  ) => {
    const sent = { name: name.trim(), ...others };
    const result = await sendOnce({
      sent,
      before: async () => (await known()).map(({ id }) => id),
      send: () => create(sent),
      look: async (wanted, former) =>
        (await known()).find((shopper) => shopper.name === wanted.name && !former.includes(shopper.id)) ?? null,
      needed: 'id',
    });
    if (result.body) shopperAdded(result.body);
    else if (result.is !== 'ended') outdate('shoppers', 'product');
    return result;
  };
}
