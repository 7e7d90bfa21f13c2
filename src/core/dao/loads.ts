import type { Id } from '../../foundation/id';
import { rowsIn } from '../request/paging';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import {
  getAirdropCampaignInfo,
  getDaoDetail,
  getListDaoProject,
  getListMyDaoProject,
  getMoneyAccounts,
  getMoneyAccountsTransactions,
  getNextRequest,
} from './endpoints';
import type { DaoProject, MoneyAccountTransaction } from './records';

/** The accounts in DORU of one tested person, named by the code of the genetic profile. */
export const useMoneyAccounts = (holder: string) =>
  useLoaded(holder === '' ? undefined : (['money', holder] as const), async ([, gene_id]) =>
    rowsIn(bodyOf(await getMoneyAccounts({ gene_id }))),
  );

/** What has come to an account and gone from it. */
export const useMoneyMoves = (account: string | undefined) =>
  usePagedList<MoneyAccountTransaction>(
    () => (account === undefined ? undefined : getMoneyAccountsTransactions(account, { 'page[size]': 20 })),
    undefined,
    { key: ['moneyMoves', account], loadNext: getNextRequest },
  );

export const useAirdropCampaign = (code: string) =>
  useLoaded(['campaign', code] as const, async () => bodyOf(await getAirdropCampaignInfo(code)));

export const useProjectRecord = (id: Id | undefined) =>
  useLoaded(['project', id] as const, async () => bodyOf(await getDaoDetail(id ?? '')), id !== undefined);

/** All projects in an order, or of the user's own those that still run or have ended. */
export const useProjects = (isOwn: boolean, order_by: string, filter_by: string) =>
  usePagedList<DaoProject, boolean>(
    (own) => {
      const size = { 'page[size]': 10 };
      return own ? getListMyDaoProject({ filter_by, ...size }) : getListDaoProject({ order_by, ...size });
    },
    isOwn,
    { key: ['projects', order_by, filter_by], loadNext: getNextRequest },
  );
