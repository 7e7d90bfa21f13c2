import { useEffect, useState } from 'react';
import {
  getDaoConfigs,
  getMoneyAccounts,
  getMoneyAccountsTransactions,
  getNextRequest,
} from '../../core/dao/endpoints';
import type { MoneyAccountTransaction } from '../../core/dao/records';
import type { WalletParams } from '../../core/navigation/params/wallet';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { usePagedList } from '../../core/request/usePagedList';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { getApiNext, getWalletDetail, getWalletTransactions } from '../../core/wallet/endpoints';
import { actionUpdateGeneWallet } from '../../core/wallet/geneWalletSlice';
import { orderWallets } from '../../core/wallet/orderWallets';
import type { BlockchainWallet, TokenTransaction } from '../../core/wallet/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { useGeneticFilm } from '../geneticPicture/useGeneticFilm';

export type WalletTab = 'doru' | 'oren' | 'seqnft';

/** Push messages name holder and address in their own way. */
const walletFrom = (record: Partial<BlockchainWallet>): BlockchainWallet => ({
  ...record,
  key: record.key ?? record.tessaron_id ?? '',
  address: record.address ?? record.blockchain_account_address,
});

const DORU_PAGE = 20;

/** One wallet and all that belongs to it. Each load is bound to its wallet: nothing of a former one ever shows. */
export function useWallet(params: WalletParams['MyWalletScreen']) {
  const dispatch = useAppDispatch();
  const wallets = useAppSelector(({ geneWallet }) => geneWallet.geneWallet.listWallet);
  const [arrival, setArrival] = useState(params);
  const [chosen, setChosen] = useState(() => (params?.profile ? walletFrom(params.profile) : wallets[0]));
  const [tab, setTab] = useState<WalletTab | undefined>(params?.initialPage ? 'seqnft' : undefined);
  const [leaps, setLeaps] = useState(0);
  const [loads, setLoads] = useState(0);

  // Opened anew: whoever comes back without a profile finds the wallet that was open
  if (arrival !== params) {
    setArrival(params);
    if (params?.profile) setChosen(walletFrom(params.profile));
    if (params?.initialPage) {
      setTab('seqnft');
      setLeaps(leaps + 1);
    }
  }

  // Some openers know the holder alone
  const known = wallets.find((each) => each.key === chosen?.key);
  const { key = '' } = chosen ?? {};
  const address = chosen?.address ?? known?.address ?? '';
  const detail = useLoaded(['wallet', address], async () => bodyOf(await getWalletDetail(address)), address !== '');
  const wallet = chosen && { ...known, ...chosen, ...detail.content };
  const holder = key || wallet?.key || '';

  const accounts = useLoaded(
    ['accounts', holder],
    async () => {
      const body = bodyOf(await getMoneyAccounts({ gene_id: holder }));
      return body && arrayFormat(body.results);
    },
    holder !== '',
  );
  const hasAccounts = Boolean(accounts.content?.length);
  const configs = useLoaded('configs', async () => bodyOf(await getDaoConfigs()), hasAccounts);
  const account = accounts.content?.find(({ type }) => type === 'NORMAL');
  const money = usePagedList<MoneyAccountTransaction, unknown>(
    () => (account?.uuid ? getMoneyAccountsTransactions(account.uuid, { 'page[size]': DORU_PAGE }) : undefined),
    { account: account?.uuid },
    { loadNext: getNextRequest },
  );
  const tokens = usePagedList<TokenTransaction, unknown>(
    () => (address ? getWalletTransactions(address) : undefined),
    { address },
    { loadNext: getApiNext },
  );
  const { film, askAgain } = useGeneticFilm(wallet?.id_hash, loads);

  const list = wallets;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is put in order when another wallet is opened
  useEffect(() => {
    if (chosen) dispatch(actionUpdateGeneWallet({ listWallet: orderWallets(list, chosen), selectWallet: chosen }));
  }, [chosen, dispatch]);

  const reloadMoney = () => {
    accounts.reload();
    money.reload();
  };
  return {
    wallet,
    /** Nothing can be told of it yet. */
    isLoading: (address !== '' && detail.isLoading) || (holder !== '' && accounts.isLoading),
    /** Not even a balance is known. */
    hasFailed: detail.hasFailed && !wallet?.balances,
    tab,
    setTab,
    /** How often a tab was opened from outside. */
    leaps,
    choose: (next: BlockchainWallet) => setChosen(walletFrom(next)),
    hasAccounts,
    account,
    money,
    tokens,
    configs: configs.content,
    film,
    askForFilm: askAgain,
    reloadMoney,
    isRefreshing: tokens.isRefreshing || money.isRefreshing,
    refresh: () => {
      detail.reload();
      accounts.reload();
      money.refresh();
      tokens.refresh();
      setLoads(loads + 1);
    },
  };
}
