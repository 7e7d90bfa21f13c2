/**
 * Photographs any screen of the client as a sample account sees it: see `usage`. The steps are done in their order.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Locator, type Page } from '@playwright/test';
import { enterAccount, openClient } from '../e2e/steps';
import { serve } from '../service/serve';
import { clientFolder, ensureBrowser, run, say } from './steps.mjs';

const usage = `npm run look -- ACCOUNT STEP ...       ACCOUNT: rich or rich@example.com, or "-" for the sign-in page

  --open ROUTE [JSON]      opens a screen by its route name, with its parameters
  --tap WORDS | #TESTID    presses the first thing with these words (or this test id)
  --type #TESTID TEXT      fills a field; "WORDS" instead of #TESTID finds it by its label
  --key NAME               presses a key, for instance Escape
  --back                   the browser's Back
  --reload
  --rule JSON              {"path":"/api/v3/cart/","status":500}, {"path":…,"delay":3000}; the next step meets it
  --offline | --online
  --scroll PIXELS
  --wait MILLISECONDS      pictures wait 800 ms anyway
  --shot NAME              a picture of the window
  --long NAME              pictures of the whole page from top to end, side by side
  --texts                  prints what the window says
  --lang vi --size 360x640 --out FOLDER    before the steps; else en, 375x812, build/look

A last picture is taken when no --shot or --long is given.`;

const words = process.argv.slice(2);
if (!words[0] || words[0] === '--help') {
  say(usage);
  process.exit();
}

/** A setting anywhere in the line; it is taken out. */
function setting(name: string, otherwise: string): string {
  const place = words.indexOf(`--${name}`);
  return place < 0 ? otherwise : (words.splice(place, 2)[1] ?? otherwise);
}

const language = setting('lang', 'en');
const [width = 375, height = 812] = setting('size', '375x812').split('x').map(Number);
const folder = setting('out', 'build/look');
mkdirSync(folder, { recursive: true });
const [account = '-', ...rest] = words;

/** `--open Name {…} --tap Words` as [['open', 'Name', '{…}'], ['tap', 'Words']] */
const steps: string[][] = [];
for (const word of rest) {
  if (word.startsWith('--')) steps.push([word.slice(2)]);
  else steps.at(-1)?.push(word);
}
if (!steps.some(([name]) => name === 'shot' || name === 'long')) steps.push(['shot', 'look']);

/** Runs in the page before all else: notes the client's navigation when its module runs. */
function catchNavigation() {
  const scope = window as unknown as Record<string, unknown>;
  let define: ((...parts: unknown[]) => void) | undefined;
  Object.defineProperty(window, '__d', {
    configurable: true,
    get: () =>
      define &&
      ((factory: (...parts: unknown[]) => unknown, ...others: unknown[]) =>
        define?.(
          (...parts: unknown[]) => {
            const result = factory(...parts);
            const exported = parts[5] as Record<string, unknown> | undefined;
            if (exported && 'NavigationHelper' in exported) scope.navigation = exported.NavigationHelper;
            return result;
          },
          ...others,
        )),
    set: (real) => {
      define = real;
    },
  });
}

const place = (page: Page, name = ''): Locator =>
  name.startsWith('#') ? page.getByTestId(name.slice(1)).first() : page.getByText(name).locator('visible=true').first();

async function photograph(page: Page, name: string): Promise<string> {
  const file = join(folder, `${name}.png`);
  await page.screenshot({ path: file });
  return file;
}

/** Scrolls what lies in the middle of the window. Returns whether it moved. */
const scrollBy = (page: Page, distance: number) =>
  page.evaluate((by) => {
    const isScrolled = (element: Element) =>
      element.scrollHeight > element.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(element).overflowY);
    let area = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    while (area && !isScrolled(area)) area = area.parentElement;
    if (!area) return false;
    const before = area.scrollTop;
    area.scrollTop += by;
    return area.scrollTop > before + 1;
  }, distance);

async function look() {
  // By node itself: the page is given functions as text, into which tsx would write names of its own
  const build = "(await import('./scripts/steps.mjs')).ensureClient()";
  const { code } = await run(process.execPath, ['--input-type=module', '-e', `await ${build}`], { show: true });
  if (code !== 0) process.exit(code);
  const service = await serve(0, clientFolder);
  const browser = await chromium.launch({ executablePath: await ensureBrowser() });
  const context = await browser.newContext({ viewport: { width, height }, hasTouch: true, deviceScaleFactor: 2 });
  const page = await context.newPage();
  page.setDefaultTimeout(10_000);
  page.on('pageerror', (error) => say(`error in the page: ${error.message}`));
  page.on('console', (message) => message.type() === 'error' && say(`console: ${message.text().slice(0, 300)}`));
  // The compiler that runs this file wraps functions in a helper that the page lacks
  await page.addInitScript('globalThis.__name = (given) => given');
  await page.addInitScript(catchNavigation);

  const actions: Record<string, (...parts: string[]) => unknown> = {
    open: (route, params = '{}') =>
      page.evaluate(
        ([name, given]) => {
          const { navigation } = window as unknown as { navigation: { navigate(name: string, params: object): void } };
          navigation.navigate(name as string, JSON.parse(given as string));
        },
        [route, params],
      ),
    tap: (name) => place(page, name).click(),
    type: (name = '', text = '') =>
      (name.startsWith('#') ? place(page, name) : page.getByLabel(name).first()).fill(text),
    key: (name = 'Escape') => page.keyboard.press(name),
    back: () => page.goBack(),
    reload: () => page.reload(),
    rule: (rule) =>
      fetch(`${service.address}/__rules`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: rule,
      }),
    offline: () => context.setOffline(true),
    online: () => context.setOffline(false),
    scroll: (distance) => scrollBy(page, Number(distance)),
    wait: (time) => page.waitForTimeout(Number(time)),
    texts: async () => say(await page.locator('body').innerText()),
    shot: async (name = 'look') => {
      await page.waitForTimeout(800);
      say(await photograph(page, name));
    },
    long: async (name = 'look') => {
      await page.waitForTimeout(800);
      const parts = [await page.screenshot()];
      while (parts.length < 12 && (await scrollBy(page, height - 150))) {
        await page.waitForTimeout(300);
        parts.push(await page.screenshot());
      }
      const strip = await browser.newPage({ viewport: { width: (width + 2) * parts.length, height: height + 2 } });
      const pictures = parts.map((part) => `<img src="data:image/png;base64,${part.toString('base64')}">`);
      const style = `body{margin:0;white-space:nowrap;font-size:0}img{width:${width}px;border:1px solid #888}`;
      await strip.setContent(`<style>${style}</style>${pictures.join('')}`);
      say(await photograph(strip, name));
      await strip.close();
    },
  };

  try {
    if (account === '-') await openClient(page, service.address, language);
    else {
      await enterAccount(page, service.address, account.replace(/@.*/, ''), language);
      await page.getByRole('tablist').first().waitFor();
      await page.waitForTimeout(500);
    }
    for (const [name = '', ...parts] of steps) {
      if (!actions[name]) throw new Error(`There is no step "--${name}".`);
      await actions[name](...parts);
    }
  } catch (error) {
    say(`${error instanceof Error ? error.message : error}`);
    say(await photograph(page, 'failed'));
    process.exitCode = 1;
  }
  await browser.close();
  await service.close();
  process.exit();
}

look();
