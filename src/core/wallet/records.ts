/** A wallet of one genetic profile. */
export interface BlockchainWallet {
  /** The code of the genetic profile. */
  key: string;
  /** The holder's full name. */
  name?: string;
  address?: string;
  avatar?: string | null;
}
