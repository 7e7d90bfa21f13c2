// Prints as JSON how soon the first presses after a sign-in are answered, by each of the builds whose folders it is given.
// They take turns in each run, so that they can be compared on a machine that does other things, too.
import { chromium, type Page } from '@playwright/test';
import { enterAgain, openClient } from '../e2e/steps';
import { serve } from '../service/serve';
import { median, newPhone, pressUntil, RUNS, settle, slowDown } from './slowPhone';

/** What is pressed, and what is waited for. */
type Press = readonly [name: string, pressed: string, shown: string];

const openReport = ['[data-testid="report-strip"] [role="button"]', '[data-testid="report"] h1'] as const;
const items = '[data-testid="list_shop_items"] [data-testid^="item-"]';

/** Somebody signs in, looks at the home page for so many seconds, and presses one thing after another there. */
const visits: { seconds: number; presses: Press[] }[] = [
  { seconds: 3, presses: [['a report, 3 s after the sign-in', ...openReport]] },
  {
    seconds: 8,
    presses: [
      ['a report, 8 s after the sign-in', ...openReport],
      ['the shop', '[data-testid="tab-TabShop"]', items],
      ['the account tab', '[data-testid="tab-TabAccount"]', '[data-testid="menu-item-logout"]'],
      ['the feeds', '[data-testid="tab-TabFeeds"]', '[data-testid="notification"]'],
    ],
  },
];

/** On a phone that is slow from the sign-in on. */
async function visit(page: Page, address: string, { seconds, presses }: (typeof visits)[number]) {
  await openClient(page, address);
  await slowDown(page);
  await enterAgain(page, 'lab');
  await page.getByRole('tablist').first().waitFor();
  await page.waitForTimeout(seconds * 1000);
  const times: [name: string, time: number][] = [];
  for (const [name, pressed, shown] of presses) {
    if (times.length) {
      await page.goBack();
      await settle(page);
    }
    times.push([name, await pressUntil(page, pressed, shown)]);
  }
  return times;
}

async function measure(folders: string[]) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const services = await Promise.all(folders.map((folder) => serve(0, folder)));
  const names = visits.flatMap(({ presses }) => presses.map(([name]) => name));
  const times = new Map(names.map((name) => [name, folders.map((): number[] => [])]));
  for (let run = 0; run < RUNS; run += 1) {
    for (const each of visits) {
      for (const [build, { world, address }] of services.entries()) {
        world.reset();
        const page = await newPhone(browser);
        for (const [name, time] of await visit(page, address, each)) times.get(name)?.[build]?.push(time);
        await page.close();
      }
    }
  }
  await browser.close();
  await Promise.all(services.map((service) => service.close()));
  return [...times].map(([name, builds]) => [name, ...builds.map(median)]);
}

measure(process.argv.slice(2)).then((rows) => process.stdout.write(JSON.stringify(rows)));
