import type { Id } from '../../foundation/id';
import dao from '../request/daoClient';
import { nextPageFrom } from '../request/paging';
import { path } from '../request/path';
import type { Page, QueryRecord } from '../request/types';
import type {
  AirdropCampaign,
  CreatedContribution,
  DaoConfigs,
  DaoContribution,
  DaoContributionRequest,
  DaoCurrency,
  DaoMemberRequest,
  DaoPaymentMethod,
  DaoProject,
  MoneyAccount,
  MoneyAccountTransaction,
  NewWithdrawal,
  WithdrawalConfig,
  WithdrawalRequest,
} from './records';

export const getDaoConfigs = () => dao.call<DaoConfigs>({ url: '/api/v1/configs/' });

/** The next page of any list of the DAO server. */
export const getNextRequest = nextPageFrom(dao);

// Projects

export const getListDaoProject = (params?: QueryRecord) =>
  dao.call<Page<DaoProject>>({ url: '/api/v1/dao/projects/', params });

export const getListMyDaoProject = (params?: QueryRecord) =>
  dao.call<Page<DaoProject>>({ url: '/api/v1/dao/projects/me/', params });

export const getDaoDetail = (projectId: Id) => dao.call<DaoProject>({ url: path`/api/v1/dao/projects/${projectId}/` });

/** Asks to join a project as a member. */
export const requestContribution = (projectId: Id, data: DaoMemberRequest) =>
  dao.call({ url: path`/api/v1/dao/projects/${projectId}/members/`, method: 'POST', data });

// Contributions

export const getMyContributions = (projectId: Id) =>
  dao.call<DaoContribution>({ url: path`/api/v1/dao/projects/${projectId}/contributions/me/` });

export const createContribution = (projectId: Id, data: DaoContributionRequest) =>
  dao.call<CreatedContribution>({
    url: path`/api/v1/dao/projects/${projectId}/contributions/`,
    method: 'POST',
    data,
  });

export const cancelContributions = (projectId: Id, contributionId: Id) =>
  dao.call({
    url: path`/api/v1/dao/projects/${projectId}/contributions/${contributionId}/cancel/`,
    method: 'POST',
  });

/** "Success" once the payment is complete. */
export const verifyPaymentRequest = (paymentId: Id) =>
  dao.call<{ status?: string }>({ url: path`/api/v1/payment-requests/${paymentId}/verify-payment/` });

export const getListCurrencies = () => dao.call<Page<DaoCurrency>>({ url: '/api/v1/currencies/' });

export const getListPaymentMethods = (params: { search: string }) =>
  dao.call<Page<DaoPaymentMethod>>({ url: '/api/v1/payment-methods/', params });

export const exchangeConversion = (params: { from_asset: string; to_asset: string; amount: string }) =>
  dao.call<{ to_amount?: number }>({ url: '/api/v1/dao/exchange/conversion/', params });

// Money accounts in the DAO's currency

export const getMoneyAccounts = (params: { gene_id: string }) =>
  dao.call<Page<MoneyAccount>>({
    url: '/api/v2/money-accounts/',
    params: { 'filter[currency.code]': 'DORU', ...params },
  });

export const getMoneyAccountsTransactions = (accountId: string, params?: QueryRecord) =>
  dao.call<Page<MoneyAccountTransaction>>({ url: path`/api/v2/money-accounts/${accountId}/transactions/`, params });

export const exchangesConvert = (params: { from_asset: string; to_asset: string }) =>
  dao.call<{ ratio?: number }>({ url: '/api/v1/exchanges/convert/', params });

export const getWithdrawalConfig = () => dao.call<WithdrawalConfig>({ url: '/api/v1/withdrawal_requests/config/' });

export const newWithdrawalRequests = (data: NewWithdrawal) =>
  dao.call<WithdrawalRequest>({ url: '/api/v2/withdrawal_requests/', method: 'POST', data });

export const getWithdrawalRequestDetail = (withdrawalId: Id) =>
  dao.call<WithdrawalRequest>({ url: path`/api/v2/withdrawal_requests/${withdrawalId}/` });

// Airdrops: the one part of the server below another path

export const getAirdropCampaignInfo = (code: string) =>
  dao.call<AirdropCampaign>({ url: path`/dao/api/v1/airdrop-campaigns/${code}/` });

export const claimAirdrop = (code: string) =>
  dao.call({ url: path`/dao/api/v1/airdrop-campaigns/${code}/claim/`, method: 'POST' });
