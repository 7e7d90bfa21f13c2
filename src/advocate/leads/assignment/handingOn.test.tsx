import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { profileKept } from '../../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../../core/advocate/advocateSlice';
import { navigationRef } from '../../../core/navigation/NavigationHelper';
import NonActiveLeadScreen from './NonActiveLeadScreen';
import SelectAdvocateAssign from './SelectAdvocateAssign';

const ASSIGN = '/api/v3/advocate-admin/32/assign-leads/';

async function pickOne() {
  const client = await startClient();
  client.store.dispatch(profileKept(structuredClone(client.signIn('boss').profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true, managedBranch: { id: 81 } }));
  openScreen(client, 'NonActiveLeadScreen', NonActiveLeadScreen, { isSelect: true }, { SelectAdvocateAssign });
  const rows = await screen.findAllByTestId('lead-row');
  const groups = screen.getAllByTestId('holder-group').map((group) => within(group).getAllByTestId('lead-row'));
  // The only one of its holder
  const [row] = groups.find(({ length }) => length === 1) ?? [];
  act(() => fireEvent.press(row as never));
  act(() => fireEvent.press(screen.getByTestId('select-picked')));
  const advocates = await screen.findAllByTestId('advocate-row');
  act(() => fireEvent.press(advocates[0] as never));
  const sent = () => client.service.world.requests.filter(({ path }) => path === ASSIGN);
  return { ...client, sent, count: rows.length, groups: groups.length };
}

test('leads go only to an advocate who is still in sight', async () => {
  const { sent } = await pickOne();
  expect(screen.getByTestId('assign')).toBeTruthy();
  fireEvent.changeText(screen.getAllByTestId('input-search').at(-1) as never, 'Somebody else');
  expect(screen.queryByTestId('assign')).toBeNull();
  expect(sent()).toHaveLength(0);
});

test('without an answer the lead tells who holds it, and leaves its former list though nothing can be read', async () => {
  const { service, sent, count, groups } = await pickOne();
  service.world.rules.push({ path: ASSIGN, losesAnswer: true, times: 1 });
  service.world.rules.push({ method: 'GET', path: '/api/v3/', status: 500 });
  await act(async () => fireEvent.press(screen.getByTestId('assign')));
  fireEvent.press(await screen.findByTestId('assign-more'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('NonActiveLeadScreen'));
  expect(screen.getAllByTestId('lead-row').length).toBeLessThan(count);
  expect(screen.getAllByTestId('holder-group')).toHaveLength(groups - 1);
  // Nobody is picked any more
  expect(screen.getByTestId('select-picked')).toBeDisabled();
  expect(sent()).toHaveLength(1);
});
