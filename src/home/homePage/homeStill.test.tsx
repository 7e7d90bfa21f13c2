import { act, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { loadHome } from '../../core/account/homeLoad';
import { outdate } from '../../core/request/loads';
import { actionHomeLoaded } from '../../core/store/sharedActions';
import { isUserKnown } from './conditions';
import HomeHeader from './HomeHeader';

const Cards = () => <HomeHeader>{null}</HomeHeader>;

it('on a slow line a card waits for all that may come above it', async () => {
  const client = await startClient();
  client.signIn('full');
  client.service.world.rules.push({ path: '/api/v2/survey/', delay: 300 });
  openScreen(client, 'TabHome', Cards);
  const loaded = loadHome();
  await until(() => isUserKnown(client.store.getState()));
  // As when nobody can wait any longer
  act(() => void client.store.dispatch(actionHomeLoaded({ hasSessions: false })));
  expect(await screen.findByText('Lê Hoài An')).toBeVisible();
  expect(screen.queryByTestId('pick-up')).toBeNull();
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
