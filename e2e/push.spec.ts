import { expect, test } from './client';
import { signIn } from './steps';

/** After all that the home page loads first. */

const news = (data: object) => ({ notification: { title: 'Your voucher', body: 'Save on your next test' }, data });

test('a message shows over the screen, and a tap opens its target', async ({ page, request, service }) => {
  await signIn(page, service.address, 'rich');
  const push = (data: object) => request.post('/__push', { data: { account: 'rich', ...news(data) } });
  const send = async (data: object) => (await (await push(data)).json()).reached;
  await expect.poll(() => send({ action_type: '4', voucher_id: 901 })).toBe(1);
  await page.getByRole('button', { name: 'Your voucher' }).click();
  // The voucher covers the tabs
  await expect(page.getByRole('tablist')).toBeHidden();
  await expect(page.getByText('Your voucher')).toBeHidden();
});

test('after a sign-out no message of the former user arrives', async ({ page, request, service }) => {
  await signIn(page, service.address, 'rich');
  const { pushTokens } = service.world.find('rich') ?? { pushTokens: new Set() };
  await expect.poll(() => pushTokens.size).toBe(1);
  const [token = ''] = pushTokens;
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Log out').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(page.getByTestId('sign-in')).toBeVisible();
  // As if the service had not heard of it
  pushTokens.add(token);
  const push = () => request.post('/__push', { data: { account: 'rich', ...news({}) } });
  await expect.poll(async () => (await push()).json()).toEqual({ reached: 0 });
});
