import { expect, type Page } from '@playwright/test';
import { ONE_TIME_CODE } from '../service/samples/accounts/sampleAccount';
import { DOUBLE_TAP } from '../src/components/layers/floating';

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/** Of the pages that lie one over the other, the front one's. */
export const front = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });

/** The next press would count as the second one of a double tap. The page's own clock tells, however slow the machine is. */
export const afterDoubleTap = (page: Page): Promise<void> =>
  page.evaluate((time) => new Promise<void>((resolve) => setTimeout(resolve, time)), DOUBLE_TAP + 1);

export async function goBack(page: Page): Promise<void> {
  await front(page, 'button-back').click();
  await afterDoubleTap(page);
}

/** Runs in the page. As text: outside the flows the compiler would add helpers that the page lacks. */
const holdsStored = (text: RegExp) => `(async () => {
  const done = (request) => new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  const database = await done(indexedDB.open('tessaron'));
  const key = await done(database.transaction('keys').objectStore('keys').get('root'));
  const entries = await done(database.transaction('entries').objectStore('entries').getAll());
  database.close();
  for (const { iv, data } of entries) {
    const stored = new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, data));
    if (${text}.test(stored)) return true;
  }
  return false;
})()`;

/** The browser stores in the background: a page that is loaded anew before would find less. */
export async function untilStored(page: Page, ...texts: RegExp[]): Promise<void> {
  for (const text of texts) while (!(await page.evaluate(holdsStored(text)))) await page.waitForTimeout(50);
}

/** Opens the client for the first time and answers the question for the language. */
export async function openClient(page: Page, address: string, language = 'en'): Promise<void> {
  await page.goto(address);
  await page.getByTestId(`language-${language}`).click();
  await expect(page.getByTestId(`language-${language}`)).toBeHidden();
}

export async function enterCode(page: Page, code = ONE_TIME_CODE): Promise<void> {
  await page.getByTestId('input-otp').pressSequentially(code);
}

/** From the sign-in page to one of the sample accounts. */
export async function enterAgain(page: Page, name: string): Promise<void> {
  await page.getByTestId('checkbox-login-by-email').click();
  await page.getByTestId('input-email').fill(`${name}@example.com`);
  await page.getByTestId('button-get-otp').click();
  await enterCode(page);
}

/** From the first start to one of the sample accounts, whatever it shows first. */
export async function enterAccount(page: Page, address: string, name: string, language?: string): Promise<void> {
  await openClient(page, address, language);
  await enterAgain(page, name);
}

/** From the first start to the first screen of one of the sample accounts. */
export async function signIn(page: Page, address: string, name: string, language?: string): Promise<void> {
  await enterAccount(page, address, name, language);
  await expect(page.getByRole('tablist')).toBeVisible();
  await untilStored(page, /"access_token":"[^"]/);
}

/** On to the dashboard of advocate or support mode. */
export async function enterMode(page: Page, address: string, name: string, mode = 'advocate'): Promise<void> {
  await signIn(page, address, name);
  await tab(page, 'Account').click();
  await page.getByText('Advocate', { exact: true }).first().click();
  await front(page, `switch-${mode}`).click();
  await expect(tab(page, 'Dashboard')).toBeVisible();
  await expect(page.getByTestId('loading-component')).toHaveCount(0);
  await tab(page, 'Dashboard').click();
}
