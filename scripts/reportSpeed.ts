// Prints as JSON how soon after the press a report of 14 results stands there, the service answering at once, and how
// its page scrolls.
import { median, pressUntil, RUNS, scrollDown, settle, slowPhone } from './slowPhone';

async function measure() {
  const { page, close } = await slowPhone('lab');
  const opened: number[] = [];
  const scrolled: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const card = '[data-testid="report-strip"] [role="button"]';
    opened.push(await pressUntil(page, card, '[data-testid="report"] h1'));
    await settle(page);
    scrolled.push(await scrollDown(page, 'report'));
    await page.goBack();
    await settle(page);
  }
  await close();
  return { opened: median(opened), scrolled: median(scrolled) };
}

measure().then((result) => process.stdout.write(JSON.stringify(result)));
