/*
 * Takes the sign-in from the first start to the home page, by phone and by e-mail, and through
 * what can come between: a wrong, expired or repeated code, a reload, a lost connection, a change
 * of mind. The tests act on the page and then look into the service's world, which records the
 * requests and holds the running sign-ins and sessions. The last part is about what stays behind
 * in the browser: it must suffice to stay signed in, must not be readable, and is shared by the
 * windows of one browser.
 */
import type { Page } from '@playwright/test';
import { ONE_TIME_CODE } from '../service/samples/accounts/sampleAccount';
import type { World } from '../service/world';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { enterCode, openClient, signIn, untilStored } from './steps';

/**
 * The form in which the service gets the number, whether it was typed with the leading zero or
 * without it.
 */
const PHONE = '+84901234567';

const signedIn = (page: Page) => page.getByTestId('home');
/**
 * Bodies in the order in which the requests came. Comparing the whole list therefore also shows
 * that nothing was sent twice.
 */
const sent = (world: World, end: string) =>
  world.requests.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);

test('by phone, after a choice of how the code is sent', async ({ page, service: { address, world } }) => {
  await openClient(page, address);
  await expectAccessible(page);
  await page.getByTestId('input-phone').fill('0901234567');
  await page.getByTestId('button-get-otp').click();
  await expect(page.getByText('(+84) 0901234567')).toBeVisible();
  await expectAccessible(page);
  await page.getByText('Send to Zalo').click();
  await expect(page.getByText(`An SMS with a 6-digit code was sent to ${PHONE} via Zalo`)).toBeVisible();
  // The count starts at 02:00 and may have gone on to 01:59 before the check looks, so both
  // minutes are allowed.
  await expect(page.getByText(/Request new code in 0[12]:\d\d/)).toBeVisible();
  await expectAccessible(page);
  await enterCode(page);
  await expect(signedIn(page)).toBeVisible();
  expect(sent(world, '/signup/')).toEqual([{ otp_key: PHONE, otp_method: 'zalo' }]);
  expect(sent(world, '/event-log/')).toContainEqual(expect.objectContaining({ event_name: 'LOGIN_SUCCESS' }));
});

test('whoever is new gets an account, and is asked a few questions first', async ({ page, service: { address } }) => {
  await openClient(page, address);
  await page.getByTestId('checkbox-login-by-email').click();
  // The sample accounts are entered with example.com, so this address stands for somebody the
  // service does not know yet.
  await page.getByTestId('input-email').fill('ba@example.org');
  await page.getByTestId('button-get-otp').click();
  await enterCode(page);
  await expect(page.getByText('What brings you to Tessaron?')).toBeVisible();
  await page.getByText('Skip', { exact: true }).click();
  await expect(signedIn(page)).toBeVisible();
});

test('by e-mail, after a wrong and an expired code', async ({ page, service: { address, world } }) => {
  await openClient(page, address);
  await page.getByTestId('checkbox-login-by-email').click();
  // The blanks around the address are meant: the message below must name it without them.
  await page.getByTestId('input-email').fill(' plain@example.com ');
  await page.getByTestId('button-get-otp').click();
  await expect(page.getByText('An email with a 6-digit code was sent to plain@example.com')).toBeVisible();

  const code = page.getByTestId('input-otp');
  const alert = page.getByRole('alertdialog');
  // No button follows, because the last digit sends the code.
  await enterCode(page, '000000');
  await expect(alert).toContainText('The code is wrong or has expired.');
  await expectAccessible(page);
  await page.getByText('OK', { exact: true }).click();
  await expect(code).toHaveValue('');
  // More than a nicety: the next code is typed on the keyboard without a click, so it reaches the
  // field only if the focus came back.
  await expect(code).toBeFocused();

  // Copied first, since clearing empties the very map that the service uses. Without its running
  // sign-ins the service refuses even the right code, as it would an expired one. Putting the copy
  // back lets the same sign-in go on.
  const attempts = new Map(world.flows);
  world.flows.clear();
  await page.keyboard.type(ONE_TIME_CODE);
  await expect(alert).toBeVisible();
  // Closes the alert by a press beside it, where the first one was closed by its button. Either
  // way the field must be empty afterwards.
  await page.getByTestId('popup-backdrop').click({ position: { x: 10, y: 10 } });
  await expect(alert).toBeHidden();
  await expect(code).toHaveValue('');

  world.flows = attempts;
  await enterCode(page);
  await expect(signedIn(page)).toBeVisible();
});

