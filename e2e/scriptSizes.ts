import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { Page } from '@playwright/test';
import { signIn, untilStored } from './steps';

/**
 * Runs in the page: notes which scripts have come when one of these first shows. Those of other pages follow soon. As
 * text: outside the flows the compiler would add helpers that the page lacks.
 */
const noteScripts = `
  const shown = (window.scriptsUntil = {});
  requestAnimationFrame(function look() {
    for (const id of ['language-en', 'home']) {
      if (shown[id] || !document.querySelector('[data-testid="' + id + '"]')) continue;
      shown[id] = performance.getEntriesByType('resource').map(({ name }) => name);
    }
    requestAnimationFrame(look);
  });
`;

/**
 * Kilobytes of gzipped scripts that a phone loads: at its first start until the user is asked for the language and, with
 * the sign-in on the way, until the home page shows; at a later one until the home page shows. `folder` holds the client
 * that the address serves.
 */
export async function scriptSizes(page: Page, address: string, folder: string) {
  await page.addInitScript({ content: noteScripts });
  const kilobytesUntil = async (id: string) => {
    const found = await page.waitForFunction(
      (wanted) => (window as unknown as { scriptsUntil: Record<string, string[]> }).scriptsUntil[wanted],
      id,
    );
    const paths = new Set((await found.jsonValue())?.map((address) => new URL(address).pathname));
    const scripts = [...paths].filter((path) => path.endsWith('.js'));
    return scripts.reduce((sum, path) => sum + gzipSync(readFileSync(folder + path)).length, 0) / 1024;
  };
  await page.goto(address);
  const first = await kilobytesUntil('language-en');
  await signIn(page, address, 'full');
  const signedIn = await kilobytesUntil('home');
  await untilStored(page, /"userprofile":{"id":\d/);
  await page.reload();
  return { first, signedIn, home: await kilobytesUntil('home') };
}
