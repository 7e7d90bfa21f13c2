import { expect, test } from './client';
import { signIn } from './steps';

test('what opens over the page takes the focus, has a name, and gives the focus back', async ({ page, service }) => {
  await signIn(page, service.address, 'plain');
  await page.getByRole('tab', { name: 'Account' }).click();

  const logOut = page.getByTestId('menu-item-logout');
  await logOut.focus();
  await page.keyboard.press('Enter');
  const question = page.getByRole('alertdialog', { name: 'Log out' });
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
  expect(await contact.boundingBox()).toEqual(place);
});

test('a floating button makes way for what is read, and is there again on the way back', async ({ page, service }) => {
  await signIn(page, service.address, 'plain');
  await page.getByRole('tab', { name: 'Account' }).click();
  const floating = page.getByTestId('button-contact').locator('..');
  const scroll = async (distance: number) => {
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, distance);
  };
  await expect(floating).toHaveCSS('opacity', '1');
  await scroll(200);
  await expect(floating).toHaveCSS('opacity', '0');
  await scroll(-60);
  await expect(floating).toHaveCSS('opacity', '1');
  await scroll(200);
  await expect(floating).toHaveCSS('opacity', '0');
  await page.getByTestId('button-contact').focus();
  await expect(floating).toHaveCSS('opacity', '1');
});
