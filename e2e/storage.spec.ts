/*
 * Checks that logging out and reading stored entries hold up when the browser's IndexedDB fails. A
 * script added before the page loads records the databases that get opened on `window.opened`, and
 * the helpers reach into the page to close those or to make writes throw. The first test is built
 * once per kind of trouble and goes through sign-in, trouble, logout and reload twice, with a
 * different account each time. The second test plants an unreadable entry and expects the account
 * to come up regardless.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './client';
import { enterAgain, signIn } from './steps';

const signInPage = (page: Page) => page.getByTestId('sign-in');

async function signOut(page: Page): Promise<void> {
  await page.getByTestId('tab-TabAccount').click();
  await page.getByTestId('menu-item-logout').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(signInPage(page)).toBeVisible();
}

/** Browsers close the databases of pages that were in the background for long. */
const loseDatabase = (page: Page) =>
  page.evaluate(() => {
    // `opened` is filled by the script in `beforeEach`. Each load of the page starts a new list,
    // so this closes what was opened since the last load.
    const { opened } = window as unknown as { opened: IDBDatabase[] };
    for (const database of opened) database.close();
  });

/** As on a full disk. */
const takeNoMore = (page: Page) =>
  page.evaluate(() => {
    // Replaced on the prototype, so it holds for stores that the page has already obtained. A
    // reload brings the real `put` back.
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('', 'QuotaExceededError');
    };
  });

test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const opened: IDBDatabase[] = [];
    Object.assign(window, { opened });
    const { open } = IDBFactory.prototype;
    // A `function`, not an arrow, because `open` has to run with the factory it was called on as
    // `this`.
    IDBFactory.prototype.open = function (...parts) {
      const request = open.apply(this, parts);
      // Registered before the caller gets the request, so the database is already in the list when
      // the caller's own success listener runs.
      request.addEventListener('success', () => opened.push(request.result));
      return request;
    };
  }),
);

for (const [trouble, cause] of [
  ['has lost its database', loseDatabase],
  ['takes no more', takeNoMore],
] as const) {
  test(`who logs out stays so where the browser ${trouble}`, async ({ page, service: { address } }) => {
    await signIn(page, address, 'full');
    await cause(page);
    await signOut(page);
    // Half a second for what still runs after the logout, before the reload cuts it off. The
    // sign-in page must then come from what was stored, not from what was in memory.
    await page.waitForTimeout(500);
    await page.reload();
    await expect(signInPage(page)).toBeVisible();

    // A disk without room has kept no settings either
    await page.addLocatorHandler(page.getByTestId('language-en'), (choice) => choice.click());
    // Another account than the first, so the name below also shows that nothing of `full` came
    // back.
    await enterAgain(page, 'plain');
    await expect(page.getByTestId('home')).toContainText('Nguyễn Minh Anh');
    await page.waitForTimeout(300);
    // The reload has undone the first trouble, so it has to be caused again.
    await cause(page);
    await signOut(page);
    await page.waitForTimeout(500);
    await page.reload();
    await expect(signInPage(page)).toBeVisible();
  });
}

test('an entry that cannot be read takes no other along', async ({ page, service: { address } }) => {
  await signIn(page, address, 'plain');
  await page.evaluate(() => {
    const [database] = (window as unknown as { opened: IDBDatabase[] }).opened;
    const entries = database?.transaction('entries', 'readwrite').objectStore('entries');
    // Has the two fields `iv` and `data`, but its 40 bytes are blank and not the outcome of any
    // encryption. It replaces what was under `root/shop` and leaves the other keys as they are.
    entries?.put({ iv: new Uint8Array(12), data: new ArrayBuffer(40) }, 'root/shop');
  });
  await page.reload();
  await expect(page.getByTestId('home')).toContainText('Nguyễn Minh Anh');
});
