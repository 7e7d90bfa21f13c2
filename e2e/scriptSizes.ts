import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { Page } from '@playwright/test';
import { signIn } from './steps';

/** The session gets stored a second after its last change. */
const STORED_MS = 1500;

/**
 * Kilobytes of gzipped scripts that a phone loads: at its first start until the user is asked for the language and, with
 * the sign-in on the way, until the home page shows; at a later one until the home page shows. `folder` holds the client that the address serves.
 */
export async function scriptSizes(page: Page, address: string, folder: string) {
  const paths = new Set<string>();
  const kilobytes = () =>
    [...paths].reduce((sum, path) => sum + gzipSync(readFileSync(folder + path)).length, 0) / 1024;
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    // What the page before still asked for doesn't count
    if (request.isNavigationRequest()) paths.clear();
    if (pathname.endsWith('.js')) paths.add(pathname);
  });
  // `waitFor` looks at each frame: soon after the home page come the scripts of other pages, which don't count
  await page.goto(address);
  await page.getByTestId('language-en').waitFor();
  const first = kilobytes();

  await signIn(page, address, 'full');
  await page.getByTestId('home').waitFor();
  const signedIn = kilobytes();
  await page.waitForTimeout(STORED_MS);
  await page.reload();
  await page.getByTestId('home').waitFor();
  return { first, signedIn, home: kilobytes() };
}
