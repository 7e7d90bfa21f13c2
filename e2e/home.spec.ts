/*
 * Checks the home page for several sample accounts, then what happens when it is pulled down,
 * loaded without the service, translated, scrolled or taken up again. In these tests `browser` is
 * Playwright's page, while `page` is a function that finds the home page within it. Many flows
 * change the service's `world` directly, before signing in or while the client shows older data,
 * and then wait for the client to follow.
 */
import type { Page } from '@playwright/test';
import type { World } from '../service/world';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { signIn, untilStored } from './steps';

/** The stand-in draws its pictures when they are first asked for, and answers nothing else meanwhile. */

const page = (browser: Page) => browser.getByTestId('home');

/** All that the page has, from top to bottom: it draws what is far below a little later. */
const users: [name: string, shown: string[], absent: string[]][] = [
  [
    'old',
    [
      'Phan Thành Sơn',
      'You have 1 report and 1 test in progress.',
      'Sample Reports',
      'News',
      'How your genes affect you',
    ],
    ['Personalized findings'],
  ],
  ['plain', ['Nguyễn Minh Anh', 'Start with Tessaron now', 'Create a genetic profile'], ['Suggestions for you']],
  ['fresh', ['Võ Thanh Trúc', 'Suggestions for you', 'Genetic traits'], ['Sample Reports']],
  ['waiting', ['Sample checked', 'Suggestions for you', 'Genetic traits'], ['Hello,']],
  [
    'full',
    [
      'Pending transaction',
      'You have a consultation today.',
      'Personalized findings',
      'In the shop',
      'Featured traits',
    ],
    ['Sample Reports'],
  ],
  ['reviewer', ['App Reviewer', 'Personalized findings', 'Featured traits'], ['In the shop', 'Pending transaction']],
  ['lead', ['Đỗ Tiến Đạt', 'In the shop', 'Genetic traits'], ['Personalized findings']],
];

/** The birthday of "old" has been: nothing comes before the home page. */
function openGift(world: World): void {
  const account = world.find('old');
  if (account) account.hasOpenedGift = true;
}

for (const [name, shown, absent] of users) {
  test(`the page of "${name}"`, async ({ page: browser, service }) => {
    // Called for every account, though it changes "old" alone. It comes before signing in, so that
    // the client hears of the opened gift from the start.
    openGift(service.world);
    await signIn(browser, service.address, name);
    for (const text of shown) await expect(page(browser).getByText(text).first()).toBeVisible();
    // The order matters: an empty page has none of these texts either. After the loop above the
    // page is known to be drawn.
    for (const text of absent) await expect(page(browser).getByText(text)).toHaveCount(0);
  });
}

/**
 * Presses 30 pixels below the top of the page and pulls to 300, which is 270 pixels in ten moves,
 * so the page sees a movement and not one leap.
 */
async function pullDown(browser: Page) {
  const { x, y } = (await page(browser).boundingBox()) ?? { x: 0, y: 0 };
  await browser.mouse.move(x + 100, y + 30);
  await browser.mouse.down();
  await browser.mouse.move(x + 100, y + 300, { steps: 10 });
  await browser.mouse.up();
}

const traits = async (browser: Page) => {
  // `allTextContents` does not wait and would give an empty list on a page that is still loading.
  await page(browser).getByTestId('trait').first().waitFor();
  return page(browser).getByTestId('trait').allTextContents();
};

test('pulling the page down loads it anew and shows other traits', async ({ page: browser, service }) => {
  await signIn(browser, service.address, 'plain');
  await expect(page(browser).getByText('Nguyễn Minh Anh')).toBeVisible();
  const before = (await traits(browser)).slice(0, 5);
  const account = service.world.find('plain');
  // Changed in the service's memory after the client has shown the old name: the new one can come
  // to the page by loading alone.
  if (account) account.profile.name = 'Nguyễn Minh Châu';

  await pullDown(browser);
  await expect(page(browser).getByText('Nguyễn Minh Châu')).toBeVisible();
  // The traits may follow later than the name, so they are polled. Five of them in their order are
  // enough to tell one choice from another.
  await expect.poll(async () => (await traits(browser)).slice(0, 5)).not.toEqual(before);
});

test('what is stored stays when the service fails', async ({ page: browser, service }) => {
  openGift(service.world);
  await signIn(browser, service.address, 'old');
  const cards = ['You have 1 report and 1 test in progress.', 'Sample Reports', 'News'];
  for (const text of cards) await expect(page(browser).getByText(text)).toBeVisible();
  // The service fails from the next step on, so what the cards need has to be stored before the
  // reload.
  await untilStored(browser, /Phan Thành Sơn/, /persons\W+all/, /reportPreviews/, /sampleReports/, /articles/);

  service.world.rules.push({ path: '/', status: 500 });
  await browser.reload();
  for (const text of cards) await expect(page(browser).getByText(text)).toBeVisible();
  await pullDown(browser);
  // The failed loading must come to an end and raise no dialog over cards that can still be read.
  await expect(browser.getByRole('progressbar')).toHaveCount(0);
  await expect(browser.getByRole('alertdialog')).toHaveCount(0);
  await expect(page(browser).getByText('Phan Thành Sơn').first()).toBeVisible();
});

