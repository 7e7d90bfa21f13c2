import type { DaoContribution, DaoProject } from '../../core/dao/records';
import { saysPaid, settled } from '../contributionPayment/paymentOutcome';
import { joinBar } from '../projectPage/joinBar';
import { filled, phaseOf } from '../projects/projectFigures';
import { brokenBound, decimalsOf, foundContribution, isReceiptAddress } from './contributionRules';

const role = { id: 13, min_contribution_amount: 50, max_contribution_amount: 2000 };
const page = { payment_id: 1, gateway_data: { payment_url: 'https://pay.example.com' } };

it.each([
  ['50', 5000, undefined],
  ['2000', 5000, undefined],
  ['49.99', 5000, 'range'],
  ['2000.01', 5000, 'range'],
  // What another currency is worth
  ['2000.0000000000002', 5000, undefined],
  ['100.', 100, undefined],
  ['100.01', 100, 'left'],
  ['0.01', 0, 'left'],
  // What isn't known binds nobody
  ['3', undefined, 'range'],
  [undefined, 0, undefined],
])('a pledge of %s dollars with %s left breaks the bound: %s', (pledge, left, bound) => {
  expect(brokenBound(pledge, role, left)).toBe(bound);
  expect(brokenBound(pledge, { id: 1 }, undefined)).toBeUndefined();
});

it.each<[string, Partial<DaoContribution> | undefined, string]>([
  ['nothing', undefined, 'none'],
  ['a rejected one', { state: 4 }, 'none'],
  ['a cancelled one that still has its page', { state: 7, payment_info: page }, 'none'],
  ['a paid one', { state: 10 }, 'member'],
  ['one of another amount', { state: 5, amount: 80, payment_info: page }, 'member'],
  ['one in another currency', { state: 5, currency: 'VND', payment_info: page }, 'member'],
  ['one whose payment is checked', { state: 8, payment_info: page }, 'checked'],
  ['an open one', { state: 5, payment_info: page }, 'open'],
  ['one without a page', { state: 5 }, 'lost'],
])('after a request without an answer the service knows of %s: %s', (_name, own, found) => {
  const record = own && { id: 1, amount: '150.50', currency: 'USD', ...own };
  expect(foundContribution(record, { amount: '150.5', currency: 'USD' })).toBe(found);
});

it.each([
  ['0', { is: 'accepted', body: { status: 'Success' } }, 'paid'],
  [undefined, { is: 'accepted', body: { status: 'Success' } }, 'paid'],
  ['0', { is: 'accepted', body: { status: 'Pending' } }, 'checked'],
  ['0', { is: 'unclear' }, 'checked'],
  ['99', { is: 'accepted', body: { status: 'Pending' } }, 'unpaid'],
  ['', { is: 'accepted', body: {} }, 'unpaid'],
  ['99', { is: 'unclear' }, 'unknown'],
] as const)('the gateway says %s, the service %j: %s', (vpc_TxnResponseCode, answer, outcome) => {
  expect(settled(saysPaid({ vpc_TxnResponseCode }), answer)).toBe(outcome);
});

it.each<[Partial<DaoProject>, string | undefined, string | undefined]>([
  [{ funding: { state: 1 } }, 'open', 'join'],
  [{ funding: { state: 1, is_expired: true } }, 'failed', undefined],
  [{ funding: { state: 2 } }, 'reached', 'join'],
  [{ funding: { state: 2, is_expired: true } }, 'reached', undefined],
  [{ funding: { state: 3 } }, 'reached', undefined],
  [{ funding: { is_expired: true } }, undefined, undefined],
  [{ my_contribution: { id: 1, state: 14 } }, undefined, undefined],
  [{ my_contribution: { id: 1 } }, undefined, undefined],
  [{ has_ongoing_contribution: true, my_contribution: { id: 1, state: 2 } }, undefined, 'sent'],
  [{ has_ongoing_contribution: true, my_contribution: { id: 1, state: 5, payment_info: page } }, undefined, 'join'],
])('the project %j is %s and offers %s', (project, phase, bar) => {
  expect([phaseOf(project.funding), joinBar({ id: 1, ...project })]).toEqual([phase, bar]);
});

it('draws no more than the whole bar, and takes coins in small parts', () => {
  expect([130, 47, undefined].map((funding_percentage) => filled({ id: 1, funding_percentage }))).toEqual([
    100,
    47,
    undefined,
  ]);
  expect(['0x7a', `0x7a ${'3e'.repeat(19)}`, `0x${'7a3e'.repeat(10)}`].map(isReceiptAddress)).toEqual([
    false,
    false,
    true,
  ]);
  expect([decimalsOf({ type: 'Crypto' }), decimalsOf({ code: 'USD' })]).toEqual([8, 2]);
});
