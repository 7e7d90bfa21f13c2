import type { MyReferralCode, ReferralHistory } from '../src/core/payments/records';
import { askAs } from '../testing/askAs';
import { createService } from './createService';
import { markPaid } from './state/payments';

function startAs(name: string, service: ReturnType<typeof createService>) {
  const { account, ask } = askAs(name, service);
  const history = async () =>
    (await ask<{ result: ReferralHistory }>(`/api/v1/referral-code/${account.profile.id}/histories/`)).result;
  return { account, ask, history };
}

it('tells whoever has invited a friend, and gives the reward as soon as the first order is paid', async () => {
  const service = createService();
  const owner = startAs('rich', service);
  const friend = startAs('full', service);
  const before = owner.account.balance;
  const { code } = await owner.ask<MyReferralCode>('/api/v1/referral-code/my-ref-code/');
  await friend.ask('/api/v2/referral-code/use/', { code });
  const newest = async () => (await owner.history()).histories?.[0];
  expect(await newest()).toMatchObject({ state: 1, total_paid: 0 });

  await friend.ask('/api/v1/payment-request/pay-cart/', { cart: friend.account.carts.own.id, payment_type: 'BANK' });
  const [payment] = friend.account.payments;
  const share = Math.floor((payment?.amount ?? 0) / 10_000) * 1000;
  expect(await newest()).toMatchObject({ state: 2, total_paid: share });
  expect(owner.account.balance).toBe(before);
  if (payment) markPaid(payment);
  expect(await newest()).toMatchObject({ state: 3, total_paid: share });
  expect(owner.account.balance).toBe(before + share);
});

it('has no reward money from nobody, and no code of two', async () => {
  const service = createService();
  const codes = new Set<unknown>();
  for (const { sample, balance } of service.world.accounts) {
    const { ask, history } = startAs(sample.name, service);
    codes.add((await ask<MyReferralCode>('/api/v1/referral-code/my-ref-code/')).code);
    const { total_revenue = 0 } = await history();
    expect([sample.name, balance <= total_revenue]).toEqual([sample.name, true]);
  }
  expect(codes.size).toBe(service.world.accounts.length);
});
