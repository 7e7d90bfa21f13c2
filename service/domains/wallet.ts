import type { Page } from '../../src/core/request/types';
import type { BlockchainWallet } from '../../src/core/wallet/records';
import { balanceType } from '../../src/foundation/constants/wallet';
import { accountOf, page, routes } from '../http';
import type { Person } from '../state/people';

const TOKEN_IN_DOLLARS = 0.3;

/** As long as an address on the chain, and always the same. */
const addressOf = ({ id }: Person): string => `0x${String(id).repeat(10).slice(0, 40)}`;

const walletRecord = (person: Person, index: number): BlockchainWallet => ({
  key: person.tessaron_id,
  name: person.name,
  address: addressOf(person),
  avatar: null,
  id_hash: `film-${person.id}`,
  explorer_url: `https://explorer.example.com/address/${addressOf(person)}`,
  balances: [
    { balance: index === 2 ? 0 : 12 + index, token: { type: balanceType.currency, unit_value: TOKEN_IN_DOLLARS } },
    { balance: 1, token: { type: balanceType.asset }, token_id: person.id },
  ],
});

export const wallet = routes().get('/api/v1/user-profile/blockchain-wallet/', (c) => {
  const { people, sample } = accountOf(c);
  return c.json(page(c, people.slice(0, sample.wallets ?? 0).map(walletRecord)) satisfies Page<BlockchainWallet>);
});
