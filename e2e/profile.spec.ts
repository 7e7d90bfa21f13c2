import type { Page } from '@playwright/test';
import type { World } from '../service/world';
import { expect, test } from './client';
import { enterCode, signIn } from './steps';

const PROFILE = '/api/v1/user-profile/';
const refusal = { status: 400, body: { message: { detail: 'Try again tomorrow' } }, times: 1 };

const alert = (page: Page) => page.getByRole('alertdialog');
const pressOk = (page: Page) => page.getByText('OK', { exact: true }).click();
const save = (page: Page) => page.getByTestId('right_item_0');

const changes = (world: World) => world.requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);

async function chooseSingapore(page: Page): Promise<void> {
  await page.getByTestId('button-dial-code').click();
  await page.getByTestId('input-search-country').fill('singa');
  await page.getByText('Singapore').click();
}

async function openFromAccount(page: Page, address: string, row: string, name = 'plain'): Promise<void> {
  await signIn(page, address, name);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText(row, { exact: true }).click();
}

test('personal data is saved, and refused without a loss', async ({ page, service: { address, world } }) => {
  await openFromAccount(page, address, 'Edit information');
  await expect(page.getByText('(+84) 901234567')).toBeVisible();
  const name = page.getByTestId('input-fullname');
  await name.fill('  ');
  await expect(page.getByText('Full name is required.')).toBeVisible();
  await expect(save(page)).toBeDisabled();
  await name.fill('Nguyễn Minh Anh Thư');

  // From 14 March 1991, with keys and by a click
  await page.getByTestId('input-birthday').click();
  await page.getByTestId('wheel-month').press('ArrowDown');
  await page.getByTestId('wheel-year').getByText('1990').click();
  await page.getByTestId('confirm-date').click();
  await expect(page.getByTestId('input-birthday')).toHaveText('14/04/1990');

  await page.getByTestId('gender-3').click();
  await chooseSingapore(page);
  await page.getByTestId('input-phone').fill('081234567');

  world.rules.push({ path: PROFILE, method: 'PATCH', ...refusal });
  await save(page).click();
  await expect(alert(page)).toContainText('Try again tomorrow');
  await pressOk(page);
  await expect(name).toHaveValue('Nguyễn Minh Anh Thư');
  await expect(page.getByTestId('button-dial-code')).toContainText('+65');

  await save(page).click();
  await expect(alert(page)).toContainText('Info updated successfully!');
  await pressOk(page);
  await expect(page.getByTestId('account-name')).toHaveText('Nguyễn Minh Anh Thư');
  expect(changes(world)[1]).toEqual({
    name: 'Nguyễn Minh Anh Thư',
    gender: 3,
    dob: '14/04/1990',
    contact_phone: '+6581234567',
  });
});

test('a new picture shows at once; one that is too large is refused', async ({ page, service: { address, world } }) => {
  await openFromAccount(page, address, 'Edit information');
  const choose = async (buffer: Buffer) => {
    await page.getByTestId('change-avatar').click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('choose-photo').click();
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
    await page.getByText('Yes', { exact: true }).click();
  };
  // Not the drawing that stands there for whoever has none
  const picture = page.getByTestId('avatar').locator('img:not([src*="/assets/"])');
  const photo = await page.screenshot();

  await choose(Buffer.concat([photo, Buffer.alloc(5_000_000)]));
  await expect(alert(page)).toContainText('The picture is larger than 5 MB.');
  await pressOk(page);
  await expect(picture).toHaveCount(0);

  await page.getByTestId('input-address').fill('12 Lý Tự Trọng');
  await choose(photo);
  await expect(picture).toBeVisible();
  await expect(page.getByTestId('input-address')).toHaveValue('12 Lý Tự Trọng');
  const [sent] = [...world.uploads.values()];
  expect([sent?.name, sent?.size]).toEqual(['avatar.png', photo.length]);
});

test('an address survives a lost connection', async ({ page, context, service: { address } }) => {
  await openFromAccount(page, address, 'Delivery address');
  const field = page.getByTestId('input-address');
  await page.getByTestId('save-address').click();
  await expect(page.getByText('Address is required.')).toBeVisible();
  await field.fill('12 Lý Tự Trọng, Quận 1');
  await context.setOffline(true);
  await page.getByTestId('save-address').click();
  await expect(alert(page)).toContainText('Please check your internet connection');
  await pressOk(page);
  await context.setOffline(false);
  await expect(field).toHaveValue('12 Lý Tự Trọng, Quận 1');
  await page.getByTestId('save-address').click();
  await expect(field).toBeHidden();
  await expect(page.getByText('12 Lý Tự Trọng, Quận 1')).toBeVisible();
});

test("a person's contact number changes with a code", async ({ page, service: { address, world } }) => {
  await page.clock.install();
  const account = world.find('rich');
  // Without an own number the row leads to where that is added
  Object.assign(account?.profile ?? {}, {
    contact_phone_country_code: '+84',
    contact_phone_national_number: '901234567',
  });
  await openFromAccount(page, address, 'Contact number', 'rich');
  const [person] = account?.people ?? [];
  await page.getByTestId(`edit-contact-${person?.id}`).click();
  const [number, submit] = [page.getByTestId('input-phone'), page.getByTestId('submit-contact-number')];
  await expect(number).toHaveValue('912345678');
  await expect(submit).toBeDisabled();

  await number.fill('0000');
  await submit.click();
  await expect(page.getByText('Invalid phone number')).toBeVisible();
  await number.fill('081234567');
  await chooseSingapore(page);
  await expect(page.getByTestId('button-dial-code')).toContainText('+65');
  await expect(number).toHaveValue('081234567');

  await submit.click();
  await expect(page.getByText(/Request new code in 0[12]:\d\d/)).toBeVisible();
  await enterCode(page, '000000');
  await expect(alert(page)).toContainText('The code is wrong.');
  await pressOk(page);
  await expect(page.getByTestId('input-otp')).toHaveValue('');
  await page.clock.fastForward('02:00');
  await page.getByText('Resend OTP').click();
  await expect(page.getByText(/Request new code in/)).toBeVisible();
  await enterCode(page);

  await expect(page.getByTestId('contact-updated')).toContainText('+84 912345678');
  await expect(page.getByTestId('contact-updated')).toContainText('+65 81234567');
  await page.getByText('Done', { exact: true }).click();
  await expect(page.getByText('6581234567')).toBeVisible();
  expect(person?.phone).toBe('+6581234567');
});
