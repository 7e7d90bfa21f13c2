/*
 * Walks a signed-in user through notifications, articles, the FAQ and the policies, as one would
 * go through them by hand. Each flow signs in first and then finds things by role, text or test
 * id. Two flows also reach into the service's `world`, which `client.ts` resets before a flow: one
 * reads there that a press has arrived, the other adds a rule that lets a request fail.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { goBack, signIn, tab } from './steps';

const unread = (page: Page) => page.getByTestId('unread-dot');

/**
 * The row is matched by its whole text, so a longer text that merely contains the word is not
 * pressed.
 */
async function openFromAccount(page: Page, address: string, row: string): Promise<void> {
  await signIn(page, address, 'plain');
  await tab(page, 'Account').click();
  await page.getByText(row, { exact: true }).click();
}

test('notifications are seen, read and opened', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'buyer');
  await expect(tab(page, 'Feeds')).toContainText('2');
  await tab(page, 'Feeds').click();
  await expect(unread(page)).toHaveCount(2);
  await tab(page, 'Home').click();
  // The visit alone takes the number off the tab. The two dots were still there during that visit:
  // they stand for what is unread, and go with the button below.
  await expect(tab(page, 'Feeds')).not.toContainText('2');

  await tab(page, 'Feeds').click();
  await page.getByText('Good to have you with us').click();
  await expect(tab(page, 'Profiles')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'Feeds').click();
  await page.getByRole('button', { name: 'Mark all as read' }).click();
  await expectAccessible(page);
  await page.getByTestId('mark-all-read').click();
  await expect(unread(page)).toHaveCount(0);
  // The dots can go before the service has heard of it, so its memory is polled. A missing account
  // gives undefined, which is not true and fails as well.
  await expect.poll(() => world.find('buyer')?.notifications.every(({ state }) => state === 1)).toBe(true);
});

test('articles go on while one scrolls, and open in full', async ({ page, service: { address } }) => {
  await signIn(page, address, 'plain');
  await tab(page, 'Feeds').click();
  await page.getByRole('button', { name: 'Articles' }).click();
  const last = page.getByTestId('articles').getByText('Why milk suits some of us only');
  // Nobody knows how many turns of the wheel it takes, so each round scrolls 800 pixels and looks
  // for 200 ms. The mouse has to lie over the list, for the wheel moves what is beneath it.
  await expect(async () => {
    await page.getByTestId('articles').hover();
    await page.mouse.wheel(0, 800);
    await expect(last).toBeInViewport({ timeout: 200 });
  }).toPass();
  await last.click();
  await expect(page.getByRole('heading', { name: 'Why milk suits some of us only' })).toBeVisible();
  await expect(page.getByText(/Yogurt and hard cheese/)).toBeVisible();
  await expectAccessible(page);
  await goBack(page);
  await expect(last).toBeInViewport();
});

test('a question is found and answered', async ({ page, service: { address } }) => {
  await openFromAccount(page, address, 'FAQ');
  // Typed in capitals although the question has "lost" in small letters: the search must not mind.
  await page.getByTestId('search-question').fill('LOST');
  await expect(page.getByTestId('questions').getByRole('button')).toHaveCount(1);
  await page.getByText('I have lost my kit. What now?').click();
  await expect(page.getByText(/We block its kit ID/)).toBeVisible();
  await expectAccessible(page);
  await goBack(page);
  await expect(page.getByTestId('search-question')).toHaveValue('LOST');
});

test('policies open as documents, as pages of the web site and as forms', async ({
  page,
  service: { address, world },
}) => {
  await openFromAccount(page, address, 'Policy');
  await page.getByText('Service delivery process').click();
  await page.getByTestId('zoom-picture').click();
  const picture = page.getByTestId('zoomed-picture').locator('img').first();
  // `naturalWidth` is the width of the loaded file, not of its place on the page, and stays 0
  // until the picture is there.
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(1000);
  await expectAccessible(page);
  // The browser's own way back closes the picture and leaves the document open; the helper below
  // then leaves the document.
  await page.goBack();
  await expect(page.getByTestId('zoomed-picture')).toBeHidden();
  await goBack(page);

  // The rule must stand before the page is opened. It answers one request with 503, so the page
  // offers another try, and that one succeeds.
  world.rules.push({ path: '/site/wp-json/', status: 503, times: 1 });
  await page.getByText('Privacy policy').click();
  await page.getByTestId('try-again').click();
  await expect(page.getByText('Genetic data is about you and your family.')).toBeVisible();
  await expectAccessible(page);
  await goBack(page);

  await page.getByText('Printed report service').click();
  // The form is a document of its own inside the page, which locators of the page do not enter.
  const form = page.frameLocator('iframe');
  await form.getByLabel('Phone number').fill('0901234567');
  await form.getByRole('button', { name: 'Send' }).click();
  await expect(form.getByText('We will call you soon.')).toBeVisible();
  await goBack(page);
  await expect(page.getByText('Printed report service')).toBeVisible();
});
