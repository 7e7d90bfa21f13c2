import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReloadWithCart } from '../../cart/shopCart/useReloadWithCart';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { BuyPageParams } from '../../core/navigation/params/shop';
import { useLeaveRefused } from '../../core/navigation/useLeaveRefused';
import { errorText } from '../../core/request/Request';
import type { RequestError } from '../../core/request/types';
import { useLoaded } from '../../core/request/useLoaded';
import { useReloadOnReturn } from '../../core/request/useReloadOnReturn';
import { isRefusal } from '../../core/request/writeResult';
import * as shopByPerson from '../../core/shop/byPerson';
import * as classicShop from '../../core/shop/classic';
import type { LoadedItem } from '../../core/shop/records';
import { actionUpdateShopFor } from '../../core/shop/shopSlice';
import { useAppDispatch } from '../../core/store/hooks';
import type { Id } from '../../foundation/id';
import { showAlert } from '../../foundation/popup';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { useTexts } from '../../foundation/texts/useTexts';
import { classicVouchers, itemOf, unlockOptions, vouchersForPerson } from './loadItem';

/** The item of the page. It is loaded anew for another person, after a change of the cart and when somebody comes back. */
export function useItem(params: BuyPageParams, isForPerson: boolean, person: Id | undefined) {
  const { t } = useTexts();
  const language = useLanguage();
  const dispatch = useAppDispatch();
  const { serviceItem, fromShop, purchase_campaign_id, unlock_campaign_id } = params;
  const id = params.idItem ?? serviceItem?.id;
  const isKnown = id !== undefined && (!isForPerson || person !== undefined);
  const load = async (): Promise<LoadedItem> => {
    const former = loaded;
    const next = await itemOf(
      isForPerson
        ? shopByPerson.shopCategoryDetailProfile(id ?? '', { shopping_profile_id: person ?? '' })
        : classicShop.getItemShop(id ?? '', purchase_campaign_id, unlock_campaign_id),
    );
    // What is shown stays when it cannot be loaded anew
    return next.item || !former ? next : { ...former, error: next.error };
  };
  const loadVouchers = () => (isForPerson ? vouchersForPerson(id ?? '', person ?? '') : classicVouchers(id ?? ''));
  const key = [id, isForPerson, person, language];
  const { content: loaded, isLoading, reload: reloadItem } = useLoaded(key, load, isKnown);
  // Apart: the page doesn't wait for them, and sells without them
  const vouchers = useLoaded(key, loadVouchers, isKnown);
  const options = useLoaded(key, () => unlockOptions(id ?? ''), isKnown && !isForPerson);
  const reload = () => {
    reloadItem();
    vouchers.reload();
    options.reload();
  };
  useReloadOnReturn(reload);

  const isRefreshed = useReloadWithCart(reload);

  useEffect(() => {
    if (id === undefined) NavigationHelper.goBack();
  }, [id]);

  const error = loaded?.error;
  const isGone = !loaded?.item && (!isForPerson || (error as RequestError | undefined)?.statusCode === 404);
  useLeaveRefused(isGone ? error : undefined);

  const told = useRef<unknown>(undefined);
  const tell = useEffectEvent((error: unknown) => {
    // Whoever chooses the same person again is told what the service says now
    if (!isForPerson || isGone || error === told.current) return;
    told.current = error;
    // Only an answer of the service is about this person
    if (!isRefusal(error)) return showAlert('', errorText(error));
    showAlert(
      '',
      errorText(error),
      () => dispatch(actionUpdateShopFor({ select_profile: null, show_dropdown: true })),
      true,
      t('cart_and_shop.buy_for_someone_else'),
    );
  });
  useEffect(() => {
    if (error) tell(error);
  }, [error]);

  // A list of the shop knows its price for the person who was chosen there, and for nobody else
  const [listedFor] = useState(fromShop ? person : undefined);
  const isPriced = !isForPerson || Boolean(loaded?.item) || (person !== undefined && person === listedFor);

  return {
    id,
    item: loaded?.item ?? (id === serviceItem?.id ? serviceItem : undefined),
    /** Price and state of the item hold for the person. */
    isPriced,
    loaded,
    options: options.content ?? [],
    /** The options have been asked for, well or badly. */
    hasOptions: options.hasEnded,
    offered: vouchers.content,
    isLoading: isKnown && isLoading,
    isRefreshed,
    reload,
  };
}
