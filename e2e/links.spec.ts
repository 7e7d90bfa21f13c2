import type { Page } from '@playwright/test';
import { expect, test } from './client';
import { signIn } from './steps';

const signInAt = (page: Page, address: string) => signIn(page, address, 'rich', 'en');

test('a link waits for the sign-in, opens once, and leaves no trace in the address', async ({ page, service }) => {
  await signInAt(page, `${service.address}/?action_type=9999&organization_slug=an-binh&token=secret`);
  await expect(page.getByText('AdvocateRegisterScreen')).toBeVisible();
  expect(new URL(page.url()).search).toBe('');
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(page.getByText('AdvocateRegisterScreen')).toBeHidden();
});

test('in a wide window the address of the whole page is cleaned as well', async ({ page, service }) => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await page.goto(`${service.address}/?action_type=3&id=211&token=secret`);
  await expect(page.frameLocator('iframe').getByTestId('sign-in')).toBeVisible();
  expect(page.frames().map((frame) => new URL(frame.url()).search)).toEqual(['', '']);
});
