import type { Page } from '@playwright/test';
import { expect, test } from './client';
import { signIn } from './steps';

async function openProject(page: Page, title: string) {
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('VelunorDAO').click();
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByTestId('input-search-project').fill(title);
  await page.getByRole('button', { name: title }).click();
  await expect(page.getByTestId('project').getByRole('heading', { name: title })).toBeVisible();
}

/** As far as the choice of how to pay. */
async function pledge(page: Page, amount: string, currency = 'USD') {
  await page.getByTestId('join-project').click();
  await page.getByTestId('role-3').click();
  if (currency !== 'USD') {
    await page.getByTestId('choose-currency').click();
    await page.getByText('Crypto', { exact: true }).click();
    await page.getByTestId(`currency-${currency}`).click();
  }
  await page.getByTestId('input-amount').fill(amount);
  await page.getByTestId('go-on').click();
  await page.getByTestId('input-name').fill('Lê Hoài An');
  await page.getByTestId('input-address').fill('0x7a3e5c1f90b24d68a1c7e0f2953b8d46c07f1e2a');
  await page.getByTestId('go-on').click();
}

const gateway = (page: Page, button: string) => page.frameLocator('iframe').getByRole('button', { name: button });

test('a contribution is given up, begun anew, paid by card, and makes a member', async ({
  page,
  service: { address, world },
}) => {
  await signIn(page, address, 'full');
  await openProject(page, 'A safer start with gout medicine');
  await pledge(page, '150.5');
  await page.getByTestId('method-CREDIT_DEBIT_CARD').click();
  await page.getByTestId('contribute').click();
  await page.getByTestId('cancel-payment').click();
  await page.getByTestId('confirm-cancel').click();
  // The form is as it was
  await expect(page.getByTestId('input-name')).toHaveValue('Lê Hoài An');

  await page.getByTestId('go-on').click();
  await page.getByTestId('contribute').click();
  await expect(gateway(page, 'Pay').first()).toBeVisible();
  // Left open, it is gone on with from the project
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('join-project').click();
  await gateway(page, 'Pay').first().click();
  await expect(page.getByText('Joining successful!')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByTestId('your-contribution')).toContainText('$150.50');
  await expect(page.getByTestId('join-project')).toBeHidden();
  const sent = world.requests.filter(({ method, path }) => method === 'POST' && path.endsWith('/contributions/'));
  expect(sent.map(({ body }) => (body as { amount: string }).amount)).toEqual(['150.5', '150.5']);
});

test('a gateway that tells nothing is asked about; a transfer shows the exact amount', async ({
  page,
  service: { address },
}) => {
  await signIn(page, address, 'full');
  await openProject(page, 'Sleep and the night shift');
  await pledge(page, '0.25', 'BNB');
  await page.getByTestId('method-Crypto').click();
  await page.getByTestId('contribute').click();
  await gateway(page, 'Pay').first().click();
  await expect(page.getByText('Joining successful!')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByTestId('your-contribution')).toContainText('$150');

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('input-search-project').fill('Old results');
  await page.getByRole('button', { name: 'Old results, second look' }).click();
  await pledge(page, '1500.5');
  await page.getByTestId('method-ALL_BANK_TRANSFER').click();
  await page.getByTestId('contribute').click();
  await expect(page.getByTestId('transfer')).toContainText('1.500,5 USD');
  await page.getByTestId('see-own-projects').click();
  await expect(page.getByTestId('projects-0')).toContainText('Breast cancer genes in Vietnam');
});

test('somebody asks to join as an investor', async ({ page, service: { address, world } }) => {
  await signIn(page, address, 'full');
  await openProject(page, 'A safer start with gout medicine');
  await page.getByTestId('join-1').click();
  await page.getByTestId('send-request').click();
  await expect(page.getByText('Please do not leave this field blank')).toHaveCount(3);
  await page.getByTestId('input-name').fill('Lê Hoài An');
  await page.getByTestId('input-email').fill('an@example.com');
  await page.getByTestId('input-organization').fill('Example Fund');
  await page.getByTestId('send-request').click();
  await expect(page.getByTestId('joined')).toContainText('Joining request sent!');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByText('Joining request sent!')).toBeVisible();
  await expect(page.getByTestId('join-project')).toBeHidden();
  expect(world.requests.find(({ path }) => path.endsWith('/members/'))?.body).toMatchObject({
    organization: 'Example Fund',
    project_role: 21,
  });
});
