import type { Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { signIn, untilStored } from './steps';

const row = (page: Page, name: string) => page.getByTestId(`menu-item-${name}`);
const openAccount = (page: Page) => page.getByTestId('tab-TabAccount').click();

test('a customer sees where to be reached, and signs out', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'plain');
  await openAccount(page);
  await expect(page.getByTestId('account-name')).toHaveText('Nguyễn Minh Anh');
  await expect(row(page, 'phone')).toHaveText('Contact number567');
  await expect(row(page, 'advocate')).toBeHidden();
  await expectAccessible(page);

  // The phone's push token is known by now
  const { pushTokens } = world.find('plain') ?? {};
  await expect.poll(() => pushTokens?.size).toBe(1);
  await row(page, 'logout').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(page.getByTestId('sign-in')).toBeVisible();
  await expect.poll(() => pushTokens?.size).toBe(0);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('push-token'))).toBeNull();
  await page.reload();
  await expect(page.getByTestId('sign-in')).toBeVisible();
});

test('an advocate has the way to the advocate mode', async ({ page, service: { address } }) => {
  await signIn(page, address, 'adv');
  await openAccount(page);
  await row(page, 'advocate').click();
  await expect(row(page, 'advocate')).toBeHidden();
});

test('a new language holds everywhere at once, and the page stays', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'full');
  await openAccount(page);
  await expect(row(page, 'currency')).toHaveText('CurrencyVietnam Dong (VND)');
  await row(page, 'language').click();
  await expectAccessible(page);
  await page.getByTestId('choice-vi').click();
  await expect(page.getByText('Chọn ngôn ngữ của bạn')).toBeVisible();
  await expect
    .poll(() => world.requests.find(({ path }) => path.endsWith('/devices/information/'))?.headers['accept-language'])
    .toBe('vi');
  await page.getByTestId('button-back').click();
  await expect(row(page, 'currency')).toHaveText('Tiền tệĐồng Việt Nam (VND)');
  await expect(page.getByText('2 voucher', { exact: true })).toBeVisible();
  await expect(page.getByTestId('tab-TabAccount')).toHaveText('Tài khoản');
});

test('two windows keep what the other has set', async ({ page, context, service: { address } }) => {
  await signIn(page, address, 'full');
  const second = await context.newPage();
  await second.goto(address);
  await openAccount(second);
  for (const [window, setting, choice] of [
    [page, 'language', 'vi'],
    [second, 'currency', 'USD'],
  ] as const) {
    await window.bringToFront();
    await openAccount(window);
    await row(window, setting).click();
    await window.getByTestId(`choice-${choice}`).click();
    await untilStored(window, new RegExp(`"${choice}"`));
  }
  await page.bringToFront();
  await page.reload();
  await openAccount(page);
  await expect(row(page, 'currency')).toHaveText(/^Tiền tệ.*USD/);
});

test('staff open another account, with nothing left of their own', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'staff');
  await openAccount(page);
  await row(page, 'other-account').click();
  await page.getByTestId('input-other-account').fill('rich@example.com');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('input-other-account')).toBeHidden();
  await openAccount(page);
  await expect(page.getByTestId('account-name')).toHaveText('Trần Quốc Bảo');
  await expect(row(page, 'organization')).toHaveText('OrganizationExample Foods');
  await expect(row(page, 'other-account')).toBeHidden();
  const tokens = world.sessions.map(({ account }) => account.sample.name);
  expect(tokens).toEqual(['staff', 'rich']);
});

test('a wallet is chosen among those of the family', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'rich');
  await openAccount(page);
  await page.getByText('Tessaron Wallet').click();
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'Lê Hoài An' }).click();
  await expect(page.getByText('Choose wallet')).toBeHidden();
  await expect
    .poll(() => world.requests.map(({ body }) => body))
    .toContainEqual(expect.objectContaining({ event_name: 'VIEWED_SNFT' }));
});
