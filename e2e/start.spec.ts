import { expect, test } from './client';

test('the splash gives way to the sign-in screen', async ({ page, service }) => {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto(service.address);
  await expect(page.getByTestId('splash')).toBeVisible();
  await expect(page.getByTestId('sign-in')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a connection that is lost behind the splash only delays the first screen', async ({ page, service }) => {
  await page.route(/afterSplash/, (route) => route.abort(), { times: 1 });
  await page.goto(service.address);
  await expect(page.getByTestId('sign-in')).toBeVisible({ timeout: 15_000 });
});
