// Prints as JSON what scripts the first pages load, how quickly the home page of the fullest account shows what is
// stored, and how it scrolls.
import { chromium, type Page } from '@playwright/test';
import { scriptSizes } from '../e2e/scriptSizes';
import { signIn } from '../e2e/steps';
import { serve } from '../service/serve';

const SLOWDOWN = 4;
const RUNS = 5;
/** The state is written a second after its last change. */
const SETTLED = 3000;

/** Runs in the page. As text: the compiler would add helpers that the page lacks. */
const observe = `
  const seen = (window.seen = { tasks: [] });
  new PerformanceObserver((list) => seen.tasks.push(...list.getEntries().map(({ duration }) => duration)))
    .observe({ type: 'longtask' });
  requestAnimationFrame(function look() {
    if (document.querySelector('[data-testid="splash"]')) seen.splash = performance.now();
    else if (seen.splash && !seen.cards && document.querySelector('[data-testid="home"]')) seen.cards = performance.now();
    requestAnimationFrame(look);
  });
`;

interface Seen {
  tasks: number[];
  /** When the splash was last on the screen, and the page first. */
  splash: number;
  cards: number;
}

const read = (page: Page) => page.evaluate(() => (window as unknown as { seen: Seen }).seen);

async function scrollDown(page: Page): Promise<number> {
  await page.evaluate(() => (window as unknown as { seen: Seen }).seen.tasks.splice(0));
  await page.getByTestId('home').hover();
  for (let step = 0; step < 30; step += 1) {
    await page.mouse.wheel(0, 150);
    await page.waitForTimeout(60);
  }
  return Math.max(0, ...(await read(page)).tasks);
}

const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;

async function measure() {
  const folder = process.argv[2] ?? 'dist';
  const service = await serve(0, folder);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const viewport = { width: 375, height: 812 };
  const scripts = await scriptSizes(await browser.newPage({ viewport }), service.address, folder);
  const page = await browser.newPage({ viewport });
  await signIn(page, service.address, 'full');
  await page.waitForTimeout(SETTLED);
  await page.addInitScript({ content: observe });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  const shown: number[] = [];
  const scrolled: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await page.reload();
    await page.getByTestId('home').waitFor();
    await page.waitForTimeout(SETTLED);
    const { splash, cards } = await read(page);
    shown.push(cards - splash);
    scrolled.push(await scrollDown(page));
  }
  await browser.close();
  await service.close();
  return { scripts, shown: median(shown), scrolled: median(scrolled) };
}

measure().then((result) => process.stdout.write(JSON.stringify(result)));
