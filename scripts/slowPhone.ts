import { type Browser, chromium, type Page } from '@playwright/test';
import { signIn } from '../e2e/steps';
import { serve } from '../service/serve';

const SLOWDOWN = 4;
export const RUNS = 5;
/** What nobody waits for begins a second after the last touch, and the state is written a second after its last change. */
const QUIET = 1500;

/** Runs in the page. As text: the compiler would add helpers that the page lacks. */
const observe = `
  window.tasks = [];
  window.lastWork = 0;
  new PerformanceObserver((list) => {
    window.lastWork = performance.now();
    window.tasks.push(...list.getEntriesByType('longtask').map(({ duration }) => duration));
  }).observe({ entryTypes: ['longtask', 'resource'] });
`;

/** Until the page has nothing left to fetch, to draw or to store. */
export const settle = (page: Page): Promise<void> =>
  page.evaluate(`(async () => {
    const start = performance.now();
    const rest = () => Math.max(start, window.lastWork) + ${QUIET} - performance.now();
    while (rest() > 0) await new Promise((resolve) => setTimeout(resolve, rest()));
  })()`);

export async function slowDown(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

/** With nothing on it yet. */
export async function newPhone(browser: Browser): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  await page.addInitScript({ content: observe });
  return page;
}

/**
 * A sample account on its home page, on a phone whose processor is slow from then on. The client is the one in the
 * folder that the script was given.
 */
export async function slowPhone(account: string) {
  const folder = process.argv[2] ?? 'dist';
  const service = await serve(0, folder);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await newPhone(browser);
  await signIn(page, service.address, account);
  await settle(page);
  await slowDown(page);
  const close = async () => {
    await browser.close();
    await service.close();
  };
  return { folder, address: service.address, browser, page, close };
}

/** The client started once more. */
export async function restart(page: Page): Promise<void> {
  await page.reload();
  await page.getByTestId('home').waitFor();
  await settle(page);
}

/**
 * Presses one element and gives the milliseconds until another one is seen; both are named by selectors. What the press
 * waits for, because the page is busy, counts.
 */
export async function pressUntil(page: Page, pressed: string, shown: string): Promise<number> {
  const answered = page.evaluate<number>(`new Promise((tell) => {
    const follow = ({ timeStamp }) => requestAnimationFrame(function look() {
      // After this frame it is painted
      if (document.querySelector('${shown}')?.checkVisibility()) setTimeout(() => tell(performance.now() - timeStamp));
      else requestAnimationFrame(look);
    });
    addEventListener('click', follow, { capture: true, once: true });
  })`);
  await page.locator(pressed).first().click();
  return answered;
}

/** Gives the longest task while a page scrolls down; browsers tell of one only from 50 ms on. */
export async function scrollDown(page: Page, testId: string): Promise<number> {
  const tasks = () => page.evaluate<number[]>('window.tasks.splice(0)');
  await tasks();
  await page.getByTestId(testId).hover();
  for (let step = 0; step < 30; step += 1) {
    await page.mouse.wheel(0, 150);
    await page.waitForTimeout(60);
  }
  return Math.max(0, ...(await tasks()));
}

export const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;
