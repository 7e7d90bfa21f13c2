import { configure, render, screen, waitFor } from '@testing-library/react-native';
import { startClient } from '../../../testing/startClient';
import HeldSession from './HeldSession';

// A busy machine needs longer than the usual second
configure({ asyncUtilTimeout: 10_000 });

it('is held no longer once its time has passed under the open page', async () => {
  const { service, signIn } = await startClient();
  signIn('rich');
  service.world.rules.push({
    path: '/api/v1/pending-consultation-appointment/',
    status: 200,
    body: { expired_count_time: 900 },
  });
  render(<HeldSession payment={{ id: 1, pending_appointment: 5 }} />);
  await screen.findByText(/^Held for you until \d/);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 901_000);
  await waitFor(() => expect(screen.queryByTestId('held-item-1')).toBeNull());
  clock.mockRestore();
});
