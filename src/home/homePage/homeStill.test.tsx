import { act, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { loadHome } from '../../core/account/homeLoad';
import { outdate } from '../../core/request/loads';
import { setTransport } from '../../core/request/send';
import { actionHomeLoaded } from '../../core/store/sharedActions';
import { isUserKnown } from './conditions';
import HomeHeader from './HomeHeader';

// However slow the machine is
jest.mock('../../components/loading/useIsLate', () => ({ useIsLate: () => false }));

const Cards = () => <HomeHeader>{null}</HomeHeader>;

it('on a slow line a card waits for all that may come above it', async () => {
  const client = await startClient();
  client.signIn('full');
  let answer: () => void = () => undefined;
  const survey = new Promise<void>((resolve) => {
    answer = resolve;
  });
  setTransport(async (address, init) => {
    if (address.includes('/api/v2/survey/')) await survey;
    return client.service.handle(new Request(new URL(address, 'http://service.test'), init));
  });
  openScreen(client, 'TabHome', Cards);
  const loaded = loadHome();
  await until(() => isUserKnown(client.store.getState()));
  // As when nobody can wait any longer
  act(() => void client.store.dispatch(actionHomeLoaded({ hasSessions: false })));
  expect(await screen.findByText('Lê Hoài An')).toBeVisible();
  expect(screen.queryByTestId('pick-up')).toBeNull();
  answer();
  await act(() => loaded);
  expect(await screen.findByText('Your habits')).toBeVisible();
  expect(screen.getByTestId('pick-up')).toBeVisible();
});

it('what has been booked since the page was loaded has its place at the next visit', async () => {
  const client = await startClient();
  const { appointments } = client.signIn('full').bookings;
  const booked = appointments.splice(0);
  await loadHome();
  openScreen(client, 'TabHome', Cards);
  const places = () => client.store.getState().userprofile.lastHome?.booked?.length;
  expect(places()).toBe(0);
  appointments.push(...booked);
  act(() => outdate('sessions'));
  await waitFor(() => expect(places()).toBeGreaterThan(0));
});
