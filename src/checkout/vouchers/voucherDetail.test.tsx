/*
 * Opens the detail screen for a signed-in user with an id that is expected to find no voucher.
 */
import { screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import VoucherDetailScreen from './VoucherDetailScreen';

// The message is awaited first, because the route is read just once, without waiting.
it('the page of a voucher that is gone closes, and says why', async () => {
  const client = await startClient();
  client.signIn('plain');
  const { route } = openScreen(client, 'VoucherDetailScreen', VoucherDetailScreen, { item: { id: 99999 } });
  await screen.findByText('Not found');
  expect(route()?.name).toBe('TabStack');
});
