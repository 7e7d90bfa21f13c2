import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { dismissPopup } from '../../foundation/popup';
import JoinRequestScreen from './JoinRequestScreen';

afterEach(() => act(dismissPopup));

it('tells that a request has been sent although its answer was lost', async () => {
  const client = await startClient();
  client.signIn('full');
  client.service.world.rules.push({ method: 'POST', path: '/api/v1/dao/projects/2/members/', losesAnswer: true });
  openScreen(client, 'RequestJoinDaoScreen', JoinRequestScreen, {
    role: { id: 21, role: { type: 1 } },
    daoDetail: { id: 2, title: 'A safer start with gout medicine' },
  });
  fireEvent.changeText(screen.getByTestId('input-name'), 'An');
  fireEvent.changeText(screen.getByTestId('input-email'), 'an@example.com');
  fireEvent.changeText(screen.getByTestId('input-organization'), 'Example Fund');
  fireEvent.press(screen.getByTestId('send-request'));
  await screen.findByText('Joining request sent!');
});
