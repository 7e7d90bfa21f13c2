import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { profileKept } from '../../../core/account/userProfileSlice';
import { buildKeys } from '../../../foundation/config';
import ProfileTabScreen from './ProfileTabScreen';

it('lets testers find a person by the kit, and closes before the profile opens', async () => {
  const client = await startClient();
  client.store.dispatch(profileKept(structuredClone(client.signIn('lab4').profile)));
  jest.replaceProperty(buildKeys, 'TEST_ACCOUNT_PREFIXES', ['lab']);
  const { route } = openScreen(client, 'TabProfiles', ProfileTabScreen, undefined);
  expect(await screen.findAllByText('View profile')).toHaveLength(3);
  fireEvent.press(screen.getByLabelText('Search'));
  fireEvent.changeText(await screen.findByPlaceholderText('Search'), ' tsr4817k009902 ');
  fireEvent.press(screen.getByText('View profile'));
  expect(route()).toMatchObject({ name: 'ProfileDetailScreen', params: { item: { id: 9902 } } });
  expect(screen.queryByPlaceholderText('Search')).toBeNull();
});
