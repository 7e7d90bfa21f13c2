// Prints as JSON how soon after a press the shop shows items that it has shown before, and how a category of 200 items
// scrolls there and in the shop that sells to one person at a time.
import type { Page } from '@playwright/test';
import type { Page as ListPage } from '../src/core/request/types';
import type { ShopCategory, ShopService } from '../src/core/shop/records';
import { median, pressUntil, RUNS, restart, scrollDown, settle, slowPhone } from './slowPhone';

const MANY = 200;

const openShop = (page: Page) =>
  pressUntil(page, '[data-testid="tab-TabShop"]', '[data-testid="list_shop_items"] [data-testid^="item-"]');

const repeated = (items: ShopService[]) =>
  Array.from({ length: MANY }, (_, place) => ({ ...items[place % items.length], id: MANY + place }));

/** The service answers with so many items from now on. */
const change = <T>(page: Page, path: string, fill: (reply: ListPage<T>) => ListPage<T>) =>
  page.route(`**${path}*`, async (route) => {
    const reply = await route.fetch();
    await route.fulfill({ json: fill(await reply.json()) });
  });

/** The longest task of each stretch, as somebody scrolls on and on. */
async function scrollOn(page: Page, testId: string): Promise<number> {
  const longest: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await settle(page);
    longest.push(await scrollDown(page, testId));
  }
  return median(longest);
}

async function currentShop() {
  const { page, close } = await slowPhone('buyer');
  await openShop(page);
  await settle(page);
  const opened: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await restart(page);
    opened.push(await openShop(page));
  }
  await change<ShopService>(page, '/api/v5/sale-items', ({ results = [] }) => ({ results: repeated(results) }));
  await page.getByTestId('category-12').click();
  const scrolled = await scrollOn(page, 'list_shop_items');
  await close();
  return { later: median(opened), scrolled };
}

async function shopByPerson() {
  const { page, close } = await slowPhone('gate10');
  await change<ShopCategory>(page, '/api/v3/shop-category/', ({ results = [] }) => {
    const reduced = results
      .flatMap(({ test_categories = [] }) => test_categories)
      .filter((item) => item.best_price?.voucher);
    return { results: [{ id: 1, test_categories: repeated(reduced) }] };
  });
  await page.getByRole('button', { name: 'View all: In the shop' }).click();
  await page
    .getByTestId(/^shopper-\d/)
    .first()
    .click();
  const scrolled = await scrollOn(page, 'category');
  await close();
  return scrolled;
}

async function measure() {
  return { ...(await currentShop()), byPerson: await shopByPerson() };
}

measure().then((result) => process.stdout.write(JSON.stringify(result)));
