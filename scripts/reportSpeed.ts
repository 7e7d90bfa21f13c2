// Prints as JSON how soon after the press a report of 14 results stands there, the service answering at once, and how
// its page scrolls.
import { chromium, type Page } from '@playwright/test';
import { signIn } from '../e2e/steps';
import { serve } from '../service/serve';

const SLOWDOWN = 4;
const RUNS = 5;
/** Long enough for all sections to be drawn. */
const SETTLED = 2000;

/** Runs in the page. As text: the compiler would add helpers that the page lacks. */
const press = `new Promise((tell) => {
  const card = document.querySelector('[data-testid="report-strip"] [role="button"]');
  const pressed = performance.now();
  card.click();
  requestAnimationFrame(function look() {
    if (document.querySelector('[data-testid="report"] h1')) tell(performance.now() - pressed);
    else requestAnimationFrame(look);
  });
})`;

const observe = `
  window.tasks = [];
  new PerformanceObserver((list) => window.tasks.push(...list.getEntries().map(({ duration }) => duration)))
    .observe({ type: 'longtask' });
`;

const tasks = (page: Page) => page.evaluate<number[]>('window.tasks.splice(0)');
const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;

async function measure() {
  const service = await serve(0, process.argv[2] ?? 'dist');
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  await signIn(page, service.address, 'lab');
  await page.getByTestId('report-strip').getByRole('button').first().waitFor();
  await page.waitForTimeout(SETTLED);
  await page.evaluate(observe);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  const opened: number[] = [];
  const scrolled: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    opened.push(await page.evaluate<number>(press));
    await page.waitForTimeout(SETTLED);
    await tasks(page);
    await page.getByTestId('report').hover();
    for (let step = 0; step < 30; step += 1) {
      await page.mouse.wheel(0, 150);
      await page.waitForTimeout(60);
    }
    scrolled.push(Math.max(0, ...(await tasks(page))));
    await page.goBack();
    await page.waitForTimeout(SETTLED);
  }
  await browser.close();
  await service.close();
  return { first: opened[0], opened: median(opened), scrolled: median(scrolled) };
}

measure().then((result) => process.stdout.write(JSON.stringify(result)));
