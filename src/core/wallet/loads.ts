import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import { getApiNext, getWalletDetail, getWalletTransactions } from './endpoints';
import type { TokenTransaction } from './records';

export const useWalletRecord = (address: string) =>
  useLoaded(['wallet', address] as const, async () => bodyOf(await getWalletDetail(address)), address !== '');

/** The tokens that have come to a wallet and gone from it. */
export const useTokenMoves = (address: string) =>
  usePagedList<TokenTransaction>(() => (address ? getWalletTransactions(address) : undefined), undefined, {
    key: ['tokens', address],
    loadNext: getApiNext,
  });
