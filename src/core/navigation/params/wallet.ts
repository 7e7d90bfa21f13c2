import type { DaoConfigs, DaoProject, MoneyAccount, MoneyAccountTransaction } from '../../dao/records';
import type { BlockchainWallet, TokenTransaction } from '../../wallet/records';

export interface WithdrawalParams {
  DORUMoney: MoneyAccount;
  configData?: DaoConfigs;
  /** Loads the account anew, back in the wallet. */
  callback?: () => void;
}

export interface CampaignParams {
  campaign_code?: string;
  /** Kinds of reports; push messages bring them as text. */
  score_mapper_ids?: readonly unknown[] | string;
  /** "NOTIFICATION", "DEEPLINK" or "BANNER_HOME". */
  from?: string;
}

export interface WalletParams {
  /** Without a profile the open wallet stays as it is. `initialPage` 1 shows the genetic picture. */
  MyWalletScreen: { profile?: Partial<BlockchainWallet>; initialPage?: number } | undefined;
  QUVOTransactionDetail: { item: TokenTransaction; address?: string };
  DORUTransactionDetail: { item: MoneyAccountTransaction; account?: string };
  WithdrawDORUScreen: WithdrawalParams;
  ClaimCampaignDetail: CampaignParams;
  /** Without a project the open page returns to the front with its own. */
  DaoDetailScreen: { daoDetail: Partial<DaoProject>; fromNoti?: boolean } | undefined;
}
