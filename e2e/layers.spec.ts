/*
 * Checks what lies above a page: dialogs, which take the focus and return it, and the floating
 * contact button, which must not cover what is read. The dialogs are opened by keyboard, so that
 * it is plain where the focus has to return. The button is judged by its measured place in the
 * window.
 */
import { expect, test } from './client';
import { signIn } from './steps';

test('what opens over the page takes the focus, has a name, and gives the focus back', async ({ page, service }) => {
  await signIn(page, service.address, 'plain');
  await page.getByRole('tab', { name: 'Account' }).click();

  const logOut = page.getByTestId('menu-item-logout');
  await logOut.focus();
  await page.keyboard.press('Enter');
  const question = page.getByRole('alertdialog', { name: 'Log out' });
  // The dialog itself has the focus, not one of its buttons, so its name and description can be
  // read out before anything is chosen.
  await expect(question).toBeFocused();
  await expect(question).toHaveAccessibleDescription(/log out/);
  await page.keyboard.press('Escape');
  await expect(logOut).toBeFocused();

  await page.getByTestId('menu-item-security').click();
  const everywhere = page.getByTestId('button-logout-all');
  await everywhere.focus();
  await page.keyboard.press('Enter');
  const sheet = page.getByRole('dialog', { name: 'Log out of all devices' });
  await expect(sheet).toBeFocused();
  await page.keyboard.press('Tab');
  // The first step inside leads to the button that changes nothing. Pressing it closes the sheet
  // as Escape closed the question above.
  await expect(page.getByTestId('cancel-logout-all')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(everywhere).toBeFocused();
});

test('no button floats over a form, and it comes back to where it was', async ({ page, service }) => {
  await signIn(page, service.address, 'plain');
  await page.getByRole('tab', { name: 'Account' }).click();
  const contact = page.getByTestId('button-contact');
  const place = await contact.boundingBox();
  await page.getByText('Edit information').click();
  await expect(contact).toBeHidden();
  await page.getByTestId('button-back').click();
  await expect(contact).toBeVisible();
  // Compared with the place measured before the form was opened. It is polled, since the button
  // may still be moving when it is visible again.
  await expect.poll(() => contact.boundingBox()).toEqual(place);
});

test('on a page that can be moved the contact button leans out of the window, beside all that is read', async ({
  page,
  service,
}) => {
  await signIn(page, service.address, 'plain');
  await page.getByRole('tab', { name: 'Account' }).click();
  const contact = page.getByTestId('button-contact');
  const zalo = page.getByRole('button', { name: 'Zalo' });
  const row = page.getByText('Transaction history');
  // No box gives 0, which fails where the button has to be far to the right.
  const left = async () => (await contact.boundingBox())?.x ?? 0;
  await expect.poll(left).toBeGreaterThan(340);
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 200);
  await page.waitForTimeout(300);
  // Looked at once and after a pause, not polled: scrolling must not have brought the button in.
  expect(await left()).toBeGreaterThan(340);
  await contact.click();
  await expect(zalo).toBeInViewport({ ratio: 1 });
  // The first press brought the choices wholly into the window; the second sends the button back
  // to its edge.
  await contact.click();
  await expect.poll(left).toBeGreaterThan(340);

  await row.click();
  await expect(page.getByText('You have no transactions')).toBeVisible();
  await expect.poll(left).toBeLessThan(300);
  // The empty list leaves room beside it, so here the button stands wholly inside the window.
  await expect(contact).toBeInViewport({ ratio: 1 });
});
