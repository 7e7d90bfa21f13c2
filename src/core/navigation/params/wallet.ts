import type { DaoProject } from '../../dao/records';

export interface WalletParams {
  /** Without a project the open page returns to the front with its own. */
  DaoDetailScreen: { daoDetail: Partial<DaoProject>; fromNoti?: boolean } | undefined;
}
