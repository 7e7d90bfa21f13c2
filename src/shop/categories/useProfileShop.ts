import { useEffect, useEffectEvent, useState } from 'react';
import { useReloadWithCart } from '../../cart/shopCart/useReloadWithCart';
import { useReloadOnReturn } from '../../core/request/useReloadOnReturn';
import { actionGetListServiceProfile } from '../../core/shop/shopSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { Id } from '../../foundation/id';

/** The shop as it sells to the chosen person. It is loaded anew for another one, with the cart, and on return. */
export function useProfileShop(isWanted = true) {
  const dispatch = useAppDispatch();
  const { shoppingProfile, highlightServiceShopfor: highlights } = useAppSelector(({ shop }) => shop);
  const { shop_category: categories, select_profile } = shoppingProfile;
  const person = select_profile?.id;
  const [ended, setEnded] = useState<Id>();
  const [isRefreshing, setRefreshing] = useState(false);

  const load = () => {
    if (!isWanted || person === undefined) return;
    const callback = () => {
      setEnded(person);
      setRefreshing(false);
    };
    dispatch(actionGetListServiceProfile({ callback }));
  };
  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each person has a shop of their own
  useEffect(() => begin(), [person, isWanted]);
  useReloadOnReturn(load);
  useReloadWithCart(load);

  const isEmpty = !categories.length;
  return {
    person,
    categories,
    highlights,
    isLoading: person !== undefined && isEmpty && ended !== person,
    hasFailed: person !== undefined && isEmpty && ended === person,
    isRefreshing,
    reload: () => {
      setEnded(undefined);
      load();
    },
    refresh: () => {
      setRefreshing(person !== undefined);
      load();
    },
  };
}
