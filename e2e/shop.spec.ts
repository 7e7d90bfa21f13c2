/*
 * Buys tests for sample accounts that see different kinds of shop, then compares the page with the
 * cart that the service holds. An account is taken out of the service's world as a live object: a
 * test can fill its cart before the sign-in and read it again after a purchase. Some tests walk
 * through the shop tab, others start at an address whose query names the product. Since a press
 * returns before its request is answered, the cart is polled, or read after the page shows the
 * result.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { signIn, untilStored } from './steps';

/**
 * Pages lie one over the other, so an id can occur more than once, and a click on several matches
 * would throw. The last one in the document is taken.
 */
const press = (page: Page, id: string | RegExp) => page.getByTestId(id).last().click();
const openShop = (page: Page) => page.getByRole('tab', { name: 'Shop' }).click();

test('a test is found and bought for a relative who has a part of it in the cart', async ({
  page,
  service: { address, world },
}) => {
  const account = world.find('buyer');
  const chi = account?.shoppers.find(({ name }) => name === 'Phạm Mai Chi')?.id;
  if (!account || !chi) throw new Error('Nobody to buy for');
  // Set before the sign-in, so that the client finds this line when it first loads the cart.
  // Product 212 is the part that 214 contains.
  account.carts.own.lines = [{ id: 1, product: 212, shopper: chi }];
  await signIn(page, address, 'buyer');
  await openShop(page);
  await expectAccessible(page);
  await press(page, 'button-search');
  await page.getByTestId('input-search-product').fill('whole');
  await press(page, 'item-214');
  await press(page, 'button-buy');
  await press(page, `buyer-${chi}`);
  await expectAccessible(page);
  await press(page, 'button-select');
  await expect(page.getByText('Fitness found!')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'notice-action');
  // Exact, because "Cart, 1" is also how "Cart, 10" begins.
  await expect(page.getByRole('button', { name: 'Cart, 1', exact: true })).toBeVisible();
  // Reads the lines anew at each call, so the poll sees a changed cart. It ends with one line: 214
  // has taken the place of 212 and does not stand beside it.
  const bought = () => account.carts.own.lines.map(({ product, shopper }) => [product, shopper]);
  await expect.poll(bought).toEqual([[214, chi]]);
});

test('the shop shows what it had last time, also when the service fails', async ({
  page,
  service: { address, world },
}) => {
  await signIn(page, address, 'buyer');
  await openShop(page);
  // A locator is looked up at each use, so after the reload the same one finds the first item of
  // the new page.
  const item = page
    .getByTestId('list_shop_items')
    .getByTestId(/^item-/)
    .first();
  await expect(item).toBeVisible();
  const text = (await item.textContent()) ?? '';
  // Both the categories and the items must be stored before the reload, or the shop would have
  // nothing to show once the service fails.
  await untilStored(page, /shop\W+categories/, /shop\W+items\W+category/);

  // Names no number of times, so the failure is not limited to the first request.
  world.rules.push({ path: '/api/v5/', status: 500 });
  await page.reload();
  await openShop(page);
  await expect(item).toHaveText(text);
});

test('in the older shop everything is bought for the person in the head of the page', async ({
  page,
  service: { address, world },
}) => {
  // The query has to outlast the question for the language and the sign-in: the product is bought
  // without a press on the shop tab.
  await signIn(page, `${address}/?action_type=3&id=214`, 'gate10');
  await press(page, 'shopper-other');
  await page.getByTestId('input-new-shopper').fill('Lê Văn Ba');
  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'Shop for: Lê Văn Ba' })).toBeVisible();
  await expectAccessible(page);
  // A click goes to the middle unless told otherwise. This point near the left edge is chosen to
  // hit the backdrop itself.
  await page.getByTestId('shop-for-backdrop').click({ position: { x: 20, y: 600 } });
  await press(page, 'button-buy');
  const account = world.find('gate10');
  // Only when the third line has arrived is the last one sure to be the new one.
  await expect.poll(() => account?.carts.own.lines.length).toBe(3);
  const ba = account?.shoppers.find(({ name }) => name === 'Lê Văn Ba')?.id;
  expect(account?.carts.own.lines.at(-1)).toMatchObject({ product: 214, shopper: ba });
});

test('in the first shop nobody is asked for whom a test is', async ({ page, service: { address, world } }) => {
  await signIn(page, `${address}/?action_type=3&id=201`, 'classic');
  await expect(page.getByTestId('price')).toHaveText('3.600.000đ');
  await press(page, 'button-buy');
  await expect(page.getByText('Total', { exact: true })).toBeVisible();
  await expectAccessible(page);
  const lines = world.find('classic')?.carts.own.lines ?? [];
  // A line without a shopper gives undefined in the pair, so this fails if the client names
  // anybody. An empty cart fails as well.
  expect(lines.map(({ product, shopper }) => [product, shopper]).at(-1)).toEqual([201, undefined]);
});

test('a test that waits for payment can be taken out of that order', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'many');
  await openShop(page);
  await press(page, 'item-241');
  await press(page, 'button-buy');
  // Whoever comes last will do: the pattern takes any buyer with a number for an id.
  await press(page, /^buyer-\d/);
  await press(page, 'button-select');
  await expectAccessible(page);
  await press(page, 'notice-action');
  await expect(page.getByRole('button', { name: 'Cart, 1', exact: true })).toBeVisible();
  expect(world.find('many')?.carts.own.lines.map(({ product }) => product)).toContain(241);
});

test('an order that an advocate has prepared is changed and opened for payment', async ({
  page,
  service: { address },
}) => {
  await signIn(page, address, 'lead');
  await press(page, 'edit-order');
  await expect(page.getByTestId('order-total')).toHaveText('7.060.000đ');
  await expectAccessible(page);
  await page.getByTestId('remove-line').first().click();
  await page.getByText('Remove', { exact: true }).click();
  // The removed line cost 1.520.000đ: 7.060.000 less 5.540.000. The payment page must then ask for
  // the same sum.
  await expect(page.getByTestId('order-total')).toHaveText('5.540.000đ');
  await press(page, 'check-out');
  await expect(page.getByTestId('total-payment')).toHaveText('5.540.000đ');
});
