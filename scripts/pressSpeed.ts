// Prints as JSON how soon the first press after a sign-in is answered, by each of the builds whose folders it is given.
// They take turns in each run, so that they can be compared on a machine that does other things, too.
import { chromium, type Page } from '@playwright/test';
import { enterAgain, openClient } from '../e2e/steps';
import { serve } from '../service/serve';
import { median, phone, pressUntil, RUNS, slowDown } from './slowPhone';

const card = '[data-testid="report-strip"] [role="button"]';
const report = '[data-testid="report"] h1';
const items = '[data-testid="list_shop_items"] [data-testid^="item-"]';

type Press = [name: string, account: string, seconds: number, pressed: string, shown: string];

/** Account, seconds on the home page, what is pressed, and what is waited for. */
const presses: Press[] = [
  ['a report, 3 s after the sign-in', 'lab', 3, card, report],
  ['a report, 8 s after the sign-in', 'lab', 8, card, report],
  ['the shop', 'buyer', 8, '[data-testid="tab-TabShop"]', items],
  ['the account tab', 'full', 8, '[data-testid="tab-TabAccount"]', '[data-testid="menu-item-logout"]'],
  ['the feeds', 'full', 8, '[data-testid="tab-TabFeeds"]', '[data-testid="notification"]'],
];

/** Signs in on a phone that is slow from then on, waits, and presses. */
async function press(page: Page, address: string, [, account, seconds, pressed, shown]: Press): Promise<number> {
  await openClient(page, address);
  await slowDown(page);
  await enterAgain(page, account);
  await page.getByRole('tablist').first().waitFor();
  await page.waitForTimeout(seconds * 1000);
  return pressUntil(page, pressed, shown);
}

async function measure(folders: string[]) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const services = await Promise.all(folders.map((folder) => serve(0, folder)));
  const rows = presses.map((row) => ({ row, times: folders.map((): number[] => []) }));
  for (let run = 0; run < RUNS; run += 1) {
    for (const { row, times } of rows) {
      for (const [build, { world, address }] of services.entries()) {
        world.reset();
        const page = await browser.newPage(phone);
        times[build]?.push(await press(page, address, row));
        await page.close();
      }
    }
  }
  await browser.close();
  await Promise.all(services.map((service) => service.close()));
  return rows.map(({ row: [name], times }) => [name, ...times.map(median)]);
}

measure(process.argv.slice(2)).then((rows) => process.stdout.write(JSON.stringify(rows)));
