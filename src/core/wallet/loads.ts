import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { changeAll, fetchLoad, follow, toldIn } from '../request/loads';
import { listIn, rowsOf } from '../request/paging';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import { canAccessFeature } from '../session/access';
import { useAppSelector, useCanAccessFeature } from '../store/hooks';
import type { RootState } from '../store/rootReducer';
import { getApiNext, getListBlockchainWallet, getWalletDetail, getWalletTransactions } from './endpoints';
import { orderWallets } from './orderWallets';
import type { BlockchainWallet, TokenTransaction } from './records';

const walletsKey = ['wallets'] as const;

async function loadWallets(): Promise<BlockchainWallet[] | undefined> {
  const page = listIn(bodyOf(await getListBlockchainWallet()));
  return page && rowsOf(page);
}

/** The wallets of the family; the one that was opened last stands in front. */
export const useWallets = (): BlockchainWallet[] => useWalletList().wallets;

export function useWalletList() {
  const isWanted = useCanAccessFeature(USER_PEMISSION.ACCESS_GENE_WALLET);
  const opened = useAppSelector(({ geneWallet }) => geneWallet.geneWallet.selectWallet);
  const { content = [], hasEnded, reload } = useLoaded(walletsKey, loadWallets, isWanted, true);
  return { wallets: isWanted ? orderWallets(content, opened) : [], hasEnded: !isWanted || hasEnded, reload };
}

export const fetchWallets = async (begin: number) =>
  canAccessFeature(USER_PEMISSION.ACCESS_GENE_WALLET)
    ? fetchLoad(walletsKey, loadWallets, { since: begin })
    : undefined;

export const hasWallets = (state: RootState): boolean => Boolean(toldIn<unknown[]>(state, walletsKey)?.length);

export const useWalletRecord = (address: string) =>
  useLoaded(['wallet', address] as const, async ([, known]) => bodyOf(await getWalletDetail(known)), address !== '');

// The cards that lead here name the same balance
follow('wallet', ({ balances }, [, address]) =>
  changeAll('wallets', (held) => (held.address === address && balances ? { ...held, balances } : held)),
);

/** The tokens that have come to a wallet and gone from it. */
export const useTokenMoves = (address: string) =>
  usePagedList<TokenTransaction>(() => (address ? getWalletTransactions(address) : undefined), undefined, {
    key: ['tokens', address],
    loadNext: getApiNext,
  });
