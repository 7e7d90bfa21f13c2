import { expect, test } from './client';
import { enterAccount, signIn } from './steps';

test('a family’s profiles lead to their genetic data and reports', async ({ page, service: { address } }) => {
  await signIn(page, address, 'lab4');
  await page.getByRole('tab', { name: 'Profiles' }).click();
  const bao = page.getByTestId('profile-card').filter({ hasText: 'TSR4817K009902' });
  await expect(bao).toContainText('Sleep will be issued in');
  await expect(page.getByTestId('tracking-card').filter({ hasText: 'TSR4817K009905' })).toContainText('Step 3/9');

  await bao.getByRole('button', { name: 'View profile' }).click();
  await expect(page.getByText('Vitamins and minerals').filter({ visible: true })).toBeVisible();
  await page.getByRole('tab', { name: 'Reports' }).click();
  await expect(page.getByRole('button', { name: /^Whole life/ })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(bao).toBeVisible();
});

test('from a trait one goes on to others, and comes back with one press', async ({ page, service }) => {
  await enterAccount(page, `${service.address}/?action_type=4&id=507&service_type=1&score_mapper_id=80`, 'lab4');
  const report = page.getByTestId(/^trait-\d+$/);
  await report.first().click();
  const trait = page.getByTestId('trait');
  await expect(trait.getByText('Genetic analysis')).toBeAttached();
  const seen = new Set<string>();
  for (let step = 0; step < 5; step += 1) {
    const next = trait.getByTestId(/^trait-\d+$/).nth(step % 2);
    const name = (await next.innerText()).split('\n')[0] ?? '';
    seen.add(name);
    await next.click();
    await expect(trait.getByRole('heading', { level: 1 })).toHaveText(name);
    await expect(page.getByTestId('loading-component')).toBeHidden();
  }
  expect(seen.size).toBeGreaterThan(1);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(trait.getByText('Genetic analysis')).toBeHidden();
  await expect(report.first()).toBeVisible();
});
