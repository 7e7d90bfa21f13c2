import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '../../core/store/hooks';

/** Prices, vouchers and lists depend on what is in the cart. Tells whether it has changed since the page opened. */
export function useReloadWithCart(reload: () => void): boolean {
  const count = useAppSelector(({ cart }) => cart.cart.count);
  const [firstCount] = useState(count);
  const [seenCount, setSeenCount] = useState(count);
  const refresh = useEffectEvent(() => {
    setSeenCount(count);
    reload();
  });
  useEffect(() => {
    if (count !== seenCount) refresh();
  }, [count, seenCount]);
  return count !== firstCount;
}