test('another language changes the texts of client and service, and leaves the page where it is', async ({
  page: browser,
  service,
}) => {
  await signIn(browser, service.address, 'waiting');
  await expect(page(browser).getByText('Sample checked')).toBeVisible();
  await browser.getByRole('tab', { name: 'Account' }).click();
  await browser.getByText('Language', { exact: true }).click();
  await browser.getByText('Tiếng Việt').click();
  await browser.goBack();
  // The tab now has to be found by its Vietnamese name, which shows that the tabs have changed
  // their language too.
  await browser.getByRole('tab', { name: 'Trang chủ' }).click();
  await expect(page(browser).getByText('Đã kiểm tra mẫu')).toBeVisible();
  await expect(page(browser).getByText('Đặc điểm di truyền')).toBeVisible();
});

test('a trait is explained, and others beside it', async ({ page: browser, service }) => {
  await signIn(browser, service.address, 'plain');
  // Which traits are shown can change from one loading to the next, so the test takes a name from
  // the page and expects none in particular.
  const [first = ''] = await traits(browser);
  await page(browser).getByText(first, { exact: true }).click();
  const definition = browser.getByTestId('definition');
  await expect(definition.getByText(`What is ${first}?`)).toBeVisible();
  await expectAccessible(browser);

  const other = definition.getByTestId('trait').first();
  // Read before the click: the locator is looked up anew at each use and would afterwards find a
  // trait of the next explanation.
  const name = (await other.textContent()) ?? '';
  await other.click();
  await expect(definition.getByText(`What is ${name}?`)).toBeVisible();
  // Two traits have been explained, yet a single step back closes the layer: the second took the
  // place of the first.
  await browser.goBack();
  await expect(definition).toBeHidden();
});

test('the row of reports goes on where it was', async ({ page: browser, service }) => {
  await signIn(browser, service.address, 'full');
  const strip = browser.getByTestId('report-strip');
  await expect(strip).toBeVisible();
  // Gives back the width of the row at the moment of scrolling, to compare with what it becomes
  // once more reports are added.
  const scrollTo = (left: number) =>
    strip.evaluate((row, position) => {
      row.scrollLeft = position;
      return row.scrollWidth;
    }, left);

  const firstEnd = await scrollTo(1300);
  await expect.poll(() => strip.evaluate((row) => row.scrollWidth)).toBeGreaterThan(firstEnd);
  // The row has grown by now, and the position must be the same 1300: what is added may not push
  // the reader elsewhere.
  expect(await strip.evaluate((row) => row.scrollLeft)).toBe(1300);
  await expect
    .poll(async () => {
      // The browser stops at the end of the row when asked for more, so each round goes to the end
      // as it is then, until no more reports follow and the link shows.
      await scrollTo(10_000);
      return strip.getByText('Go to profiles').isVisible();
    })
    .toBe(true);
});

test('an update is offered once, and one that must be stays', async ({ page: browser, service }) => {
  const offer = (request_update: number) => {
    const body = { latest_version: { request_update } };
    // Puts the rule in the first place, or replaces the one there. The second offer thus does not
    // wait behind the first.
    service.world.rules.splice(0, 1, { path: '/api/v1/mobile-config/', status: 200, body });
  };
  offer(1);
  await signIn(browser, service.address, 'plain');
  const dialog = browser.getByRole('alertdialog');
  await dialog.getByText('No', { exact: true }).click();
  await expect(dialog).toBeHidden();

  // With 1 the dialog could be declined; with 2 it is back after a reload, although the user has
  // said no before.
  offer(2);
  await browser.reload();
  await expect(dialog.getByText('OK')).toBeVisible();
});

test('who takes the client up again reads when a session is by now', async ({
  page: browser,
  service: { address, world },
}) => {
  await signIn(browser, address, 'free');
  const time = page(browser)
    .getByText(/^\d+:\d\d/)
    .first();
  const former = await time.innerText();
  const session = world.find('free')?.bookings.appointments[0];
  // The session moves in the service's memory alone, so the client goes on showing the former time
  // until it asks again.
  if (session) session.start -= 600;
  const become = (state: string) =>
    browser.evaluate((value) => {
      // The state cannot be assigned, so a property on the document covers it, and the event that
      // a browser would send follows by hand.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
    }, state);
  await become('hidden');
  // The clock of the page moves on while it is hidden, so for the client a minute lies between
  // leaving and returning.
  await browser.clock.setSystemTime(Date.now() + 60_000);
  await become('visible');
  await expect(time).not.toHaveText(former);
});