test('with a code that was sent again', async ({ page, service: { address, world } }) => {
  // Must come before the page loads, so that the page's timers run on the clock that the test can
  // move.
  await page.clock.install();
  await openClient(page, address);
  await page.getByTestId('input-phone').fill('901234567');
  await page.getByTestId('button-get-otp').click();
  await page.getByText('Send to SMS').click();
  await expect(page.getByText('Request new code in 02:00')).toBeVisible();
  // Skips the whole waiting time of two minutes, after which the code can be asked for again.
  await page.clock.fastForward('02:00');
  await page.getByText('Resend code').click();
  await expect(page.getByText(/Request new code in/)).toBeVisible();
  // Polled, because the countdown may show anew before the request is recorded.
  await expect.poll(() => sent(world, '/resend-otp/')).toEqual([{ otp_key: PHONE }]);
  await enterCode(page);
  await expect(signedIn(page)).toBeVisible();
});

test('goes on with the code after the client was ended meanwhile', async ({ page, service: { address, world } }) => {
  await openClient(page, address);
  await page.getByTestId('input-phone').fill('0901234567');
  await page.getByTestId('button-get-otp').click();
  await page.getByText('Send to Zalo').click();
  await expect(page.getByTestId('input-otp')).toBeVisible();
  // The browser stores in the background. A reload before the sign-in is stored would lead back to
  // its beginning.
  await untilStored(page, /flow_id/);
  await page.reload();
  await expect(page.getByText(`An SMS with a 6-digit code was sent to ${PHONE} via Zalo`)).toBeVisible();
  await expect(page.getByText(/Request new code in 01:\d\d/)).toBeVisible();
  await page.getByTestId('button-back').click();
  // After a reload the number comes back without the zero that was typed. The test below, which
  // does not reload, finds the zero still there.
  await expect(page.getByTestId('input-phone')).toHaveValue('901234567');
  await page.getByTestId('button-get-otp').click();
  await page.getByText('Send to SMS').click();
  await enterCode(page);
  await expect(signedIn(page)).toBeVisible();
  // The way back and the second choice make a second request. One for an SMS carries no method,
  // while the other names it.
  expect(sent(world, '/signup/')).toEqual([{ otp_key: PHONE, otp_method: 'zalo' }, { otp_key: PHONE }]);
});

test('keeps what was typed on the way to the code and back', async ({ page, service: { address } }) => {
  await openClient(page, address);
  await page.getByTestId('checkbox-login-by-email').click();
  await page.getByTestId('input-email').fill('mai@example.com');
  await page.getByTestId('checkbox-login-by-phone').click();
  await page.getByTestId('input-phone').fill('0901234567');
  await page.getByTestId('button-get-otp').click();
  await page.getByText('Send to SMS').click();
  await expect(page.getByTestId('input-otp')).toBeVisible();
  await page.getByTestId('button-back').click();
  await expect(page.getByTestId('input-phone')).toHaveValue('0901234567');

  await page.getByTestId('button-dial-code').click();
  await page.getByTestId('input-search-country').fill('singa');
  await page.getByText('Singapore').click();
  await expect(page.getByTestId('button-dial-code')).toContainText('+65');
  // Another country changes the dial code alone and leaves the typed number as it is.
  await expect(page.getByTestId('input-phone')).toHaveValue('0901234567');
  await page.getByTestId('checkbox-login-by-email').click();
  await expect(page.getByTestId('input-email')).toHaveValue('mai@example.com');
});

test('speaks the chosen language from then on', async ({ page, service: { address } }) => {
  await openClient(page, address, 'vi');
  await expect(page.getByText('NHẬN MÃ OTP')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'vi');
  await untilStored(page, /"vi"/);
  await page.reload();
  await expect(page.getByText('NHẬN MÃ OTP')).toBeVisible();
  // Checked after the text of the next screen has shown, because on an empty page the question
  // would be hidden too.
  await expect(page.getByText('Chọn ngôn ngữ của bạn')).toBeHidden();
});

test('says that the device is offline, and loses nothing', async ({ page, context, service: { address, world } }) => {
  await openClient(page, address);
  await page.getByTestId('input-phone').fill('0901234567');
  // Only now, since the page itself has to load first.
  await context.setOffline(true);
  await page.getByTestId('button-get-otp').click();
  await expect(page.getByRole('alertdialog')).toContainText('Please check your internet connection');
  await page.getByText('OK', { exact: true }).click();
  await context.setOffline(false);
  // The failed attempt never reached the service. The next press succeeds without typing the
  // number again.
  expect(sent(world, '/signup/')).toEqual([]);
  await page.getByTestId('button-get-otp').click();
  await expect(page.getByText('(+84) 0901234567')).toBeVisible();
});

