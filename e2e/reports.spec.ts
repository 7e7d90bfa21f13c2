import type { Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { enterCode, signIn } from './steps';

const back = (page: Page) => page.getByRole('button', { name: 'Back' }).last().click();
const report = (page: Page) => page.getByTestId('report');
const heading = (page: Page, name: string) => report(page).getByRole('heading', { name, exact: true });

/** From the home page; cards further to the right are loaded as somebody gets there. */
async function openCard(page: Page, name: string): Promise<void> {
  const strip = page.getByTestId('report-strip');
  const card = strip.getByRole('button', { name: `${name}, ` });
  await expect(async () => {
    await strip.evaluate((row) => row.scrollBy(400, 0));
    await expect(card.first()).toBeAttached({ timeout: 300 });
  }).toPass();
  await card.first().click();
}

test('a report, one of its results, a gene of it, and back to the same place', async ({ page, service }) => {
  await signIn(page, service.address, 'lab');
  await openCard(page, 'Nutrition');
  await expect(heading(page, 'Nutrition')).toBeVisible();
  await expectAccessible(page);

  await report(page).hover();
  await page.mouse.wheel(0, 600);
  await page.getByTestId('contents-button').click();
  await page.getByTestId('contents').getByText('Vitamin D').click();
  await expect(page.getByTestId('contents')).toBeHidden();
  const result = report(page).getByRole('button', { name: /Vitamin D/ });
  await expect(result).toBeInViewport();

  await result.click();
  await expect(page.getByTestId('result')).toContainText('Vitamin D');
  await expectAccessible(page);
  await page.getByText('Show list of genes').click();
  const gene = page.getByRole('button', { name: /^GC/ });
  await gene.click();
  await expect(page.getByTestId('gene')).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('gene')).toBeHidden();
  await back(page);
  await expect(gene).toBeHidden();
  await page.goBack();
  await expect(result).toBeInViewport();
});

test('found variants are told with their genes', async ({ page, service }) => {
  await signIn(page, service.address, 'lab');
  await openCard(page, 'Inherited cancers');
  await expect(report(page)).toBeVisible();
  await report(page).getByText('Breast cancer').first().click();
  await expect(page.getByText('BRCA1').first()).toBeVisible();
  await expectAccessible(page);
  await back(page);
  await expect(report(page)).toBeVisible();
});

test('a combined report ends with the risk of a stroke, which opens as a report of its own', async ({
  page,
  service,
}) => {
  await signIn(page, service.address, 'lab');
  await openCard(page, 'Whole life');
  await expect(heading(page, 'Whole life')).toBeVisible();
  await report(page).hover();
  await page.mouse.wheel(0, 600);
  await page.getByTestId('contents-button').click();
  await page.getByTestId('contents').getByText('T-Vaso').click();
  await page.getByTestId('stroke-overview').click();
  await expect(heading(page, 'Whole life')).toBeHidden();
  await expect(page.getByText('4.5').last()).toBeVisible();
});

test('the PDF goes to a new address after the right code only', async ({ page, service }) => {
  await signIn(page, service.address, 'lab');
  await openCard(page, 'Nutrition');
  await page.getByText('Request PDF report').click();
  await page.getByTestId('pdf-sheet').getByText('an@example.com').click();
  await page.getByTestId('input-email').fill('an.le@example.com');
  await page.getByTestId('update-detail').click();
  await page.getByTestId('submit-pdf').click();
  await enterCode(page, '000000');
  await expect(page.getByRole('alertdialog')).toContainText('The code is wrong.');
  await page.getByText('OK', { exact: true }).click();

  // The address that was typed is still there
  await page.getByText('Request PDF report').click();
  await expect(page.getByTestId('pdf-sheet')).toContainText('an.le@example.com');
  await page.getByTestId('submit-pdf').click();
  await enterCode(page);
  const sent = page.getByTestId('pdf-sent');
  await expect(sent).toContainText('an.le@example.com');
  await page.getByTestId('back-to-report').click();
  await expect(sent).toBeHidden();
  await expect(heading(page, 'Nutrition')).toBeVisible();
});

test('a report that is being updated says so and closes', async ({ page, service }) => {
  const body = { message: 'Report is being updated' };
  service.world.rules.push({ path: '/api/v1/test-report/501', status: 400, body });
  await signIn(page, service.address, 'lab');
  await openCard(page, 'Nutrition');
  await expect(page.getByRole('alertdialog')).toContainText('Report is being updated');
  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByTestId('report-strip')).toBeVisible();
  service.world.rules.length = 0;
  await openCard(page, 'Nutrition');
  await expect(heading(page, 'Nutrition')).toBeVisible();
});

test('without a connection an open report can be read, and another one waits for it', async ({
  page,
  context,
  service,
}) => {
  await signIn(page, service.address, 'lab');
  await openCard(page, 'Nutrition');
  await expect(heading(page, 'Nutrition')).toBeVisible();
  await context.setOffline(true);
  await report(page).hover();
  await page.mouse.wheel(0, 900);
  await expect(report(page).getByRole('button', { name: /Vitamin D/ })).toBeAttached();
  await back(page);
  await openCard(page, 'Inherited cancers');
  await expect(page.getByRole('alert').filter({ hasText: 'Please check your internet connection' })).toBeVisible();
  await context.setOffline(false);
  await expect(heading(page, 'Inherited cancers')).toBeVisible();

  // Neither its data nor its script is there
  await back(page);
  await context.setOffline(true);
  await openCard(page, 'Digestive cancers');
  await expect(page.getByRole('button', { name: 'Please check your internet connection' })).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByTestId('verdict-positive')).toBeVisible();
});

test('a report told trait by trait, with its tabs, in Vietnamese', async ({ page, service }) => {
  await signIn(page, service.address, 'lab4', 'vi');
  await openCard(page, 'Dinh dưỡng');
  const traits = page.getByRole('tab', { name: 'Đặc điểm' });
  await traits.click();
  await expect(page.getByTestId(/^trait-/).first()).toBeInViewport();
  await expect(traits).toHaveAttribute('aria-selected', 'true');
});
