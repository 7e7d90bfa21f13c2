import { screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import ProjectScreen from './ProjectScreen';

it('the page of a project that is gone closes, and says why', async () => {
  const client = await startClient();
  client.signIn('many');
  const { isOpen } = openScreen(client, 'DaoDetailScreen', ProjectScreen, { daoDetail: { id: 99999 }, fromNoti: true });
  await screen.findByText('Not found');
  expect(isOpen()).toBe(false);
});
