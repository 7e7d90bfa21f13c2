import { campaignEnd, idsFrom, walletOf } from './campaignRules';

it.each([
  [[35], [35]],
  ['[35, 36]', [35, 36]],
  ['35]', []],
  [undefined, []],
])('%j names the kinds of reports %j', (ids, expected) => expect(idsFrom(ids)).toEqual(expected));

it.each([
  [false, true, true, { notice: 'velunor_dao.rewards_are_no_longer_available' }],
  [true, false, true, { notice: 'velunor_dao.claim_content' }],
  [true, true, false, { button: 'velunor_dao.claim_now' }],
  [undefined, true, false, { button: 'velunor_dao.claim_now' }],
  [true, true, true, { button: 'velunor_dao.view_tessaron_wallet' }],
])('open %s, eligible %s, claimed %s: %j', (on_going, isEligible, is_claimed, end) => {
  expect(campaignEnd({ on_going, is_claimed }, isEligible)).toEqual(end);
});

it('only the wallet of the report’s own person opens', () => {
  const wallets = [{ key: 'TS1', address: '0x1' }];
  expect(walletOf('TS1', wallets)).toBe(wallets[0]);
  expect(walletOf('TS2', wallets)).toEqual({ key: 'TS2' });
  expect(walletOf(undefined, wallets)).toBeUndefined();
});
