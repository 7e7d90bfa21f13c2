import { checkRequests, next, record } from '../../../testing/requests';
import * as dao from './endpoints';

checkRequests(
  dao,
  {
    getNextRequest: [[next, { size: 5 }], 'GET /api/v1/list/?page=2&size=5'],
    getDaoConfigs: [[], 'GET /api/v1/configs/'],
    getListDaoProject: [[{ search: 'gen' }], 'GET /api/v1/dao/projects/?search=gen'],
    getListMyDaoProject: [[], 'GET /api/v1/dao/projects/me/'],
    getDaoDetail: [[7], 'GET /api/v1/dao/projects/7/'],
    requestContribution: [[7, record], 'POST /api/v1/dao/projects/7/members/', record],
    getMyContributions: [[7], 'GET /api/v1/dao/projects/7/contributions/me/'],
    createContribution: [[7, record], 'POST /api/v1/dao/projects/7/contributions/', record],
    cancelContributions: [[7, 8], 'POST /api/v1/dao/projects/7/contributions/8/cancel/'],
    verifyPaymentRequest: [[7], 'GET /api/v1/payment-requests/7/verify-payment/'],
    getListCurrencies: [[], 'GET /api/v1/currencies/'],
    getListPaymentMethods: [[{ search: 'USD' }], 'GET /api/v1/payment-methods/?search=USD'],
    exchangeConversion: [
      [{ from_asset: 'VND', to_asset: 'USD', amount: '5' }],
      'GET /api/v1/dao/exchange/conversion/?from_asset=VND&to_asset=USD&amount=5',
    ],
    getMoneyAccounts: [[{ gene_id: 'G1' }], 'GET /api/v2/money-accounts/?filter[currency.code]=DORU&gene_id=G1'],
    getMoneyAccountsTransactions: [
      ['u-1', { 'page[size]': 20 }],
      'GET /api/v2/money-accounts/u-1/transactions/?page[size]=20',
    ],
    exchangesConvert: [
      [{ from_asset: 'DORU', to_asset: 'USDT' }],
      'GET /api/v1/exchanges/convert/?from_asset=DORU&to_asset=USDT',
    ],
    getWithdrawalConfig: [[], 'GET /api/v1/withdrawal_requests/config/'],
    newWithdrawalRequests: [[record], 'POST /api/v2/withdrawal_requests/', record],
    getWithdrawalRequestDetail: [[7], 'GET /api/v2/withdrawal_requests/7/'],
    getAirdropCampaignInfo: [['SPRING'], 'GET /dao/api/v1/airdrop-campaigns/SPRING/'],
    claimAirdrop: [['SPRING'], 'POST /dao/api/v1/airdrop-campaigns/SPRING/claim/'],
  },
  /^UserPortalToken /,
);
