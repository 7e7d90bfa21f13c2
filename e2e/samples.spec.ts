import type { Page } from '@playwright/test';
import { withCodeBeforeCamera } from './cameraFilm';
import { expect, test } from './client';
import { afterDoubleTap, enterAccount, signIn } from './steps';

const alert = (page: Page) => page.getByRole('alertdialog');
const closeAlert = (page: Page) => alert(page).getByText('Close', { exact: true }).click();
const pressNext = (page: Page) =>
  page.getByRole('button', { name: 'NEXT' }).and(page.getByTestId('button-next')).click();

async function fillBirthday(page: Page, day: string, month: string, year: string): Promise<void> {
  for (const [part, text] of Object.entries({ day, month, year })) await page.getByTestId(`input-${part}`).fill(text);
}

async function agree(page: Page): Promise<void> {
  const accept = page.getByTestId('button-accept-consent-form');
  await accept.click();
  await expect(page.getByText('Please check both boxes to continue.')).toBeVisible();
  await page.getByTestId('button-accept-consent').click();
  await page.getByTestId('button-accept-privacy-policy').click();
  await accept.click();
}

test('a kit is scanned and registered for oneself, and the home page follows its sample', async ({
  service: { address, world },
}) => {
  await withCodeBeforeCamera('TSR4817K930265', 'Code128', async (page) => {
    await signIn(page, address, 'fresh');
    await page.getByRole('tab', { name: 'Profiles' }).click();
    await page.getByTestId('button-add-profile').click();
    await expect(page.getByTestId('kit-accepted')).toContainText('TSR4817K930265', { timeout: 30_000 });
    await page.getByRole('button', { name: 'Myself' }).click();

    await page.getByTestId('input-fullname').fill('Võ Thanh Trúc');
    await fillBirthday(page, '31', '02', '1995');
    await page.getByTestId('gender-2').click();
    await page.getByTestId('input-phone').fill('0912345678');
    await pressNext(page);
    await expect(page.getByText('Please enter a valid date of birth')).toBeVisible();
    await fillBirthday(page, '5', '2', '1995');
    await afterDoubleTap(page);
    await pressNext(page);

    await page.getByRole('checkbox', { name: 'Diabetes' }).click();
    await pressNext(page);
    await agree(page);
    await page.getByTestId('input-address').fill('12 Lê Lợi');
    await page.getByTestId('update-contact-info').click();
    await expect(page.getByTestId('profile-item')).toContainText('TSR4817K930265');
    await page.getByRole('tab', { name: 'Home' }).click();
    await expect(page.getByRole('button', { name: /Diabetes/ }).first()).toContainText('Waiting for your sample');
    const registered = world.find('fresh');
    expect(
      registered?.people.map(({ name, tessaron_id, dob, tests }) => [name, tessaron_id, dob, tests.length]),
    ).toEqual([['Võ Thanh Trúc', 'TSR4817K930265', '05/02/1995', 2]]);
    expect(registered?.profile).toMatchObject({ name: 'Võ Thanh Trúc', dob: '05/02/1995' });
  });
});

