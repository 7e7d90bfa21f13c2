import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { actionGetPersonalOrders } from '../../../core/advocate/advocateSlice';
import { advocatePeronalOrders, getListBranchOrders } from '../../../core/advocate/endpoints';
import { filterOrder } from '../../../core/advocate/orders';
import type { AdvocateOrder } from '../../../core/advocate/records';
import type { LeadsParams } from '../../../core/navigation/params/leads';
import { usePagedList } from '../../../core/request/usePagedList';
import { useReloadOnReturn } from '../../../core/request/useReloadOnReturn';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { ADVOCATE_ORDER_STATE } from '../../../foundation/constants/commerce';

const { PENDING, NEW_PENDING, CANCEL, DONE, FAIL } = ADVOCATE_ORDER_STATE;
const TYPING = 800;

/** A branch's orders in some states; the service pages them. */
function useBranchOrders(branchId: unknown, state: readonly number[]) {
  const [search, setSearch] = useState('');
  const id = branchId as string | number | undefined;
  const query = { state, q: search };
  const list = usePagedList<AdvocateOrder, typeof query>((wanted) => getListBranchOrders(id ?? '', wanted), query, {
    wait: { q: TYPING },
    isWanted: id !== undefined,
  });
  return { list, rows: list.rows, search, setSearch };
}

/** Pending and done orders: the user's own, those of one advocate, or those of a branch. */
export function useOrderLists(params: LeadsParams['OderManagement']) {
  const { advocate, advocateOrder = [], isBranch, managed_branch } = params ?? {};
  const inBranch = Boolean(isBranch);
  const isOwn = !inBranch && !advocate;
  const dispatch = useAppDispatch();
  const ownId = useAppSelector(({ userprofile }) => userprofile.userprofile.affiliator?.id);
  const { advocateOrders: ownOrders, loadingOder, failed } = useAppSelector((state) => state.advocate);

  const branchId = inBranch ? managed_branch?.id : undefined;
  const pending = useBranchOrders(branchId, [PENDING, NEW_PENDING]);
  const done = useBranchOrders(branchId, [CANCEL, DONE, FAIL]);

  // One advocate's orders come all at once: both tabs show what either box asks for
  const [search, setSearch] = useState('');
  const id = advocate?.id ?? ownId;
  const isSearched = search !== '';
  const personal = usePagedList<AdvocateOrder, { q: string }>(
    (wanted) => advocatePeronalOrders(id ?? '', wanted),
    { q: search },
    { wait: { q: TYPING }, isWanted: !inBranch && id !== undefined && (!isOwn || isSearched) },
  );

  const refreshOwn = useCallback(() => {
    if (isOwn) dispatch(actionGetPersonalOrders());
  }, [isOwn, dispatch]);
  useFocusEffect(refreshOwn);
  useReloadOnReturn(() => {
    for (const { list } of inBranch ? [pending, done] : [{ list: personal }]) list.reload();
  });

  if (inBranch) return { known: [], tabs: [pending, done] };

  const isKnown = isOwn && !isSearched;
  const orders = isKnown ? ownOrders : personal.isLoading && !personal.rows.length ? advocateOrder : personal.rows;
  const { orderPending, orderDone } = filterOrder(orders);
  const list = isKnown
    ? {
        ...personal,
        rows: [],
        isLoading: loadingOder && !ownOrders.length,
        isRefreshing: false,
        hasFailed: Boolean(failed.orders),
        reload: refreshOwn,
        refresh: refreshOwn,
      }
    : personal;
  return {
    known: orders,
    tabs: [orderPending, orderDone].map((rows) => ({ list, rows, search, setSearch })),
  };
}
