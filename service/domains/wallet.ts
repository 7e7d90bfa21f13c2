import type { Page } from '../../src/core/request/types';
import type { BlockchainWallet } from '../../src/core/wallet/records';
import { accountOf, notFound, page, routes } from '../http';
import { walletsOf } from '../state/wallets';

export const wallet = routes()
  .get('/api/v1/user-profile/blockchain-wallet/', (c) =>
    c.json(page(c, walletsOf(accountOf(c))) satisfies Page<BlockchainWallet>),
  )
  .get('/api/v1/blockchain-wallet/:address/', (c) => {
    const found = walletsOf(accountOf(c)).find(({ address }) => address === c.req.param('address'));
    if (!found) throw notFound();
    return c.json(found satisfies BlockchainWallet);
  });
