import { screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import ProfileScreen from './ProfileScreen';

it.each([
  ['how many reports there are', 200, 1],
  ['no number that nobody knows', 500, 0],
])('tells %s', async (_, status, shown) => {
  const client = await startClient();
  client.signIn('buyer');
  if (status !== 200) client.service.world.rules.push({ path: '/api/v3/customers/preview-reports/', status });
  openScreen(client, 'TabProfiles', ProfileScreen, undefined);
  await screen.findByText('Trịnh Ngọc Ánh');
  expect(await screen.findAllByTestId('icon-list-view')).toHaveLength(1);
  if (shown) await screen.findByText('2 reports');
  else expect(screen.queryByText(/^\d+ reports?$/)).toBeNull();
});
