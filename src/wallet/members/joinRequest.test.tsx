import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { dismissPopup } from '../../foundation/popup';
import ProjectScreen from '../projectPage/ProjectScreen';
import JoinRequestScreen from './JoinRequestScreen';

afterEach(() => act(dismissPopup));

const PROJECT = '/api/v1/dao/projects/2/';

it.each([
  ['its answer was lost', { losesAnswer: true }],
  ['nothing can be read after it', { delay: 100 }],
])(
  'a request to join is told as sent, and not offered again, also when %s',
  async (_, rule: { losesAnswer?: boolean; delay?: number }) => {
    const client = await startClient();
    client.signIn('full');
    const { rules, requests } = client.service.world;
    const daoDetail = { id: 2, title: 'A safer start with gout medicine' };
    openScreen(client, 'DaoDetailScreen', ProjectScreen, { daoDetail }, { RequestJoinDaoScreen: JoinRequestScreen });
    await screen.findByTestId('join-project');
    act(() => NavigationHelper.navigate('RequestJoinDaoScreen', { role: { id: 21, role: { type: 1 } }, daoDetail }));
    rules.push({ method: 'POST', path: `${PROJECT}members/`, ...rule });
    fireEvent.changeText(screen.getByTestId('input-name'), 'An');
    fireEvent.changeText(screen.getByTestId('input-email'), 'an@example.com');
    fireEvent.changeText(screen.getByTestId('input-organization'), 'Example Fund');
    fireEvent.press(screen.getByTestId('send-request'));
    if (rule.delay) {
      await waitFor(() => expect(requests.some(({ method }) => method === 'POST')).toBe(true));
      rules.push({ method: 'GET', path: PROJECT, status: 500 });
    }
    await screen.findByText('Joining request sent!');
    act(dismissPopup);
    // The page below says the same
    await screen.findByText('Joining request sent!');
    expect(screen.queryByTestId('join-project')).toBeNull();
  },
);
