import type { Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { enterMode, front, goBack, tab, untilStored } from './steps';

const amountsIn = async (page: Page) => {
  const texts = await front(page, 'revenue-row').allInnerTexts();
  return texts.map((text) => Number(/([\d.]+) đ/.exec(text)?.[1]?.replaceAll('.', '') ?? 0));
};
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const money = (amount: number) => `${String(amount).replace(/\B(?=(\d{3})+$)/g, '.')} đ`;

test('a manager of a partner bank goes from the branch down to one lead; the revenue adds up', async ({
  page,
  service: { address },
}) => {
  await enterMode(page, address, 'boss');
  await expectAccessible(page);
  await front(page, 'detail-CLICK_VIEW_DETAIL_CORPORATE_REVENUE').click();
  await expect(front(page, 'revenue-row')).toHaveCount(3);
  const departments = await amountsIn(page);
  await expect(page.getByText(money(sum(departments))).filter({ visible: true })).toBeVisible();
  await expectAccessible(page);

  await front(page, 'revenue-row').first().click();
  await expect.poll(async () => sum(await amountsIn(page))).toBe(departments[0]);
  const advocates = await amountsIn(page);

  await front(page, 'revenue-row').first().click();
  await front(page, 'detail-CLICK_VIEW_DETAIL_PERSONAL_REVENUE').click();
  await expect(front(page, 'open-hierarchy')).toHaveCount(0);
  await expect.poll(async () => sum(await amountsIn(page))).toBe(advocates[0]);

  await goBack(page);
  await goBack(page);
  await goBack(page);
  await expect(front(page, 'revenue-row')).toHaveCount(3);
  await front(page, 'open-hierarchy').click();
  await page.getByTestId('open-unit-81').click();
  await page.getByTestId('open-unit-812').click();
  await page.getByTestId('unit-3205').click();
  await expect(page.getByText('Đoàn Khánh Vy').filter({ visible: true }).first()).toBeVisible();
});

test('a manager has two pages, and exports what is shown', async ({ page, service: { address, world } }) => {
  await enterMode(page, address, 'mgr');
  await page.getByText('My data').click();
  await front(page, 'export-personal').click();
  await front(page, 'segment-1').click();
  // One stop of the Tab key in each month, and arrows from there: up and down by a week
  const stop = page.locator('[data-testid^="day_"]:not([tabindex="-1"])').last();
  await stop.focus();
  await page.keyboard.press('ArrowDown');
  await expect(stop).not.toBeFocused();
  await page.keyboard.press('ArrowUp');
  await expect(stop).toBeFocused();
  await front(page, 'segment-0').click();
  await front(page, 'preset-3').click();
  await front(page, 'calendar_list_button_export').click();
  await expect(page.getByText(/Report will be sent to mgr@example.com/)).toBeVisible();
  const sent = world.requests.filter(({ path }) => path.endsWith('/export-excel/')).map(({ path }) => path);
  expect(sent).toEqual(['/api/v3/advocate-admin/34/export-excel/']);
  await page.getByTestId('cancel-check-email').click();
  await page.getByText('Corporate data').click();
  await front(page, 'managed-branch').click();
  await page.getByTestId('organization-72').click();
  await expect(front(page, 'managed-branch')).toContainText('District 7');
});

test('a supporter sees the branch without earnings, and leaves the mode again', async ({
  page,
  service: { address },
}) => {
  await enterMode(page, address, 'sup', 'support');
  await expect(front(page, 'managed-branch')).toContainText('District 1');
  await expect(page.getByText('Total Revenue').first()).toBeVisible();
  await expect(page.getByText(/earnings/i).filter({ visible: true })).toHaveCount(0);
  await tab(page, 'Shop').click();
  await front(page, 'cart-icon').click();
  await page.getByTestId('not-accessible-ok').click();
  await tab(page, 'Account').click();
  await page.getByText('Advocate', { exact: true }).first().click();
  await front(page, 'switch-support').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('an advocate of a partner bank sees what each month brought, and changes branch', async ({
  page,
  service: { address, world },
}) => {
  await enterMode(page, address, 'bank');
  await expect(page.getByText('Service tracking')).toBeAttached();
  await front(page, 'detail-CLICK_VIEW_DETAIL_PERSONAL_EARNING').click();
  // The month before: this one may just have begun
  await front(page, 'earning-detail').last().click();
  await expect(page.getByText('Payment amount').first()).toBeVisible();
  await goBack(page);
  await goBack(page);
  await tab(page, 'Account').click();
  await page.getByText('Advocate', { exact: true }).first().click();
  await page.getByText('Account information').click();
  await front(page, 'information-employee_title').click();
  await expect(page.getByTestId('input-value')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('input-value')).toHaveCount(0);
  await front(page, 'information-branch').click();
  await front(page, 'unit-81').click();
  await front(page, 'unit-8200').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(front(page, 'information-branch')).toContainText('Bến Thành');
  expect(world.find('bank')?.profile.affiliator?.branch?.name).toBe('Bến Thành');
});

test('an advocate orders for a lead, who can pay by transfer', async ({ page, service: { address, world } }) => {
  await enterMode(page, address, 'adv');
  await tab(page, 'Shop').click();
  await front(page, 'item-201').click();
  await front(page, 'button-buy').click();
  await page.getByTestId('cart-checkout').click();
  await front(page, 'select-lead').click();
  await expectAccessible(page);
  await front(page, 'input-search').fill('thanh');
  await page.getByText('Võ Thanh Tâm').click();
  // The phone ends the client while she looks something up
  await untilStored(page, /"lead":\{.*"contact_name":"Võ Thanh Tâm"/);
  await page.reload();
  await tab(page, 'Shop').click();
  await front(page, 'cart-icon').click();
  await page.getByTestId('cart-checkout').click();
  await expect(front(page, 'chosen-lead')).toContainText('Võ Thanh Tâm');
  await front(page, 'create-payment-order').click();
  await page.getByTestId('order-transfer').click();
  const narrative = await page.getByText(/^TESSARON AF\d+$/).innerText();
  const [order] = world.leads.find(({ person }) => person.name === 'Võ Thanh Tâm')?.orders ?? [];
  expect(narrative).toBe(`TESSARON AF${order?.id}`);
  await goBack(page);
  await expect(tab(page, 'Shop')).toHaveAttribute('aria-selected', 'true');
});
