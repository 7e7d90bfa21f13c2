import type { Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { signIn, tab } from './steps';

const PRODUCT = '?action_type=3&id=213';

/** From a product's page through the cart to the checkout. */
async function openCheckout(page: Page, address: string, name = 'mid'): Promise<void> {
  await signIn(page, `${address}/${PRODUCT}`, name);
  await page.getByTestId('cart-icon').first().click();
  await page.getByTestId('cart-checkout').click();
  await page.getByTestId('upsell-none').click();
  await page.getByTestId('cart-checkout').click();
  await expect(page.getByTestId('total-payment')).toBeVisible();
}

async function payBy(page: Page, method: string): Promise<void> {
  await page.getByTestId('checkout-go-on').click();
  await page.getByTestId(`method-${method}`).click();
  await page.getByTestId('pay-now').click();
}

const atGateway = (page: Page, name: string) => page.frameLocator('iframe').getByRole('button', { name, exact: true });
const payments = (world: { requests: { path: string }[] }) =>
  world.requests.filter(({ path }) => path.endsWith('/pay-cart/')).length;

test('a test for a relative is paid by card', async ({ page, service: { address, world } }) => {
  await openCheckout(page, address);
  await expect(page.getByTestId('total-payment')).toHaveText('1.035.000đ');
  await expectAccessible(page);
  await payBy(page, 'CREDIT/DEBIT');
  await atGateway(page, 'Pay').click();
  await expect(page.getByText('Payment successful')).toBeVisible();
  await page.getByTestId('see-receipt').click();
  await expect(page.getByTestId('payment-state')).toHaveText('Paid');
  await expect(page.getByText('1.035.000đ')).toBeVisible();
  expect(payments(world)).toBe(1);
});

test('a transfer says the same everywhere, and waits on the home page', async ({
  page,
  service: { address, world },
}) => {
  await openCheckout(page, address);
  await payBy(page, 'BANK');
  await expect(page.getByTestId('transfer-amount')).toHaveText('1.035.000đ');
  const message = world.find('mid')?.payments[0]?.message ?? '';
  await expect(page.getByText(message, { exact: true })).toBeVisible();
  const code = page.getByTestId('transfer').locator('img[src*="/site/qr/"]');
  await expect(code).toHaveAttribute('src', new RegExp(encodeURIComponent(message)));
  await expectAccessible(page);
  // The second click isn't for the tab that comes to lie under it
  await page.getByTestId('back-home').dblclick();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('pending-payment')).toContainText('Heart Panel');
});

test('rewards pay the whole order', async ({ page, service: { address, world } }) => {
  const account = world.find('mid');
  if (account) account.balance = 2_000_000;
  await openCheckout(page, address);
  await page.getByTestId('open-wallet').click();
  await page.getByTestId('use-wallet').click();
  await expect(page.getByTestId('total-payment')).toHaveText('0đ');
  await page.getByText('Confirm Free Order').dblclick();
  await expect(page.getByText('Payment successful')).toBeVisible();
  expect([payments(world), account?.balance]).toEqual([1, 965_000]);
});

test('another voucher changes the total', async ({ page, service: { address } }) => {
  await openCheckout(page, address);
  await page.getByText('Add 1 more').click();
  await page.getByRole('checkbox').first().click();
  await page.getByTestId('vouchers-done').click();
  await expect(page.getByTestId('total-payment')).toHaveText('990.000đ');
});

test('a gateway that is left gives the order back; one that is reloaded leaves it in the list', async ({
  page,
  service: { address, world },
}) => {
  await openCheckout(page, address);
  await payBy(page, 'VNPAY');
  await expect(atGateway(page, 'Pay')).toBeVisible();
  await page.getByTestId('button-back').last().click();
  await page.getByText('Cancel Payment').click();
  await payBy(page, 'VNPAY');
  await expect(atGateway(page, 'Pay')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(world.find('mid')?.payments.map(({ status }) => status)).toEqual([1, 8, 2]);
});

test('a wallet pays in a window of its own', async ({ page, context, service: { address } }) => {
  await openCheckout(page, address);
  const opening = context.waitForEvent('page');
  await payBy(page, 'MOMO');
  const wallet = await opening;
  const pay = wallet.getByRole('button', { name: 'Pay', exact: true });
  // The window may be gone before the press is confirmed
  await Promise.all([wallet.waitForEvent('close'), pay.click().catch(() => undefined)]);
  await expect(page.getByText('Payment successful')).toBeVisible();
});

test('a product of the shop is bought for a relative, and again after it failed', async ({
  page,
  service: { address },
}) => {
  await signIn(page, address, 'buyer');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByTestId('list_shop_items').getByText('Diabetes', { exact: true }).click();
  await page.getByTestId('button-buy').click();
  await page.getByText('Phạm Mai Chi').click();
  await page.getByTestId('button-select').click();
  await expect(page.getByTestId('added-to-cart').last()).toBeVisible();
  await page.getByTestId('icon-cart-preview').click();
  await page.getByTestId('cart-checkout').click();
  await page.getByTestId('upsell-none').click();
  await page.getByTestId('cart-checkout').click();
  await expect(page.getByTestId('total-payment')).toHaveText('2.250.000đ');
  await payBy(page, 'ATM');
  await atGateway(page, 'Card is refused').click();
  await expect(page.getByText('Payment failed')).toBeVisible();
  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByTestId('total-payment')).toHaveText('2.250.000đ');
  await payBy(page, 'ATM');
  await atGateway(page, 'Pay').click();
  await expect(page.getByText('Payment successful')).toBeVisible();
});
