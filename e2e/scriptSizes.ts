import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { expect, type Page } from '@playwright/test';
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
    if (pathname.endsWith('.js')) paths.add(pathname);
  });
  await page.goto(address);
  await expect(page.getByTestId('language-en')).toBeVisible();
  const first = kilobytes();

  await signIn(page, address, 'full');
  await expect(page.getByTestId('home')).toBeVisible();
  const signedIn = kilobytes();
  await page.waitForTimeout(STORED_MS);
  paths.clear();
  await page.reload();
  await expect(page.getByTestId('home')).toBeVisible();
  return { first, signedIn, home: kilobytes() };
}
