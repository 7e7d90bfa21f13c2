import type { Page } from '../../src/core/request/types';
import type { BlockchainWallet } from '../../src/core/wallet/records';
import { balanceType } from '../../src/foundation/constants/wallet';
import { accountOf, notFound, page, routes } from '../http';
import { type Person, walletAddress } from '../state/people';
import type { Account } from '../world';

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

const walletsOf = ({ people, sample }: Account) => people.slice(0, sample.wallets ?? 0).map(walletRecord);

export const wallet = routes()
  .get('/api/v1/user-profile/blockchain-wallet/', (c) =>
    c.json(page(c, walletsOf(accountOf(c))) satisfies Page<BlockchainWallet>),
  )
  .get('/api/v1/blockchain-wallet/:address/', (c) => {
    const found = walletsOf(accountOf(c)).find(({ address }) => address === c.req.param('address'));
    if (!found) throw notFound();
    return c.json(found satisfies BlockchainWallet);
  });
