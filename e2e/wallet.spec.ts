/*
 * Takes withdrawals and gifts through the wallet against a service whose `world` can be given
 * rules, asked for its recorded requests and told to push messages. The first two tests let the
 * service receive a withdrawal while the page loses the answer, then count the POST requests to
 * show that none was repeated. The third pushes a campaign and follows its gift into the balance.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './client';
import { signIn } from './steps';

const WITHDRAW = '/api/v2/withdrawal_requests/';
/**
 * Takes the first match, so that an id found several times doesn't stop the click.
 */
const press = (page: Page, id: string | RegExp) => page.getByTestId(id).first().click();

test('a withdrawal is refused, taken, and found after a lost answer', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'full');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Tessaron Wallet', { exact: true }).click();
  await page.getByText('Lê Hoài An', { exact: true }).last().click();
  await press(page, 'show-doru');
  await expect(page.getByText('98.5 DORU')).toBeVisible();

  // Fills in the form without sending it, so each caller can check or change it before confirming.
  const withdraw = async (amount: string) => {
    await page.getByText('Withdraw', { exact: true }).click();
    await page.getByTestId('amount').fill(amount);
    // Ten times four digits, which makes the 40 hexadecimal digits of a wallet address after `0x`.
    await page.getByTestId('address').fill(`0x${'7a3e'.repeat(10)}`);
  };
  // One hundredth more than the balance of 98.5, typed with a decimal comma.
  await withdraw('98,51');
  await expect(page.getByTestId('confirm-withdrawal')).toBeDisabled();
  await page.getByTestId('amount').fill('10,5');
  // Holds for one request. The same amount confirmed again is therefore taken, and leaves 98.5 -
  // 10.5 = 88.
  world.rules.push({ method: 'POST', path: WITHDRAW, status: 400, body: { message: 'Not today' }, times: 1 });
  await press(page, 'confirm-withdrawal');
  await expect(page.getByTestId('withdrawal-refused')).toContainText('Not today');
  await page.getByText('OK', { exact: true }).click();
  await press(page, 'confirm-withdrawal');
  await press(page, 'result-to-wallet');
  await expect(page.getByText('88 DORU')).toBeVisible();

  await withdraw('8');
  // The service receives and books the request, then the page is told that it failed. The page
  // can't tell this from a request that never arrived.
  await page.route(`**${WITHDRAW}`, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await press(page, 'confirm-withdrawal');
  // The transactions have told
  await press(page, 'result-to-wallet');
  await expect(page.getByText('80 DORU')).toBeVisible();
  await expect(page.getByText('-8 DORU')).toBeVisible();
  // One refused, one taken and one whose answer was lost. A fourth would mean that the last was
  // sent again.
  expect(world.requests.filter(({ method, path }) => method === 'POST' && path === WITHDRAW)).toHaveLength(3);
});

test('a withdrawal without an answer is not sent again by a window that was open before', async ({
  page,
  context,
  service: { address, world },
}) => {
  await signIn(page, address, 'full');
  // In the same context, so it shares storage with the first window and needs no sign-in of its
  // own.
  const other = await context.newPage();
  await other.goto(address);
  // Both windows have the form filled in before either sends, so the second one knows of the
  // withdrawal only what it learns later.
  for (const one of [page, other]) {
    await one.getByRole('tab', { name: 'Account' }).click();
    await one.getByText('Tessaron Wallet', { exact: true }).click();
    await one.getByText('Lê Hoài An', { exact: true }).last().click();
    await press(one, 'show-doru');
    await one.getByText('Withdraw', { exact: true }).click();
    await one.getByTestId('amount').fill('8');
    await one.getByTestId('address').fill(`0x${'7a3e'.repeat(10)}`);
  }
  // Set on the first window alone; requests of the other one pass freely.
  await page.route(`**${WITHDRAW}`, async (route) => {
    await route.fetch();
    // Going offline before the abort keeps the page from looking up the outcome, which is how the
    // test above recovers.
    await context.setOffline(true);
    await route.abort();
  });
  await press(page, 'confirm-withdrawal');
  await expect(page.getByText('We got no answer')).toBeVisible();
  // Offline holds for the whole context, so the other window needs this before it can ask or send.
  await context.setOffline(false);
  await press(other, 'confirm-withdrawal');
  await expect(other.getByText('Your earlier withdrawal did go through')).toBeVisible();
  // The press in the other window found the earlier withdrawal and sent none of its own.
  expect(world.requests.filter(({ method, path }) => method === 'POST' && path === WITHDRAW)).toHaveLength(1);
});

test('a campaign is claimed once, and its gift is in the wallet', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'full');
  const account = world.find('full');
  if (!account) throw new Error('No account');
  const gift = {
    notification: { title: 'A gift', body: '20 DORU' },
    data: { action_type: '1001', campaign_code: 'SPRING', score_mapper_ids: '[35]' },
  };
  // The home page registers for messages after all that it loads first
  await expect.poll(() => world.push(account, gift)).toBe(1);
  await page.getByText('20 DORU').first().click();
  await press(page, 'claim');
  await expect(page.getByText('+20 DORU').first()).toBeVisible();
  await press(page, 'show-doru');
  // The 98.5 that this account starts with, and the gift of 20.
  await expect(page.getByText('118.5 DORU')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('View Tessaron Wallet')).toBeVisible();
});