test('a kit that can’t be used is refused in clear words; another is registered for a child', async ({
  page,
  service: { address, world },
}) => {
  await signIn(page, address, 'buyer');
  await page.getByRole('tab', { name: 'Profiles' }).click();
  await expect(page.getByTestId('profile-item').first()).toBeVisible();
  await page.getByTestId('button-add-profile').click();
  await page.getByRole('button', { name: 'Enter manually' }).click();
  const code = page.getByTestId('input-kit');
  const refusals = {
    TSR4817K009901: 'already been registered',
    TSR4817K930404: 'another order',
    TSR1: 'We don’t know kit ID',
  };
  for (const [kit, reason] of Object.entries(refusals)) {
    await code.fill(kit);
    await pressNext(page);
    await expect(alert(page)).toContainText(reason);
    await closeAlert(page);
    await expect(code).toHaveValue(kit);
    await expect(code).toBeFocused();
  }
  await code.fill(' tsr 4817 k930 266 ');
  await pressNext(page);
  await page.getByRole('button', { name: 'Others' }).click();
  await page.getByTestId('input-relationship').fill('Niece');
  await page.getByTestId('button-relationship').click();

  await page.getByTestId('input-fullname').fill('Trần Gia Mi');
  await fillBirthday(page, '01', '06', '2024');
  await page.getByTestId('gender-2').click();
  await page.getByTestId('input-phone').fill('912345678');
  await pressNext(page);
  // A package that goes with no others
  await page.getByRole('checkbox', { name: 'First years Plus' }).click();
  await page.getByRole('checkbox', { name: 'Autism' }).click();
  await expect(page.getByRole('checkbox', { name: 'First years Plus' })).not.toBeChecked();
  await pressNext(page);
  await agree(page);
  await expect
    .poll(() =>
      world
        .find('buyer')
        ?.people.at(-1)
        ?.tests.map(({ product }) => product),
    )
    .toEqual([2, 226]);
  const sent = world.requests.find(({ path, method }) => path === '/api/v1/customer/' && method === 'POST')?.body;
  expect(sent).toMatchObject({
    relationship: 9,
    other_relationship: 'Niece',
    dob: '01/06/2024',
    phone: '+84912345678',
  });
});

test('samples are picked up at home', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'buyer');
  await page.getByRole('button', { name: 'Ask Tessaron to come' }).click();
  await page.getByTestId('add-address').click();
  for (const level of ['province', 'district', 'ward']) {
    await page.getByTestId(`choose-${level}`).click();
    await page.getByRole('radio').first().click();
  }
  await page.getByTestId('input-street').fill('12 Lê Lợi');
  await page.getByTestId('confirm-address').click();
  await expect(page.getByTestId('pick-up-dialog')).toContainText('12 Lê Lợi, ');
  await page.getByTestId('send-pick-up').click();
  await expect(page.getByText('Request sent successfully!')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByTestId('pick-up')).toBeHidden();
  expect(world.requests.find(({ path }) => path.endsWith('/sample-collection-requests/'))?.body).toMatchObject({
    method: 2,
    tessaron_ids: ['TSR4817K009906'],
    customer_address: '12 Lê Lợi',
  });
});

test('after an order of two tests it is told who they are for, once', async ({ page, service: { address, world } }) => {
  const payment = world.find('buyer')?.payments.find(({ items }) => items.length === 2);
  const link = `${address}/?action_type=22&payment_request_id=${payment?.id}`;
  await enterAccount(page, link, 'buyer');
  const submit = page.getByTestId('button-submit');
  await submit.click();
  await expect(page.getByText('Full name is required.')).toHaveCount(2);

  await page.getByTestId('address-ward').click();
  await page.getByText('Hà Nội').click();
  await page.getByText('Phường Ba Đình').click();
  await page.getByTestId('input-address').fill('12 Lê Lợi');
  for (const [place, name] of ['Trần Quốc Bảo', 'Trần Gia Bin'].entries()) {
    const person = page.getByTestId('tested-person').nth(place);
    await person.getByTestId('input-name').fill(name);
    await person.getByTestId('input-birthday').click();
    await page
      .getByTestId('wheel-year')
      .getByText(place ? '2020' : '1984')
      .first()
      .click();
    await page.getByTestId('confirm-date').click();
    await person.getByTestId('gender-1').click();
  }
  await submit.click();
  await expect(page.getByText('Tessaron has received your information')).toBeVisible();
  expect(payment?.personInfos?.tessaronan_infos.map(({ name }) => name)).toEqual(['Trần Quốc Bảo', 'Trần Gia Bin']);
  await page.getByRole('button', { name: 'Back' }).click();
  await page.goto(link);
  await expect(page.getByText('Submitted', { exact: true })).toBeVisible();
  await expect(page.getByTestId('input-name').first()).not.toBeEditable();
});
