// Prints as JSON what scripts the first pages load, how quickly the home page of the fullest account shows what is
// stored, and how it scrolls.
import { scriptSizes } from '../e2e/scriptSizes';
import { median, newPhone, RUNS, restart, scrollDown, slowPhone } from './slowPhone';

/** Runs in the page, as text like all that does: when the splash was last on the screen, and the page first. */
const observe = `
  const seen = (window.seen = {});
  requestAnimationFrame(function look() {
    if (document.querySelector('[data-testid="splash"]')) seen.splash = performance.now();
    else if (seen.splash && !seen.cards && document.querySelector('[data-testid="home"]')) seen.cards = performance.now();
    requestAnimationFrame(look);
  });
`;

async function measure() {
  const { folder, address, browser, page, close } = await slowPhone('full');
  const another = await newPhone(browser);
  const scripts = await scriptSizes(another, address, folder);
  await another.close();
  await page.addInitScript({ content: observe });
  const shown: number[] = [];
  const scrolled: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await restart(page);
    shown.push(await page.evaluate<number>('window.seen.cards - window.seen.splash'));
    scrolled.push(await scrollDown(page, 'home'));
  }
  await close();
  return { scripts, shown: median(shown), scrolled: median(scrolled) };
}

measure().then((result) => process.stdout.write(JSON.stringify(result)));
