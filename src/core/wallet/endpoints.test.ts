import { checkRequests, next } from '../../../testing/requests';
import * as wallet from './endpoints';

const address = '0x52908400098527886E0F7030069857D2E4169EE7';

checkRequests(wallet, {
  getListBlockchainWallet: [[], 'GET /api/v1/user-profile/blockchain-wallet/'],
  getWalletDetail: [[address], `GET /api/v1/blockchain-wallet/${address}/`],
  getWalletTransactions: [[address], `GET /api/v1/blockchain-wallet/${address}/transaction/`],
  getApiNext: [[next], 'GET /api/v1/list/?page=2'],
  getGeneticFilm: [['h1'], 'GET /web/v1/seq-nft/medium/generate-video?ref=h1&skipCache=true'],
});
