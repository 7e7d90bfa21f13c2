/*
 * Plays the settings behind the Account tab, and the gift that an account may get, in a real
 * browser against a service that the test holds in its hands. Each test signs in first, then
 * pushes rules into the service's world so that a chosen request fails or comes late, and works
 * the page as a user would. What the page shows is checked together with the requests that the
 * world has recorded, since a doubled or lost request need not show on the screen.
 */
import type { Page } from '@playwright/test';
import type { World } from '../service/world';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { signIn } from './steps';

const openSetting = async (page: Page, row: 'security' | 'other-settings') => {
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByTestId(`menu-item-${row}`).click();
};

/**
 * Counts over the whole test so far, failed answers included. The path pattern is not anchored, so
 * a part of the path is enough.
 */
const count = ({ requests }: World, method: string, path: RegExp) =>
  requests.filter((request) => request.method === method && path.test(request.path)).length;

test('lists the devices, page after page, and marks the one at hand', async ({ page, service }) => {
  await signIn(page, service.address, 'full');
  // Has to stand before the page is opened: the first request for the list then fails, which
  // brings up the button to try again, and the next one gets through.
  service.world.rules.push({ path: '/api/v1/security-track/', status: 500, times: 1 });
  await openSetting(page, 'security');
  await expect(page.getByText('Your devices')).toBeVisible();
  await page.getByTestId('try-again').click();
  await expect(page.getByTestId('signed-in-device').first()).toContainText('Active now');
  await expect(page.getByText('Active now')).toHaveCount(1);
  // The wheel turns at the place of the pointer, so the pointer has to lie over the list first.
  await page.mouse.move(180, 400);
  // Scrolls again on each attempt until the requests add up: the failed one, its repetition and
  // two more for further pages make 4. A fifth would never be undone, and the test would run out
  // of time.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(count(service.world, 'GET', /security-track/)).toBe(4);
  }).toPass();
  // The count takes in hidden elements too, so the marked row must have left the document and not
  // just the view.
  await expect(page.getByText('Active now')).toHaveCount(0);
});

test('signs out everywhere, once the service agrees', async ({ page, browser, service }) => {
  const { address, world } = service;
  // A context of its own has its own storage, so the same account is signed in twice,
  // independently. A second page in the same context would share the session.
  const elsewhere = await (await browser.newContext()).newPage();
  await signIn(elsewhere, address, 'plain');
  await signIn(page, address, 'plain');
  const everywhere = '/api/v1/security-track/logout-all-device/';
  // The delay keeps the first request under way while the second click of the double click
  // arrives. The count of 1 below thus shows that the second click sends nothing.
  world.rules.push({ path: everywhere, status: 400, body: { message: 'Not now' }, delay: 200, times: 1 });

  await openSetting(page, 'security');
  await page.getByTestId('button-logout-all').click();
  await expectAccessible(page);
  await page.getByTestId('confirm-logout-all').dblclick();
  await expect(page.getByRole('alertdialog')).toContainText('Not now');
  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByTestId('sheet-logout-all')).toBeHidden();
  expect(count(world, 'POST', /logout-all/)).toBe(1);

  await page.getByTestId('button-logout-all').click();
  await page.getByTestId('confirm-logout-all').click();
  await expect(page.getByTestId('sign-in')).toBeVisible();
  await elsewhere.getByRole('tab', { name: 'Feeds' }).click();
  await elsewhere.reload();
  await expect(elsewhere.getByTestId('sign-in')).toBeVisible();
});

test('asks for the deletion of the account on the contact page', async ({ page, service }) => {
  await signIn(page, service.address, 'plain');
  await openSetting(page, 'other-settings');
  await page.getByText('Delete Account').click();
  await expect(page.locator('iframe').contentFrame().locator('#section_contact_us')).toBeVisible();
  // Matches in part on both levels: the request may have further fields, and its query further
  // parameters.
  const query = expect.objectContaining({ topic: 'account-deletion-request' });
  expect(service.world.requests).toContainEqual(expect.objectContaining({ path: '/site/contact', query }));
});

test.describe('a gift', () => {
  const button = (page: Page) => page.getByTestId('button-gift');
  const dialog = (page: Page) => page.getByRole('dialog', { name: 'Gift received!' });

  // The keys become part of the test titles. The click on the backdrop aims near its upper edge,
  // because the middle lies under the dialog.
  const ways: Record<string, (page: Page) => Promise<void>> = {
    'a double click beside it': (page) => page.getByTestId('dialog-backdrop').dblclick({ position: { x: 187, y: 5 } }),
    Escape: (page) => page.keyboard.press('Escape'),
    // Going back yields a response, which is dropped here to fit the type.
    Back: async (page) => void (await page.goBack()),
    'its voucher': (page) => page.getByText('Family week: 500.000đ off').click(),
  };

  test('stays when the second press comes at once', async ({ page, service: { address } }) => {
    await signIn(page, address, 'gift');
    await button(page).dblclick();
    // A dialog that the second press had closed could still be seen for a moment, so the check
    // waits until it would be gone.
    await page.waitForTimeout(500);
    await expect(dialog(page)).toBeVisible();
  });

  for (const [way, close] of Object.entries(ways)) {
    test(`is claimed once by ${way}`, async ({ page, service: { address, world } }) => {
      await signIn(page, address, 'gift');
      await button(page).click();
      await expect(dialog(page)).toBeVisible();
      await expectAccessible(page);
      await close(page);
      await expect(dialog(page)).toBeHidden();
      await expect(button(page)).toBeHidden();
      await page.reload();
      // Shows that the page is there again. Without it the next check would pass on a page that is
      // still empty.
      await expect(page.getByTestId('button-contact')).toBeVisible();
      await expect(button(page)).toBeHidden();
      // Counted after the reload, so it also covers a claim repeated by the double click or by the
      // new start.
      expect(count(world, 'GET', /claim/)).toBe(1);
    });
  }

  test('that was dragged away stays closed, and comes back when the claim got lost', async ({ page, service }) => {
    const { address, world } = service;
    await signIn(page, address, 'gift');
    await button(page).hover();
    await page.mouse.down();
    // Many small steps make this a drag, and the release over the new place must not count as a
    // click. The position below shows that the button really moved.
    await page.mouse.move(200, 400, { steps: 50 });
    await page.mouse.up();
    await expect(dialog(page)).toBeHidden();
    expect((await button(page).boundingBox())?.y).toBeGreaterThan(300);

    await button(page).click();
    // Comes after the dialog has opened and before Escape, so that it strikes the claim. The
    // button goes at once all the same, and only the reload learns that the gift is still
    // unclaimed.
    world.rules.push({ path: '/api/v1/gift-box/', status: 503, times: 1 });
    await page.keyboard.press('Escape');
    await expect(button(page)).toBeHidden();
    await page.reload();
    await expect(button(page)).toBeVisible();
  });
});
