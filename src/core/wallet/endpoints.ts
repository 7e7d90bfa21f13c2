import type { Content } from '../content/records';
import { getNextRequest } from '../request/paging';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page } from '../request/types';
import { getApiWeb } from '../request/webContent';
import type { BlockchainWallet, GeneticFilm, TokenTransaction } from './records';

export const getListBlockchainWallet = () =>
  service.call<Page<BlockchainWallet>>({ url: '/api/v1/user-profile/blockchain-wallet/' });

// A wallet is named by its blockchain address

export const getWalletDetail = (address: string) =>
  service.call<BlockchainWallet>({ url: path`/api/v1/blockchain-wallet/${address}/` });

export const getWalletTransactions = (address: string) =>
  service.call<Page<TokenTransaction>>({ url: path`/api/v1/blockchain-wallet/${address}/transaction/` });

/** Further transactions, by the address that the last page named. */
export const getApiNext = (nextAddress: string) => getNextRequest<TokenTransaction>(nextAddress);

/** Status 202 without a film: ask again in a few seconds. */
export const getGeneticFilm = (idHash: string) =>
  getApiWeb<Content<GeneticFilm>>(path`/v1/seq-nft/medium/generate-video?ref=${idHash}&skipCache=true`);
