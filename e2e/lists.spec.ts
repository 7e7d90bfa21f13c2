import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { type Browser, expect, type Locator, type Page, test } from '@playwright/test';
import { serve } from '../service/serve';
import { afterDoubleTap } from './steps';

// One build for all: only one for production shows how fast the rows are
test.describe.configure({ mode: 'default' });

const FOLDER = 'build/gallery';
let server: Awaited<ReturnType<typeof serve>>;

test.beforeAll(async () => {
  test.setTimeout(240_000);
  await promisify(execFile)('npx', ['--no-install', 'expo', 'export', '-p', 'web', '--output-dir', FOLDER], {
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OVERRIDE_METRO_CONFIG: 'gallery/metro.config.js',
    },
  });
  server = await serve(0, FOLDER);
});

test.afterAll(() => server?.close());

async function open(page: Page, name: string) {
  await page.goto(`${server.address}/#${name}`);
  await expect(page.getByTestId(`page-${name}`)).toBeVisible();
}

type Move = (page: Page, on: Locator, across: number, down?: number) => Promise<void>;

async function middleOf(element: Locator) {
  const { x, y, width, height } = (await element.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
}

/** In small steps, as a hand moves. */
const stepsFor = (across: number, down: number) => Math.ceil(Math.hypot(across, down) / 12);

const finger: Move = async (page, on, across, down = 0) => {
  const { x, y } = await middleOf(on);
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [{ x, y }]);
  const steps = stepsFor(across, down);
  for (let step = 1; step <= steps; step += 1) {
    await touch('touchMove', [{ x: x + (across * step) / steps, y: y + (down * step) / steps }]);
    await page.waitForTimeout(10);
  }
  await touch('touchEnd', []);
};

const mouse: Move = async (page, on, across, down = 0) => {
  const { x, y } = await middleOf(on);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + across, y + down, { steps: stepsFor(across, down) });
  await page.mouse.up();
};

/** The longest stretch, in milliseconds, in which the page's own thread could answer nothing. */
async function longestTask(browser: Browser, page: Page, work: () => Promise<void>): Promise<number> {
  await browser.startTracing(page, { categories: ['toplevel'] });
  await work();
  const trace = JSON.parse((await browser.stopTracing()).toString());
  const events: { name: string; pid: number; tid: number; tdur?: number; args: { name?: string } }[] =
    trace.traceEvents;
  const main = events.find(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  const tasks = events.filter(({ name, pid, tid }) => /RunTask$/.test(name) && pid === main?.pid && tid === main.tid);
  expect(tasks.length).toBeGreaterThan(0);
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000));
}

test('500 rows scroll without a stutter on a slow phone, and a press marks its row', async ({ page, browser }) => {
  await open(page, 'LongList');
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.waitForTimeout(1000);

  const longest = await longestTask(browser, page, async () => {
    await page.mouse.move(180, 500);
    for (let turn = 0; turn < 40; turn += 1) {
      await page.mouse.wheel(0, 600);
      await page.waitForTimeout(50);
    }
  });
  expect(longest).toBeLessThan(100);

  const row = page.getByRole('checkbox').nth(2);
  await expect(row).not.toBeChecked();
  await row.tap();
  await expect(row).toBeChecked();
});

for (const [name, move] of Object.entries({ finger, mouse })) {
  test(`a ${name} turns a carousel in a circle, and does not press what it drags`, async ({ page }) => {
    await open(page, 'Carousel');
    const [loop, state] = [page.getByTestId('loop'), page.getByTestId('state')];
    await move(page, loop, 200);
    await expect(state).toHaveText('At 4, pressed nothing yet');
    await move(page, loop, -200);
    await expect(state).toHaveText('At 1, pressed nothing yet');
  });

  test(`a ${name} moves pages, the rows inside them, and pulls to refresh`, async ({ page }) => {
    await open(page, 'SwipeTabs');
    const [rows, state, chips] = ['rows', 'state', 'chips'].map((id) => page.getByTestId(id)) as [
      Locator,
      Locator,
      Locator,
    ];
    await move(page, rows, 0, 200);
    await expect(state).toHaveText('Page 1, refreshed 1 times');
    await move(page, rows, -200);
    await expect(state).toHaveText('Page 2, refreshed 1 times');
    await move(page, chips, -120);
    await expect.poll(() => chips.evaluate(({ scrollLeft }) => scrollLeft)).toBeGreaterThan(100);
    await expect(state).toHaveText('Page 2, refreshed 1 times');
  });

  test(`a ${name} drags the contact button, which offers its channels inside the window`, async ({ page }) => {
    await open(page, 'FloatingContactGene');
    const button = page.getByTestId('button-contact');
    const zalo = page.getByRole('button', { name: 'Zalo' });
    await move(page, button, -150, -900);
    await expect.poll(async () => (await button.boundingBox())?.y).toBeLessThan(10);
    await expect(zalo).toBeHidden();
    // A click right after a drag belongs to the drag
    await afterDoubleTap(page);
    await button.tap();
    await expect(zalo).toBeInViewport({ ratio: 1 });
  });
}

test('a quick mouse takes the contact button along, one that comes from elsewhere does not', async ({ page }) => {
  await open(page, 'FloatingContactGene');
  const button = page.getByTestId('button-contact');
  const start = await middleOf(button);
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(100, 300);
  await page.mouse.move(120, 320);
  await page.mouse.up();
  await expect.poll(() => middleOf(button)).toEqual({ x: 120, y: 320 });

  await page.mouse.move(300, 320);
  await page.mouse.down();
  await page.mouse.move(120, 320, { steps: 20 });
  await page.mouse.move(60, 500, { steps: 20 });
  await page.mouse.up();
  expect(await middleOf(button)).toEqual({ x: 120, y: 320 });

  await page.setViewportSize({ width: 320, height: 300 });
  await expect(button).toBeInViewport({ ratio: 1 });
});

test('a carousel turns by itself, but not under the focus and not for whoever wants less motion', async ({ page }) => {
  await page.clock.install();
  await open(page, 'Carousel');
  const row = page.getByTestId('loop').locator('> div > div').first();
  const first = page.getByTestId('loop').getByTestId('banner-0').and(page.locator(':not([inert] *)'));
  const place = () => row.evaluate(({ scrollLeft }) => scrollLeft);
  const start = await place();

  const stays = async () => {
    await page.clock.runFor(12_000);
    await page.waitForTimeout(300);
    expect(await place()).toBe(start);
  };

  await first.focus();
  await stays();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // Still under the focus, so that the page has time to hear of it
  await stays();
  await first.blur();
  await stays();

  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const placeLater = async () => {
    await page.clock.runFor(6_000);
    return place();
  };
  await expect.poll(placeLater).toBeGreaterThan(start);
});
