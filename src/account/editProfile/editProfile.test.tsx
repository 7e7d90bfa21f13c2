import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { profileKept } from '../../core/account/userProfileSlice';
import { dismissPopup } from '../../foundation/popup';
import EditProfileScreen from './EditProfileScreen';

const address = () => screen.getByTestId('input-address', { includeHiddenElements: true });

it('an emptied address comes back, and is told as changed only with something that was', async () => {
  const client = await startClient();
  const { profile } = client.signIn('plain');
  profile.address = '12 Lý Tự Trọng';
  client.store.dispatch(profileKept({ ...profile }));
  openScreen(client, 'EditProfileScreen', EditProfileScreen);
  const sent = () => client.service.world.requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);

  fireEvent.changeText(address(), '');
  fireEvent.press(screen.getByText('Save'));
  expect(address().props.value).toBe('12 Lý Tự Trọng');
  expect(sent()).toEqual([]);

  fireEvent.changeText(address(), '');
  fireEvent.changeText(screen.getByTestId('input-fullname'), 'Minh Anh');
  fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText('Info updated successfully!')).toBeOnTheScreen();
  expect(sent()).toEqual([expect.objectContaining({ name: 'Minh Anh', address: '12 Lý Tự Trọng' })]);
  await waitFor(() => expect(address().props.value).toBe('12 Lý Tự Trọng'));
  act(dismissPopup);
});

it('what was typed is there again after the end of the client, until somebody gives it up', async () => {
  const client = await startClient();
  const { profile } = client.signIn('plain');
  client.store.dispatch(profileKept(profile));
  const open = (running = client) => openScreen(running, 'EditProfileScreen', EditProfileScreen);
  open();
  fireEvent.changeText(address(), '12 Lý Tự Trọng');
  await client.persistor.flush();

  // Of the process that has ended no effect runs any more
  const next = await client.restart();
  next.store.dispatch(profileKept({ ...profile, name: 'Told meanwhile' }));
  open(next);
  expect(address().props.value).toBe('12 Lý Tự Trọng');
  expect(screen.getByTestId('input-fullname').props.value).toBe('Told meanwhile');
  screen.unmount();
  open(next);
  expect(address().props.value).toBe(profile.address ?? '');
});
