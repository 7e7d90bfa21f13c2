/*
 * Answers for the blockchain wallets of the signed-in account, their transactions, and whether its
 * people hold certain reports. Wallets are derived from the account on each request, and a single
 * one is searched among them, so an address outside the account gives a 404.
 */
import type { Page } from '../../src/core/request/types';
import type { BlockchainWallet, TokenTransaction } from '../../src/core/wallet/records';
import { accountOf, bodyOf, notFound, page, routes, tell } from '../http';
import { productOf } from '../samples/products';
import { reportsOf } from '../state/people';
import { tokenTransactions, walletsOf } from '../state/wallets';

export const wallet = routes()
  .get('/api/v1/user-profile/blockchain-wallet/', (c) =>
    c.json(tell<Page<BlockchainWallet>>(c, page(c, walletsOf(accountOf(c))))),
  )
  .get('/api/v1/blockchain-wallet/:address/', (c) => {
    const found = walletsOf(accountOf(c)).find(({ address }) => address === c.req.param('address'));
    if (!found) throw notFound();
    return c.json(tell<BlockchainWallet>(c, found));
  })
  .get('/api/v1/blockchain-wallet/:address/transaction/', (c) =>
    c.json(page(c, tokenTransactions(accountOf(c), c.req.param('address'))) satisfies Page<TokenTransaction>),
  )
  /** Whether somebody has a report of certain kinds: some campaigns are for them alone. */
  .post('/api/v2/test-report/exists-score-mapper-ids/', async (c) => {
    const { score_mapper_ids = [] } = await bodyOf<{ score_mapper_ids: number[] }>(c);
    const isOne = ({ product }: { product: number }) => {
      // A product without a report, or without a code for it, never counts as a match. The array
      // check covers a body in which the field is something else: the answer is then that no
      // report exists.
      const code = productOf(product)?.report?.code;
      return Array.isArray(score_mapper_ids) && code !== undefined && score_mapper_ids.includes(code);
    };
    // A person is listed once however many reports match, since `some` stops at the first.
    const holders = accountOf(c).people.filter((person) => reportsOf(person).some(isOne));
    return c.json({ exists: holders.length > 0, reports: holders.map(({ tessaron_id }) => ({ tessaron_id })) });
  });
