/*
 * Starts the gallery's development server, opens each page of it in two languages and fails on
 * errors that the browser reports. A last test holds a code before the camera and takes the camera
 * away in two ways. `server` and `address` are shared by all tests: the first hook sets them, the
 * last one ends the process. The tests use Playwright's plain `test`, so the fixtures of
 * `client.ts` play no part.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { expect, test } from '@playwright/test';
import { pages } from '../gallery/pages';
import { withCodeBeforeCamera } from './cameraFilm';

// One development server for all pages: only such a build reports React's own complaints
test.describe.configure({ mode: 'default' });

let server: ChildProcess;
let address: string;

const freePort = () =>
  new Promise<number>((resolve, reject) => {
    // Port 0 lets the system choose a free one. It is read before closing, since a closed server
    // has no address, and handed on once it is free for the real server.
    const probe = createServer();
    probe.once('error', reject);
    probe.listen(0, () => {
      const taken = probe.address();
      probe.close(() => resolve(typeof taken === 'object' && taken ? taken.port : 0));
    });
  });

/**
 * A refused connection becomes false instead of an error, so that polling goes on until the server
 * listens.
 */
const answers = (url: string) =>
  fetch(url).then(
    ({ ok }) => ok,
    () => false,
  );

test.beforeAll(async () => {
  test.setTimeout(240_000);
  const port = await freePort();
  address = `http://localhost:${port}`;
  server = spawn('node', ['gallery/start.mjs'], {
    env: { ...process.env, PORT: String(port), CI: '1' },
    // A group of its own, so that the bundler ends with it
    detached: true,
    stdio: 'ignore',
  });
  await expect.poll(() => answers(address), { timeout: 60_000 }).toBe(true);
  // Bundling takes longer than a page may
  const html = await (await fetch(address)).text();
  // Takes the address of the first script out of the page and asks for it, so the bundle is built
  // before a test's own time runs.
  await fetch(address + /<script src="([^"]+)/.exec(html)?.[1]);
});

test.afterAll(() => {
  // A negative number means the whole process group, which `detached` has made; the children of
  // the server end with it.
  if (server.pid) process.kill(-server.pid);
});

for (const name of Object.keys(pages)) {
  test(`the gallery shows ${name}`, async ({ page }) => {
    const errors: string[] = [];
    // Both listeners are there before the first page loads, and the list is compared after both
    // languages, so an error in either fails the test.
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    for (const language of ['vi', 'en']) {
      await page.goto(`${address}/?language=${language}#${name}`);
      await expect(page.getByTestId(`page-${name}`)).toBeVisible({ timeout: 30_000 });
      await page.waitForLoadState('networkidle');
    }
    expect(errors).toEqual([]);
  });
}

test('the scanner reads a code once each time that it is asked to', async () => {
  await withCodeBeforeCamera('TS12345678AB01', 'Code128', async (page) => {
    await page.goto(`${address}/#CodeScanner`);
    const codes = page.getByTestId('codes');
    await expect(codes).toHaveText('TS12345678AB01', { timeout: 30_000 });
    // Several looks at the camera's picture later
    await page.waitForTimeout(500);
    // The code is still before the camera, yet it stands there once: a second reading has to wait
    // for the button.
    await expect(codes).toHaveText('TS12345678AB01');
    await page.getByTestId('read-on').click();
    await expect(codes).toHaveText('TS12345678AB01, TS12345678AB01');

    // The system needs the camera elsewhere, then the user takes it back
    const end = () =>
      page.locator('video').evaluate((film: HTMLVideoElement) => {
        const track = (film.srcObject as MediaStream).getTracks()[0];
        // Stopping a track from a script sends no "ended" event, so the page would not learn of it
        // without the next line.
        track?.stop();
        track?.dispatchEvent(new Event('ended'));
      });
    await end();
    await page.getByTestId('read-on').click();
    await expect(codes).toHaveText(/(TS12345678AB01(, )?){3}/);
    await page.evaluate(() => {
      // A function on the object itself covers the browser's own, which stays untouched on the
      // prototype.
      navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
    });
    await end();
    await expect(page.getByText('The camera: forbidden')).toBeVisible();
    // Allowed again in the phone's settings, of which not every browser tells
    await page.evaluate(() => {
      // Deleting the cover brings the browser's own function back, and the event then makes the
      // page look again.
      Reflect.deleteProperty(navigator.mediaDevices, 'getUserMedia');
      document.dispatchEvent(new Event('visibilitychange'));
    });
    await expect(page.getByText('The camera: allowed')).toBeVisible();
  });
});
