import type { Id } from '../../../foundation/id';
import type {
  CreatedContribution,
  DaoConfigs,
  DaoContribution,
  DaoProject,
  DaoProjectRole,
  MoneyAccount,
  MoneyAccountTransaction,
} from '../../dao/records';
import type { BlockchainWallet, TokenTransaction } from '../../wallet/records';

export interface WithdrawalParams {
  DORUMoney: MoneyAccount;
  configData?: DaoConfigs;
}

export interface CampaignParams {
  campaign_code?: string;
  /** Kinds of reports; push messages bring them as text. */
  score_mapper_ids?: readonly unknown[] | string;
  /** "NOTIFICATION", "DEEPLINK" or "BANNER_HOME". */
  from?: string;
}

/** Joining a project in one of its roles. */
export interface JoinParams {
  role: DaoProjectRole;
  daoDetail: DaoProject;
  /** The page that led here, as events name it. */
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
  /** The user's own projects, or all of them. */
  VelunorMyDAOScreen: { showMyDao?: boolean } | undefined;
  SearchDaoScreen: undefined;
  DaoDescriptionScreen: { daoDetail: DaoProject };
  ListMemberDaoScreen: {
    list?: readonly DaoContribution[];
    /** Of the members, as the project's roles name it. */
    type: number;
    /** Missing where the project takes nobody of this type. */
    role?: DaoProjectRole;
    daoDetail: DaoProject;
  };
  ChooseTypeMember: { project_roles?: readonly DaoProjectRole[]; daoDetail: DaoProject };
  JoinDaoScreen: JoinParams;
  RequestJoinDaoScreen: JoinParams;
  PaymentWebView: {
    uri?: string;
    title?: string;
    /** What the gateway says, or the customer, who has given the payment up. Only the service knows. */
    answer: (end: 'paid' | 'unpaid' | 'givenUp') => void;
    from?: string;
    project_id?: Id;
  };
  MoneyTransferDaoScreen: { data: CreatedContribution; amount: string; currency?: string };
}
