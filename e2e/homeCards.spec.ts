/*
 * Follows three cards of the home page to their end: a pending payment, the findings and the offer
 * of free sessions. The flows go on until the state is certain, by reloading the page, counting
 * the requests or letting one of them fail first.
 */
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { enterAccount, signIn } from './steps';

test('a transfer that is called off is gone for good', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'full');
  const card = page.getByTestId('pending-payment');
  await expect(card).toContainText('Whole life');
  await page.getByText('Cancel transaction').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(card).toBeHidden();
  await page.reload();
  // The reload shows that the card was not merely hidden. Waiting for another text first makes
  // sure that the page is drawn when the card is missed.
  await expect(page.getByText('Enter survey')).toBeVisible();
  await expect(card).toBeHidden();
  expect(world.requests.filter(({ path }) => path.endsWith('/cancel-payment-immediately/'))).toHaveLength(1);
});

test('findings go on page after page, and by topic', async ({ page, service: { address } }) => {
  await signIn(page, address, 'full');
  await page.getByRole('button', { name: 'View all: Personalized findings' }).click();
  const findings = page.getByTestId('findings');
  const last = findings.getByText('Breakfast does you good');
  // Once is enough, as the mouse stays over the list while the wheel turns in the loop.
  await findings.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(last).toBeInViewport({ timeout: 100 });
  }).toPass();

  await page.getByTestId('button-topic').click();
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'Fitness' }).click();
  await expect(last).toBeHidden();
  await expect(findings.getByText('Your fitness grows quickly')).toBeVisible();
});

test('free sessions are announced until the answer can be sent', async ({ page, service: { address, world } }) => {
  await enterAccount(page, address, 'questions');
  const receive = page.getByRole('button', { name: 'Receive' });
  await expect(receive).toBeVisible();
  // With this rule the answer cannot be sent. The card goes for now, but it must be offered again
  // after the reload below.
  world.rules.push({ path: '/api/v1/event-log/', status: 500 });
  await receive.click();
  await page.getByText('OK', { exact: true }).click();
  await page.goBack();
  await expect(receive).toBeHidden();

  // Empties the very array that the service reads; from here on the answer can arrive.
  world.rules.length = 0;
  await page.reload();
  await receive.click();
  await expectAccessible(page);
  await page.getByText('Got it').click();
  await expect(page.getByRole('tablist')).toBeVisible();
});
