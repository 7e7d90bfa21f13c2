import type { Id } from '../../foundation/id';

export interface WalletBalance {
  /** Sometimes a numeric text. */
  balance?: number | string;
  token?: {
    /** 1 the token, 2 the genetic NFT. */
    type?: number;
    /** US dollars */
    unit_value?: number;
    /** HTML */
    description?: string;
  };
  contract_address?: string;
  explorer_url?: string;
  token_id?: Id;
}

/** A wallet of one genetic profile. */
export interface BlockchainWallet {
  /** The code of the genetic profile. */
  key: string;
  /** The holder's full name. */
  name?: string;
  address?: string;
  avatar?: string | null;
  /** Names the profile's film and certificate. */
  id_hash?: string;
  explorer_url?: string;
  balances?: WalletBalance[];
  /** Holder and address as push messages name them. */
  tessaron_id?: string;
  blockchain_account_address?: string;
}

export interface TokenAccount {
  name?: string;
  address?: string;
  gene_id?: string;
}

export interface TokenTransaction {
  id?: Id;
  txn_hash?: string;
  /** "in": received; any other value: sent. */
  direction?: string;
  value?: number;
  transacted_at?: string;
  from_account?: TokenAccount;
  to_account?: TokenAccount;
}

/** The film of a genetic NFT; the answer has status 202 and no film while it is being made. */
export interface GeneticFilm {
  url?: string;
  width?: number;
  height?: number;
}
