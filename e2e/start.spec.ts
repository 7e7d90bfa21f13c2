/*
 * Checks how the client starts when all goes well, when a script fails to load, and when the
 * service has a newer version than the open page. Failures are staged by routes in the browser,
 * which answer in place of the service. The last test measures the gzipped scripts against fixed
 * limits.
 */
import { expect, test } from './client';
import { scriptSizes } from './scriptSizes';
import { signIn } from './steps';

/**
 * In units of 1024 bytes after gzip. The second limit holds for the home page both after the first
 * sign-in and at a later start.
 */
const FIRST_PAGE_KB = 350;
const HOME_KB = 580;

test('the splash gives way to the sign-in screen', async ({ page, service }) => {
  const errors: string[] = [];
  // Listens before the page is opened, or early errors would be missed.
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto(service.address);
  await expect(page.getByTestId('splash')).toBeVisible();
  await expect(page.getByTestId('sign-in')).toBeVisible();
  expect(errors).toEqual([]);
});

for (const script of ['afterSplash', 'shared']) {
  test(`a connection that is lost while "${script}" loads only delays the first screen`, async ({ page, service }) => {
    // Fails the first matching request only, so the screen can come up only if the client asks
    // again.
    await page.route(new RegExp(`/${script}-`), (route) => route.abort(), { times: 1 });
    await page.goto(service.address);
    await expect(page.getByTestId('sign-in')).toBeVisible();
  });
}

test('a page that stayed open over a new version opens what it had not loaded yet', async ({ page, service }) => {
  await signIn(page, service.address, 'full');
  await page.getByTestId('tab-TabAccount').click();
  // The answer for a script that is gone must not be kept by a cache, hence no-store.
  const missing = await page.request.get('/_expo/static/js/web/former.js');
  expect([missing.status(), missing.headers()['cache-control']]).toEqual([404, 'no-store']);

  // The scripts of the page are gone, and the newest page names others
  await page.route('**/_expo/**', (route) => route.fulfill({ status: 404 }));
  await page.route(service.address, async (route) => {
    // Only loading the page itself brings the scripts back, and it does so before the answer goes
    // out. Any other request for this address leaves them missing, so trying again has to end in a
    // new load. That is why the tab is opened a second time below.
    if (route.request().resourceType() === 'document') await page.unroute('**/_expo/**');
    const body = await (await route.fetch()).text();
    await route.fulfill({ contentType: 'text/html', body: body.replaceAll('.js"', '.js?new"') });
  });
  const policy = page.getByTestId('menu-item-policy');
  await policy.click();
  await page.getByTestId('try-again').click();
  await page.getByTestId('tab-TabAccount').click();
  await policy.click();
  await expect(page.getByText('General transaction terms')).toBeVisible();
});

test('a phone loads no more scripts than the first pages need', async ({ context, service }) => {
  const { first, signedIn, home } = await scriptSizes(await context.newPage(), service.address, 'dist');
  test.info().annotations.push({
    type: 'measured',
    description: `scripts, gzipped: ${first.toFixed(0)} KB until the first question (at most ${FIRST_PAGE_KB}), ${signedIn.toFixed(0)} KB until the home page, ${home.toFixed(0)} KB at a later start (at most ${HOME_KB})`,
  });
  // Without this, a measurement that found no scripts would give 0 and pass every limit.
  expect(first).toBeGreaterThan(0);
  expect(first).toBeLessThan(FIRST_PAGE_KB);
  expect(signedIn).toBeLessThan(HOME_KB);
  expect(home).toBeLessThan(HOME_KB);
});
