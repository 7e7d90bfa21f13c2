/*
 * Keeps two separate things: blockchain wallets, which are computed afresh from the account's
 * people, and the DORU account, whose state is seeded once and then changed in place by withdraw
 * and deposit. Amounts in that state are whole hundredths and are divided by 100 only for display.
 * A wallet is tied to its person by place in the people list, which decides its balance, its
 * picture and its transactions alike.
 */
import { createHash } from 'node:crypto';
import type { MoneyAccount, MoneyAccountTransaction, WithdrawalRequest } from '../../src/core/dao/records';
import type { BlockchainWallet, TokenTransaction } from '../../src/core/wallet/records';
import { WithdawState } from '../../src/foundation/constants/wallet';
import { inDays } from '../days';
import { content } from '../samples/content';
import { type Worded, type Wording, words } from '../words';
import type { Account } from '../world';
import { type Person, walletAddress } from './people';

export interface SampleWallets {
  /** How many blockchain wallets: one for each of the first tested persons. */
  wallets?: number;
  /** The first of them has an account in DORU, with a history of two years. */
  hasMoneyAccount?: boolean;
}

/** An account in DORU and all that has happened on it. */
export interface MoneyState {
  /** In hundredths: every amount is exact. */
  balance: number;
  /**
   * The newest comes first: new entries are put at the front.
   */
  transactions: Worded<MoneyAccountTransaction>[];
  /**
   * New requests go to the end, unlike transactions.
   */
  withdrawals: Worded<WithdrawalRequest>[];
  /** Campaigns, by their codes. */
  claimed: Set<string>;
}

/**
 * Without an account the state is still complete, only empty, so other code needs no check for its
 * absence. The seeded balance of 9850 is 98.5 DORU.
 */
export function seedMoney({ hasMoneyAccount }: SampleWallets): MoneyState {
  if (!hasMoneyAccount) return { balance: 0, transactions: [], withdrawals: [], claimed: new Set() };
  const { results } = content<{ results: MoneyAccountTransaction[] }>('advocate/money-transactions');
  return {
    balance: 9850,
    transactions: results,
    withdrawals: content<WithdrawalRequest[]>('advocate/withdrawals'),
    claimed: new Set(),
  };
}

/** The third wallet is empty: nobody has sent anything there, and its genetic picture isn't made yet. */
const isEmpty = (place: number) => place === 2;

/**
 * Must equal the sum of the values in tokenTransactions: (5 + place) + 4 - 2 + 5 = 12 + place.
 * Change both together.
 */
const ownPart = (place: number) => 12 + place;

function walletRecord(person: Person, place: number): Worded<BlockchainWallet> {
  const { balances } = content<{ balances: NonNullable<BlockchainWallet['balances']> }>('advocate/wallet-balances');
  // Goes by position: the first entry of the content is the tokens, the second the picture. A
  // missing one is left out of the record.
  const [tokens, picture] = balances;
  return {
    key: person.tessaron_id,
    name: person.name,
    address: walletAddress(person),
    avatar: null,
    id_hash: `film-${person.id}`,
    explorer_url: `https://explorer.example.com/address/${walletAddress(person)}`,
    balances: [
      ...(tokens ? [{ ...tokens, balance: isEmpty(place) ? 0 : ownPart(place) }] : []),
      ...(picture && !isEmpty(place) ? [{ ...picture, token_id: place ? person.id : picture.token_id }] : []),
    ],
  };
}

/**
 * The slice starts at the first person, so the index that map hands over as place is the same one
 * that tokenTransactions finds in the full list.
 */
export const walletsOf = ({ people, sample }: Account) => people.slice(0, sample.wallets ?? 0).map(walletRecord);

const TESSARON = { name: 'Tessaron', address: '0x3f8b21d6c95e07a4b1d2e86f7c40953ab6e8d172' };

