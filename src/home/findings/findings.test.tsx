import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { dismissPopup } from '../../foundation/popup';
import PersonalizedFindingsScreen from './PersonalizedFindingsScreen';

const FINDINGS = '/api/v1/personalized-finding/';
const chosen = () => screen.getByTestId('button-topic');

function choose(topic: string) {
  fireEvent.press(chosen());
  fireEvent.press(screen.getByRole('radio', { name: topic }));
}

const settled = () => waitFor(() => expect(screen.queryByTestId('loading-component')).not.toBeOnTheScreen());

it('shows the findings of the chosen topic; when they cannot be loaded the former one comes back', async () => {
  const client = await startClient();
  const { service } = client;
  client.signIn('full');
  openScreen(client, 'PersonalizedFindingsScreen', PersonalizedFindingsScreen);
  await settled();
  expect(service.world.requests.slice(0, 2).map(({ path }) => path)).toEqual([
    '/api/v1/personalized-finding-topic/',
    FINDINGS,
  ]);
  await waitFor(() => expect(service.world.requests.at(-1)?.query).toEqual({ page: '2' }));

  choose('Fitness');
  await waitFor(() => expect(chosen()).toHaveTextContent('Fitness'));
  expect(service.world.requests.at(-1)?.query).toEqual({ topic_id: '2' });

  service.world.rules.push({ path: FINDINGS, status: 500, times: 1 });
  choose('Nutrition');
  await screen.findByText('An error occurred');
  act(dismissPopup);
  await settled();
  expect(chosen()).toHaveTextContent('Fitness');
  expect(screen.queryByTestId('try-again')).toBeNull();
  expect(service.world.requests.slice(-2).map(({ query }) => query)).toEqual([{ topic_id: '1' }, { topic_id: '2' }]);
});
