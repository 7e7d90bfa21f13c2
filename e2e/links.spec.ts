import { expect, test } from './client';
import { enterAccount, enterAgain, enterCode, openClient, signIn, untilStored } from './steps';

test('a link waits for the sign-in, opens once, and leaves no trace in the address', async ({ page, service }) => {
  const tabs = page.getByRole('tablist');
  await signIn(page, `${service.address}/?action_type=9999&organization_slug=an-binh&token=secret`, 'rich');
  // Its screen covers the tabs, as soon as the profile is there
  await expect(tabs).toBeHidden();
  expect(new URL(page.url()).search).toBe('');
  await page.reload();
  await expect(tabs).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(tabs).toBeVisible();
});

test('in a wide window the address of the whole page is cleaned as well', async ({ page, service }) => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await page.goto(`${service.address}/?action_type=3&id=211&token=secret`);
  await expect(page.frameLocator('iframe').getByTestId('sign-in')).toBeVisible();
  expect(page.frames().map((frame) => new URL(frame.url()).search)).toEqual(['', '']);
});

test('a gift code in a link shows what it brought', async ({ page, service }) => {
  await signIn(page, `${service.address}/?action_type=24&code=GIFT903`, 'rich');
  const gift = page.getByRole('dialog').filter({ hasText: 'Gift received!' });
  await expect(gift).toContainText('GIFT903');
  await gift.getByText('Details').click();
  // The voucher covers the tabs
  await expect(page.getByRole('tablist')).toBeHidden();
  await expect(gift).toBeHidden();
});

test('a gift in a link outlasts the end of the client while its user reads the code', async ({ page, service }) => {
  await openClient(page, `${service.address}/?action_type=24&code=GIFT903`);
  await page.getByTestId('checkbox-login-by-email').click();
  await page.getByTestId('input-email').fill('rich@example.com');
  await page.getByTestId('button-get-otp').click();
  await untilStored(page, /GIFT903/);
  await page.reload();
  await enterCode(page);
  await expect(page.getByRole('dialog').filter({ hasText: 'Gift received!' })).toContainText('GIFT903');
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(service.world.requests.filter(({ body }) => JSON.stringify(body)?.includes('GIFT903'))).toHaveLength(1);
});

test('a friend’s invitation is there after the first questions, also when the settings are slow', async ({
  page,
  service,
}) => {
  service.world.rules.push({ path: '/api/v1/mobile-config/', delay: 1500 });
  await enterAccount(page, `${service.address}/?action_type=7&code=FRIEND&referral_type=1`, 'newcomer');
  await page.getByTestId('skip').click();
  await expect(page.getByRole('textbox')).toHaveValue('FRIEND');
});

test('a gift in a link outlasts a session that has ended', async ({ page, service }) => {
  await signIn(page, service.address, 'rich');
  await expect(page.getByRole('tablist')).toBeVisible();
  service.world.rules.push({ path: '/api/', status: 401 });
  await page.goto(`${service.address}/?action_type=24&code=GIFT903`);
  await expect(page.getByTestId('sign-in')).toBeVisible();
  service.world.rules.length = 0;
  await enterAgain(page, 'rich');
  await expect(page.getByRole('dialog').filter({ hasText: 'Gift received!' })).toContainText('GIFT903');
});
