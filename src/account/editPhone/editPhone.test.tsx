import { act, screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { settle } from '../../../testing/watchClient';
import { profileTold, reloadProfile } from '../../core/account/profile';
import EditPhoneScreen from './EditPhoneScreen';

it('is empty only for whoever has signed in without a number, too', async () => {
  const client = await startClient();
  client.signIn('fresh');
  await reloadProfile();
  openScreen(client, 'EditPhoneScreen', EditPhoneScreen);
  expect(await screen.findByTestId('empty-state')).toBeVisible();
  await act(async () => {
    profileTold({ phone: '+84901234567' });
    await settle();
  });
  expect(screen.getByText('+84901234567')).toBeVisible();
  expect(screen.queryByTestId('empty-state')).toBeNull();
});
