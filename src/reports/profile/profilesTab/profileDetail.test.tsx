import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import ProfileDetailScreen from './ProfileDetailScreen';

it('has the reports of somebody whose profile was opened from the home page', async () => {
  const client = await startClient();
  client.signIn('lab4');
  client.service.world.rules.push({ path: '/api/v3/customers/', status: 500, times: 1 });
  openScreen(client, 'ProfileDetailScreen', ProfileDetailScreen, { item: { id: 9902 } });
  // Nobody knows yet: that is not "none"
  fireEvent.press(await screen.findByTestId('try-again', { includeHiddenElements: true }));
  expect(await screen.findByText('Whole life', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByText('0 reports', { includeHiddenElements: true })).toBeNull();
});

it.each([
  ['a list without reports says so', [], '0 reports'],
  ['a list that does not tell of the reports does not say that there are none', undefined, 'Result not available'],
])('%s', async (_, test_reports, text) => {
  const client = await startClient();
  client.signIn('lab4');
  const results = [{ id: 9902, name: 'Bảo', test_reports }];
  client.service.world.rules.push({ path: '/api/v3/customers/', status: 200, body: { results, links: {} } });
  openScreen(client, 'ProfileDetailScreen', ProfileDetailScreen, { item: { id: 9902 } });
  expect(await screen.findByText(text, { includeHiddenElements: true })).toBeTruthy();
});
