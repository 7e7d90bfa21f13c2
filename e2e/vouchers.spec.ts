/*
 * Follows vouchers from the ways they are gained (a gift code, a birthday, a friend's code, a
 * shared link) to the order that uses them up. Each test signs in with an account whose state
 * suits its story and works through the screens by test ids and visible words. Small helpers open
 * the voucher page and enter a code. Accessibility is checked at several stops on the way, once
 * the awaited content is there.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { enterAccount, signIn } from './steps';

/**
 * Takes the last match in the document, since Playwright refuses to click when a locator matches
 * several elements.
 */
const press = (page: Page, id: string | RegExp) => page.getByTestId(id).last().click();

async function openVouchers(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Vouchers', { exact: true }).click();
}

/**
 * Starts from the voucher page: it opens the code form itself, so it can't be used while that form
 * is already open.
 */
async function redeem(page: Page, code: string): Promise<void> {
  await press(page, 'redeem-code');
  await page.getByTestId('input-code').fill(code);
  await press(page, 'submit-code');
}

test('a gift code brings a voucher, which takes its part off the price', async ({ page, service: { address } }) => {
  await signIn(page, address, 'fresh');
  await openVouchers(page);
  await expectAccessible(page);
  await redeem(page, 'nothing');
  await expect(page.getByText('This code doesn’t work any more.')).toBeVisible();
  // The refused code leaves the form open, so the new code is filled over the old one instead of
  // going through `redeem` again.
  await page.getByTestId('input-code').fill('GIFT902');
  await press(page, 'submit-code');
  await expect(page.getByText('Gift received!')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'voucher-link-902');
  await expect(page.getByRole('heading', { name: 'Family week: 500.000đ off' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'all-products');
  await press(page, 'use-for-214');
  await expect(page.getByTestId('price').last()).toBeVisible();
});

test('a birthday voucher is handed over once, before all else', async ({ page, service: { address } }) => {
  await enterAccount(page, address, 'old');
  const greeting = page.getByTestId('birthday');
  await expect(greeting).toContainText('Happy birthday');
  await greeting.click();
  await expect(page.getByRole('heading', { name: 'Birthday gift: 300.000đ off' })).toBeVisible();
  // Loads the app anew, as on a second visit.
  await page.goto(address);
  // Has to come before the next check: a page that is still blank would pass `toBeHidden` too.
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(greeting).toBeHidden();
});

test('a friend’s code brings a discount', async ({ page, service: { address } }) => {
  await signIn(page, address, 'fresh');
  await openVouchers(page);
  await redeem(page, 'AN1027');
  await expect(page.getByText('Your first order will be discounted 10%.')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'reward-detail');
  await expect(page.getByTestId('browse-shop')).toBeVisible();
});

test('an invitation is shared, and its link brings the friend a discount at once', async ({
  page,
  context,
  service: { address },
}) => {
  // Reading the clipboard from the page, as is done below, needs this permission, and it has to be
  // there before the code is shared.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, address, 'buyer');
  await openVouchers(page);
  await press(page, 'share-and-receive');
  await expect(page.getByTestId('referral-code')).toHaveText('AN1027');
  await press(page, 'share-code');
  await press(page, 'reward-3');
  await expectAccessible(page);
  await press(page, 'confirm-reward');
  // Polled, because the text reaches the clipboard some time after the press.
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain('20% off');
  // Takes the first link out of the shared text, up to the next white space.
  const link = new URL((await page.evaluate(() => navigator.clipboard.readText())).match(/https:\S+/)?.[0] ?? '');
  // A page made by the browser gets a context of its own, so the friend shares neither storage nor
  // login with the buyer.
  const friend = await context.browser()?.newPage();
  if (!friend) throw new Error('No window');
  await signIn(friend, `${address}/${link.search}`, 'fresh');
  await expect(friend.getByText('Your first order will be discounted 20%.')).toBeVisible();
});

test('a voucher that has paid a part of an order is used up', async ({ page, service: { address } }) => {
  await signIn(page, `${address}/?action_type=3&id=213`, 'mid');
  await press(page, 'cart-icon');
  await press(page, 'cart-checkout');
  await press(page, 'upsell-none');
  // Pressed a second time because the first press led to the upsell, which is declined in between.
  await press(page, 'cart-checkout');
  await page.getByText('Add 1 more').click();
  await page.getByRole('checkbox').first().click();
  await press(page, 'vouchers-done');
  // Checked before going on to pay, so that a wrong sum shows up here and not as a failed payment.
  await expect(page.getByTestId('total-payment')).toHaveText('990.000đ');
  await press(page, 'checkout-go-on');
  await press(page, 'method-CREDIT/DEBIT');
  await press(page, 'pay-now');
  // The payment form sits in a frame, which page locators don't look into. `exact` keeps out
  // buttons that merely contain the word.
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(page.getByText('Payment successful')).toBeVisible();
  await press(page, 'back-home');
  await page.getByRole('tab', { name: 'Account' }).click();
  // None is left to be used
  await page.getByText('Rewards', { exact: true }).click();
  // With the reward for the first order
  await expect(page.getByText('Used: ')).toHaveCount(3);
});