/** All that the page has stored in this browser, read as text in the usual encodings. */
function readStorage(page: Page): Promise<string> {
  // The function is sent to the page as source and cannot reach anything outside itself, so its
  // helpers are declared within.
  return page.evaluate(async () => {
    const done = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    // Flattens any stored value into searchable lines, going down into objects: { a: { b: 1 } }
    // becomes "a: b: 1". An object without members of its own, such as a CryptoKey, gives an empty
    // text.
    const textOf = (value: unknown): string => {
      if (value instanceof ArrayBuffer || ArrayBuffer.isView(value)) {
        // For a view the whole buffer beneath is read, so bytes outside the view are searched too.
        const bytes = new Uint8Array(value instanceof ArrayBuffer ? value : value.buffer);
        // Text in one encoding can hide from another: "Mi" in UTF-16 has a zero byte after each
        // letter, so read as UTF-8 it no longer contains "Mi". Bytes that do not fit are replaced
        // and do not throw.
        return ['utf-8', 'utf-16le', 'latin1'].map((encoding) => new TextDecoder(encoding).decode(bytes)).join('\n');
      }
      // Null has the type "object" too and would make Object.entries throw.
      if (typeof value !== 'object' || value === null) return String(value);
      return Object.entries(value)
        .map(([name, member]) => `${name}: ${textOf(member)}`)
        .join('\n');
    };
    // Cookies marked HttpOnly do not appear here, as scripts cannot see them.
    const texts = [JSON.stringify({ ...localStorage }), JSON.stringify({ ...sessionStorage }), document.cookie];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await done(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const entries = database.transaction(store).objectStore(store);
        // Both reads share one transaction, which ends by itself once no request is waiting. The
        // second is made as soon as the first is answered; awaiting anything else in between could
        // come too late.
        texts.push(textOf(await done(entries.getAllKeys())), textOf(await done(entries.getAll())));
      }
      // A connection left open would hold up the client if it wanted to upgrade or delete the
      // database.
      database.close();
    }
    return texts.join('\n');
  });
}

test('stays signed in after a reload, with nothing readable stored', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'plain');
  await expect(signedIn(page).getByText('Nguyễn Minh Anh')).toBeVisible();
  // Waits until the profile is stored, and shows that the search does find things: the keys of the
  // entries are readable, their contents are not.
  await expect.poll(() => readStorage(page)).toContain('root/userprofile');
  await page.reload();
  await expect(signedIn(page).getByText('Nguyễn Minh Anh')).toBeVisible();
  const stored = await readStorage(page);
  const { accessToken = '', sessionToken = '' } = world.sessions[0] ?? {};
  // Makes sure that a session was found, so that the search below is for a real token.
  expect(accessToken).not.toBe('');
  // The number stands without zero or country code, so it would be found in either form. The name
  // is cut to its plain letters, which look the same in UTF-8 and latin1.
  for (const secret of [accessToken, sessionToken, 'Minh Anh', 'plain@example.com', '901234567', 'access_token']) {
    expect(stored).not.toContain(secret);
  }
});

test('another user in a second window takes over the first one too', async ({ context, page, service }) => {
  await signIn(page, service.address, 'full');
  // A page of the same context shares the storage, so it is signed in without a code.
  const second = await context.newPage();
  await second.goto(service.address);
  await expect(signedIn(second)).toBeVisible();

  await second.getByTestId('tab-TabAccount').click();
  await second.getByTestId('menu-item-logout').click();
  await second.getByText('Yes', { exact: true }).click();
  // Nobody has touched this window: on a shared computer others would go on reading it
  await expect(page.getByTestId('sign-in')).toBeVisible();
  await second.getByTestId('checkbox-login-by-email').click();
  await second.getByTestId('input-email').fill('plain@example.com');
  await second.getByTestId('button-get-otp').click();
  await enterCode(second);
  await expect(signedIn(second)).toContainText('Nguyễn Minh Anh');

  // Nothing was done in this window since the other one signed out: it has to follow the new user
  // by itself.
  await expect(signedIn(page)).toContainText('Nguyễn Minh Anh');
});

test('a number is mended in its middle, also with a key that the field does not take', async ({ page, service }) => {
  await openClient(page, service.address);
  const phone = page.getByTestId('input-phone');
  await phone.fill('901234567');
  // The caret goes to the start and two to the right, behind "90". The "x" is refused and must
  // leave the caret there, so that 5 and 6 make "90" + "56" + "1234567". A caret thrown to the end
  // would put them last.
  for (const key of ['Home', 'ArrowRight', 'ArrowRight', 'x', '5', '6']) await phone.press(key);
  await expect(phone).toHaveValue('90561234567');
});