/** They add up to the balance. */
export function tokenTransactions(account: Account, address: string): TokenTransaction[] {
  // An unknown address gives -1, hence no person and an empty list.
  const place = account.people.findIndex((person) => walletAddress(person) === address);
  const person = account.people[place];
  if (!person || isEmpty(place)) return [];
  const own = { name: person.name, address, gene_id: person.tessaron_id };
  // Positive values come in, negative ones go out. For the first person they are 5, 4, -2 and 5,
  // which makes 12. Each is 14 days older than the one before, so the newest stands first.
  return [5 + place, 4, -2, 5].map((value, index) => {
    // Derived from the person and the position, so ids and hashes are the same at each call:
    // person 7 gets 70 to 73.
    const id = person.id * 10 + index;
    return {
      id,
      txn_hash: `0x${createHash('sha256').update(String(id)).digest('hex')}`,
      direction: value > 0 ? 'in' : 'out',
      value: Math.abs(value),
      transacted_at: inDays(-5 - 14 * index, 20.25 - index * 4),
      from_account: value > 0 ? TESSARON : own,
      to_account: value > 0 ? own : TESSARON,
    };
  });
}

const RATIO = 0.02;
/**
 * In hundredths, so 1 DORU.
 */
export const FEE = 100;

/** "2.5 DORU", as each language writes it. */
export function doru(hundredths: number, sign = ''): Wording {
  // Whole amounts show no decimals: 250 gives "2.5" and 100 gives "1". The sign is passed
  // separately, so amounts come in as positive numbers.
  const text = String(hundredths / 100);
  return words(`${sign}${text} DORU`, `${sign}${text.replace('.', ',')} DORU`, `${sign}${text} DORU`);
}

/**
 * Only the first person can hold the account, and only when asked for by their own tessaron_id;
 * otherwise the list is empty. The conversion is rounded while still in hundredths: 9850 × 0.02 =
 * 197, shown as 1.97.
 */
export function moneyAccountOf({ people, sample, money }: Account, holder?: string): Worded<MoneyAccount>[] {
  const [person] = people;
  if (!sample.hasMoneyAccount || !person || person.tessaron_id !== holder) return [];
  return [
    {
      uuid: `doru-${person.id}`,
      type: 'NORMAL',
      balance: { amount: money.balance / 100, amount_display: doru(money.balance) },
      conversion: { amount: Math.round(money.balance * RATIO) / 100 },
    },
  ];
}

export const ratio = RATIO;

/** The amount leaves the account at once, and arrives when the network has it. */
export function withdraw(money: MoneyState, to_address: string, amount: number): Worded<WithdrawalRequest> {
  // One above the highest id so far. The 500 covers an empty list, so the first request gets 501.
  const id = Math.max(500, ...money.withdrawals.map((one) => Number(one.id))) + 1;
  const request: Worded<WithdrawalRequest> = {
    id,
    to_address,
    network: { code: 'BSC', explorer_url: 'https://explorer.example.com/tx/' },
    transaction_fee: { amount_display: doru(FEE) },
    from_asset: { amount_display: doru(amount) },
    to_asset: { amount_display: doru(amount - FEE) },
    transaction_id: null,
    created_at: inDays(0),
    state: WithdawState.PROGRESSING,
  };
  // The fee is part of the amount, not added to it: withdrawing 500 lowers the balance by 500, and
  // 400 arrives.
  money.balance -= amount;
  money.withdrawals.push(request);
  // The history entry points to the request through trigger_id, and both start in the same state.
  money.transactions.unshift({
    uuid: `7c1e4200-0b5d-4e6a-9f38-51ab04c2${id}0`,
    type: 'WITHDRAW',
    trigger_id: id,
    labels: [{ name: words('Withdrawal', 'Rút DORU', '提取 DORU') }],
    amount_display: doru(amount, '-'),
    state: WithdawState.PROGRESSING,
    occurred_at: inDays(0),
  });
  return request;
}

/**
 * The amount is in hundredths and counts at once, with no state in between. The uuid takes the
 * length of the history before the new entry goes in, so it differs from deposit to deposit as the
 * list grows. The claimed campaigns are not touched here.
 */
export function deposit(money: MoneyState, name: Wording, amount: number): void {
  money.balance += amount;
  money.transactions.unshift({
    uuid: `7c1e4200-0b5d-4e6a-9f38-${String(money.transactions.length).padStart(12, '0')}`,
    type: 'DEPOSIT',
    labels: [{ name }],
    amount_display: doru(amount, '+'),
    state: WithdawState.SUCCESSFUL,
    occurred_at: inDays(0),
  });
}
