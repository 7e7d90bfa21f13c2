// Prints as JSON what store and loads cost under load, in a browser with a slowed processor.
import { chromium, type Page } from '@playwright/test';
import { ONE_TIME_CODE } from '../../service/samples/accounts/sampleAccount';
import { serve } from '../../service/serve';

const SLOWDOWN = 4;

interface Cost {
  /** Milliseconds from start to end. */
  time: number;
  /** The longest task: for so long the page answers no finger. */
  longest: number;
}

/** Runs in the page. As text: the compiler would add helpers that the page lacks. */
const run = `async ([job, ...values]) => {
  const tasks = [];
  const observer = new PerformanceObserver((list) => tasks.push(...list.getEntries().map(({ duration }) => duration)));
  observer.observe({ type: 'longtask' });
  const start = performance.now();
  if (job === 'open') window.client = await window.jobs.open();
  else await window.jobs[job](window.client, ...values);
  const time = performance.now() - start;
  await new Promise((resolve) => setTimeout(resolve, 300));
  observer.disconnect();
  return { time, longest: Math.max(0, ...tasks) };
}`;

async function measure() {
  const service = await serve(0, process.argv[2]);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page: Page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  const cost = async (...job: string[]) => (await page.evaluate(`(${run})(${JSON.stringify(job)})`)) as Cost;
  const restart = async () => {
    await page.goto(service.address);
    await page.waitForFunction('window.jobs');
    await cost('warm');
  };

  await restart();
  await cost('open');
  const actions = await cost('actions');
  await cost('signIn', 'full@example.com', ONE_TIME_CODE);
  const homeLoad = await cost('homeLoad');
  await cost('fill');
  await restart();
  const restored = await cost('open');
  const written = await cost('writeSlice');
  await browser.close();
  await service.close();
  return { actions, homeLoad, restored, written };
}

measure().then((costs) => process.stdout.write(JSON.stringify(costs)));
