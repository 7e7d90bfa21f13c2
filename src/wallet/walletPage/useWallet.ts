import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getDaoConfigs } from '../../core/dao/endpoints';
import { useMoneyAccounts, useMoneyMoves } from '../../core/dao/loads';
import type { WalletParams } from '../../core/navigation/params/wallet';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useAppDispatch } from '../../core/store/hooks';
import { actionUpdateGeneWallet } from '../../core/wallet/geneWalletSlice';
import { useTokenMoves, useWalletList, useWalletRecord } from '../../core/wallet/loads';
import type { BlockchainWallet } from '../../core/wallet/records';
import { useGeneticFilm } from '../geneticPicture/useGeneticFilm';

export type WalletTab = 'doru' | 'oren' | 'seqnft';

/** Push messages name holder and address in their own way. */
const walletFrom = (record: Partial<BlockchainWallet>): BlockchainWallet => ({
  ...record,
  key: record.key ?? record.tessaron_id ?? '',
  address: record.address ?? record.blockchain_account_address,
});

/** One wallet and all that belongs to it. Each load is bound to its wallet: nothing of a former one ever shows. */
export function useWallet(params: WalletParams['MyWalletScreen']) {
  const dispatch = useAppDispatch();
  const { wallets, hasEnded, reload } = useWalletList();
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

  // Opened before the wallets have come
  if (!chosen && wallets[0]) setChosen(wallets[0]);

  // Some openers know the holder alone
  const known = wallets.find((each) => each.key === chosen?.key);
  const { key = '' } = chosen ?? {};
  const address = chosen?.address ?? known?.address ?? '';
  const detail = useWalletRecord(address);
  const wallet = chosen && { ...known, ...chosen, ...detail.content };
  const holder = key || wallet?.key || '';

  const accounts = useMoneyAccounts(holder);
  const hasAccounts = Boolean(accounts.content?.length);
  const configs = useLoaded('configs', async () => bodyOf(await getDaoConfigs()), hasAccounts);
  const account = accounts.content?.find(({ type }) => type === 'NORMAL');
  const money = useMoneyMoves(account?.uuid);
  const tokens = useTokenMoves(address);
  const { film, askAgain } = useGeneticFilm(wallet?.id_hash, loads);

  useEffect(() => {
    if (chosen) dispatch(actionUpdateGeneWallet({ selectWallet: chosen }));
  }, [chosen, dispatch]);

  // The list of wallets has neither come nor the one that was opened: its tokens are not none, but unknown
  const isUnlisted = address === '' && !known;
  const refresh = () => {
    if (isUnlisted) reload();
    detail.reload();
    accounts.reload();
    money.refresh();
    tokens.refresh();
    setLoads(loads + 1);
  };
  // A message or a gift leads here because something has changed, to a wallet that may be open already
  const arrived = useRef(params);
  const arriveAgain = useEffectEvent(refresh);
  useEffect(() => {
    if (arrived.current !== params && params?.profile) arriveAgain();
    arrived.current = params;
  }, [params]);

  const isRefreshing = tokens.isRefreshing || money.isRefreshing;
  /** Balance and transactions stand together: one line tells it of both, and one press asks for both. */
  const underBalance = <List extends typeof tokens | typeof money>(list: List, isBalanceOld: boolean) => ({
    ...list,
    hasReloadFailed: !list.hasFailed && (isBalanceOld || list.hasReloadFailed),
    reload: refresh,
    isRefreshing,
    refresh,
  });

  const isLoading = (address !== '' && detail.isLoading) || (holder !== '' && accounts.isLoading);
  // Not even a balance is known, or no wallet at all
  const hasFailed = !isLoading && (wallet ? detail.hasFailed && !wallet.balances : hasEnded);
  return {
    /** Whose wallet it is stands there from the start. */
    wallet,
    wallets,
    whole: { content: isLoading || hasFailed ? undefined : wallet, hasFailed, hasReloadFailed: false, reload: refresh },
    tab,
    setTab,
    /** How often a tab was opened from outside. */
    leaps,
    choose: (next: BlockchainWallet) => setChosen(walletFrom(next)),
    /** There is an account, or may be one. */
    hasMoney: hasAccounts || accounts.hasFailed,
    accounts,
    account,
    money: underBalance(
      hasAccounts && !account?.uuid ? { ...money, hasFailed: true } : money,
      accounts.hasReloadFailed,
    ),
    tokens: underBalance(
      isUnlisted ? { ...tokens, isLoading: !hasEnded, hasFailed: hasEnded } : tokens,
      detail.hasReloadFailed,
    ),
    configs: configs.content,
    film,
    askForFilm: askAgain,
    isRefreshing,
    refresh,
  };
}
