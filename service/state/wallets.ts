import type { BlockchainWallet } from '../../src/core/wallet/records';
import { balanceType } from '../../src/foundation/constants/wallet';
import type { Account } from '../world';
import { type Person, walletAddress } from './people';

export interface SampleWallets {
  /** How many blockchain wallets: one for each of the first tested persons. */
  wallets?: number;
}

const TOKEN_IN_DOLLARS = 0.3;

const walletRecord = (person: Person, index: number): BlockchainWallet => ({
  key: person.tessaron_id,
  name: person.name,
  address: walletAddress(person),
  avatar: null,
  id_hash: `film-${person.id}`,
  explorer_url: `https://explorer.example.com/address/${walletAddress(person)}`,
  balances: [
    { balance: index === 2 ? 0 : 12 + index, token: { type: balanceType.currency, unit_value: TOKEN_IN_DOLLARS } },
    { balance: 1, token: { type: balanceType.asset }, token_id: person.id },
  ],
});

export const walletsOf = ({ people, sample }: Account) => people.slice(0, sample.wallets ?? 0).map(walletRecord);
