/*
 * Walks through the client without a mouse: signing in, a survey, the help pages, another
 * language, logging out and a withdrawal. `tabTo` moves the focus to an element and `press` also
 * sets it off, then makes sure that the focus has not been lost. The steps build on each other,
 * since each walk begins where the focus was left. A missing or hidden stop therefore shows at the
 * next step.
 */
import type { Locator, Page } from '@playwright/test';
import { ONE_TIME_CODE } from '../service/samples/accounts/sampleAccount';
import { expect, test } from './client';
import { afterDoubleTap, signIn } from './steps';

/**
 * An element that cannot be reached ends the walk after 60 presses with a failed check, where the
 * loop would otherwise go round the page until the time is up.
 */
const MOST_STOPS = 60;

/** Goes from stop to stop until the wanted one has the focus. None of them may lie where nobody sees it. */
async function tabTo(page: Page, wanted: Locator, step: 'Tab' | 'Shift+Tab' = 'Tab'): Promise<void> {
  await wanted.waitFor({ timeout: 10_000 });
  // Asked before each press, so an element that has the focus already costs none and is not passed
  // by.
  const isThere = () => wanted.evaluate((element) => element === document.activeElement);
  for (let stop = 0; stop < MOST_STOPS && !(await isThere()); stop += 1) {
    await page.keyboard.press(step);
    const focused = page.locator('*:focus');
    // Between two rounds of the page the focus may be on nothing, and then there is nothing to
    // look at.
    if (await focused.count()) await expect(focused).toBeInViewport();
  }
  await expect(wanted).toBeFocused();
}

async function press(page: Page, wanted: Locator, key: 'Enter' | 'Space' = 'Enter'): Promise<void> {
  await tabTo(page, wanted);
  await page.keyboard.press(key);
  await afterDoubleTap(page);
  // Also when the press has taken its button or the whole page away
  await expect.poll(() => page.evaluate(() => document.activeElement !== document.body)).toBe(true);
}

test('the main roads can be walked with the keyboard alone', async ({ page, service: { address } }) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  // Looked up anew at each use, so this one locator finds the back button of whichever page is in
  // front.
  const back = page.getByTestId('button-back').locator('visible=true');

  await page.goto(address);
  // The texts that follow are English, so the language is chosen first.
  await press(page, page.getByTestId('language-en'));
  await press(page, page.getByTestId('checkbox-login-by-email'), 'Space');
  await tabTo(page, page.getByTestId('input-email'));
  await page.keyboard.type('full@example.com');
  await press(page, page.getByTestId('button-get-otp'));
  // The field has to take the focus by itself: the code is typed straight away, without a step
  // towards it.
  await expect(page.getByTestId('input-otp')).toBeFocused();
  await page.keyboard.type(ONE_TIME_CODE);

  // A survey from the home page and back
  await press(page, page.getByRole('button', { name: 'Enter survey' }));
  await press(page, page.getByTestId('answer-4111'), 'Space');
  await expect(page.getByText('What do you drink every day?')).toBeVisible();
  await press(page, page.getByTestId('go-home'));

  // A question of the help pages
  // Backwards: the list of traits in front of the tabs is long
  await tabTo(page, tab('Account'), 'Shift+Tab');
  await page.keyboard.press('Space');
  const faq = page.getByTestId('menu-item-faq');
  await press(page, faq);
  // A page says what it is: a screen reader goes where the focus is
  await expect(page.getByRole('heading', { level: 1 }).filter({ visible: true }).last()).toBeFocused();
  await tabTo(page, page.getByTestId('search-question'));
  await page.keyboard.type('lost');
  await press(page, page.getByTestId('questions').getByRole('button').first());
  await expect(page.getByText(/We block its kit ID/)).toBeVisible();
  await press(page, back);
  await press(page, back);
  // The first step back left the answer, the second the list of questions. The focus is again on
  // the entry that led there, so the walk through the menu can go on.
  await expect(faq).toBeFocused();

  // Another language, and out
  await press(page, page.getByTestId('menu-item-language'));
  await press(page, page.getByTestId('choice-vi'), 'Space');
  await press(page, back);
  await press(page, page.getByTestId('menu-item-logout'));
  // The button bears its Vietnamese name, as the language has just been changed.
  await press(page, page.getByRole('alertdialog').getByRole('button', { name: 'Có' }));
  await expect(page.getByTestId('sign-in')).toBeVisible();
});

test('whoever chooses a wallet and sends a withdrawal with the keyboard is told where that leads', async ({
  page,
  service: { address },
}) => {
  const front = (id: string) => page.getByTestId(id).filter({ visible: true }).first();
  const heading = (name: string) => page.getByRole('heading', { level: 1, name });
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await signIn(page, address, 'full');
  await tabTo(page, page.getByRole('tab', { name: 'Account' }), 'Shift+Tab');
  await page.keyboard.press('Space');
  await press(page, page.getByRole('button', { name: 'Tessaron Wallet' }));
  await press(page, page.getByRole('radio', { name: 'Lê Hoài An' }));
  // Choosing a wallet leads to another page, and its heading has the focus. Otherwise somebody who
  // cannot see the page would not notice the change.
  await expect(heading('Tessaron Wallet')).toBeFocused();
  await press(page, button('Withdraw'));
  await expect(heading('Withdraw DORU')).toBeFocused();
  await tabTo(page, front('amount'));
  await page.keyboard.type('10,5');
  await tabTo(page, front('address'));
  // Four characters ten times make 40 hexadecimal digits, 42 characters with the "0x" in front.
  await page.keyboard.type(`0x${'7a3e'.repeat(10)}`);
  await press(page, front('confirm-withdrawal'));
  // This button belongs to the result, so reaching it shows that the withdrawal was taken.
  await press(page, front('result-to-wallet'));
});
