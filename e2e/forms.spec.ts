/*
 * Checks that a keyboard over the lower part of the window hides neither the field in use nor the
 * first faulty one. No real keyboard appears: `openKeyboard` makes the browser report less visible
 * height, and `isSeen` measures elements against what is left. Both count with `KEYBOARD`, so they
 * agree on its size.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './client';
import { signIn } from './steps';

const KEYBOARD = 300;

/** Phone browsers lay the keyboard over the page and tell how much of it can still be seen. */
const openKeyboard = (page: Page) =>
  page.evaluate((keyboard) => {
    const visible = window.visualViewport;
    if (!visible) throw new Error('no viewport');
    // The height is a getter that cannot be assigned, so a property on the object itself covers
    // it. That tells nobody, hence the event sent by hand.
    Object.defineProperty(visible, 'height', { configurable: true, value: window.innerHeight - keyboard });
    visible.dispatchEvent(new Event('resize'));
  }, KEYBOARD);

const isSeen = async (page: Page, id: string) => {
  const box = await page.getByTestId(id).filter({ visible: true }).boundingBox();
  // The window counts as 812 high, which leaves 812 - 300 = 512. A field at 460 that is 48 high
  // ends at 508 and is seen; at 470 it ends at 518 and is not.
  return box !== null && box.y >= 0 && box.y + box.height <= 812 - KEYBOARD;
};

test('whoever types sees the field, and what is wrong with a form comes into view', async ({
  page,
  service: { address },
}) => {
  await signIn(page, address, 'adv');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Advocate', { exact: true }).first().click();
  await page.getByTestId('switch-advocate').filter({ visible: true }).click();
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await page.getByTestId('detail-CLICK_VIEW_PERSONAL_LEADS').filter({ visible: true }).click();
  await page.getByTestId('new-lead').filter({ visible: true }).click();

  const button = page.getByTestId('create-lead');
  await page.getByTestId('more-detail').filter({ visible: true }).click();
  await page.getByTestId('input-note').filter({ visible: true }).focus();
  await openKeyboard(page);
  await expect.poll(() => isSeen(page, 'input-note')).toBe(true);

  // The button has gone to the end of the fields
  await button.scrollIntoViewIfNeeded();
  // Without this the last check would prove nothing, as the name might have been in view all
  // along.
  expect(await isSeen(page, 'input-name')).toBe(false);
  await button.click();
  await expect.poll(() => isSeen(page, 'input-name')).toBe(true);
});

test('a dialog makes room for the keyboard, with its field and its buttons', async ({ page, service: { address } }) => {
  await signIn(page, address, 'buyer');
  await page.getByRole('button', { name: 'Ask Tessaron to come' }).click();
  await page.getByTestId('input-note').focus();
  await openKeyboard(page);
  for (const id of ['input-note', 'send-pick-up']) await expect.poll(() => isSeen(page, id)).toBe(true);
});
