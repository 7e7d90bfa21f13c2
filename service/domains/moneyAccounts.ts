import type {
  AirdropCampaign,
  DaoConfigs,
  MoneyAccount,
  MoneyAccountTransaction,
  NewWithdrawal,
  WithdrawalConfig,
  WithdrawalRequest,
} from '../../src/core/dao/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, bodyOf, type Call, notFound, page, Refusal, routes, tell, withId } from '../http';
import { content } from '../samples/content';
import { deposit, doru, FEE, moneyAccountOf, ratio, withdraw } from '../state/wallets';
import { languageOf, type Wording, words } from '../words';
import { DORU_PAGES, doruPages } from './walletPages';

interface Refused {
  message: Wording;
  errors_detail: { code: string };
}

function refuse(code: string): never {
  const found = content<Refused[]>('advocate/withdrawal-messages').find(
    ({ errors_detail }) => errors_detail.code === code,
  );
  throw new Refusal(400, (found?.message as Wording | undefined) ?? words(code, code), found?.errors_detail);
}

function campaignOf(c: Call) {
  const { code = '' } = c.req.param();
  const campaign = content<Record<string, AirdropCampaign>>('advocate/campaigns')[code];
  if (!campaign) throw notFound();
  const { claimed } = accountOf(c).money;
  return { ...campaign, is_claimed: campaign.is_claimed || claimed.has(code) };
}

const THANKS = { SPRING: 2000, HEARTDAY: 1500 } as const;

/** Money accounts of the wallet: balance, transactions, withdrawals; and campaigns that give some away. */
export const moneyAccounts = routes()
  .get('/api/v1/configs/', (c) => {
    const { origin } = new URL(c.req.url);
    const language = languageOf(c.req.header('Accept-Language'));
    const pages = Object.keys(doruPages()).map((name) => [name, `${origin}${DORU_PAGES}/${name}?lang=${language}`]);
    return c.json({ doc_configs: { doru: Object.fromEntries(pages) } } satisfies DaoConfigs);
  })
  .get('/api/v2/money-accounts/', (c) =>
    c.json(tell<Page<MoneyAccount>>(c, page(c, moneyAccountOf(accountOf(c), c.req.query('gene_id'))))),
  )
  .get('/api/v2/money-accounts/:uuid/transactions/', (c) => {
    const { transactions } = accountOf(c).money;
    const size = Number(c.req.query('page[size]')) || undefined;
    return c.json(tell<Page<MoneyAccountTransaction>>(c, page(c, transactions, size)));
  })
  .get('/api/v1/exchanges/convert/', (c) => c.json({ ratio }))
  .get('/api/v1/withdrawal_requests/config/', (c) =>
    c.json(
      tell<WithdrawalConfig>(c, {
        transaction_fee: { BSC: [{ currency: 'DORU', amount: FEE / 100, amount_display: doru(FEE) }] },
      }),
    ),
  )
  .post('/api/v2/withdrawal_requests/', async (c) => {
    const { money } = accountOf(c);
    const { to_address = '', from_amount } = await bodyOf<NewWithdrawal>(c);
    // A number would have lost digits on its way
    const amount = typeof from_amount === 'string' ? Math.round(Number(from_amount) * 100) : Number.NaN;
    if (!/^0x[\da-f]{40}$/i.test(to_address)) refuse('invalid_address');
    if (!(amount > FEE)) refuse('amount_below_fee');
    if (amount > money.balance) refuse('insufficient_balance');
    return c.json(tell<WithdrawalRequest>(c, withdraw(money, to_address, amount)), 201);
  })
  .get('/api/v2/withdrawal_requests/:id/', (c) =>
    c.json(tell<WithdrawalRequest>(c, withId(accountOf(c).money.withdrawals, c.req.param('id')))),
  )
  .get('/dao/api/v1/airdrop-campaigns/:code/', (c) => c.json(tell<AirdropCampaign>(c, campaignOf(c))))
  .post('/dao/api/v1/airdrop-campaigns/:code/claim/', (c) => {
    const { money, sample } = accountOf(c);
    const { code } = c.req.param();
    const { on_going, is_claimed } = campaignOf(c);
    if (!on_going || is_claimed)
      throw new Refusal(400, words('You have claimed it already.', 'Bạn đã nhận quà này.', '您已领取。'));
    money.claimed.add(code);
    const amount = THANKS[code as keyof typeof THANKS];
    if (amount && sample.hasMoneyAccount) deposit(money, words('Campaign', 'Chương trình', '活动'), amount);
    return c.json({});
  });
