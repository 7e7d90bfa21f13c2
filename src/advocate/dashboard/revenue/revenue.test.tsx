import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { profileKept } from '../../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../../core/advocate/advocateSlice';
import type { RouteParams } from '../../../core/navigation/routes';
import { rangeMonths } from './breakdown';
import RevenueEarningsScreen from './RevenueEarningsScreen';

type Params = RouteParams['RevenueEarningsScreen'];

async function open(params: Params, name = 'boss') {
  const client = await startClient();
  client.store.dispatch(profileKept(structuredClone(client.signIn(name).profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  const opened = openScreen(client, 'RevenueEarningsScreen', RevenueEarningsScreen, params);
  const asked = () => client.service.world.requests.filter(({ path }) => path.includes('breakdown'));
  return { ...client, ...opened, asked };
}

const branch: Params = { managed_branch: { id: 81, name: 'Sài Gòn' } };
const press = (label: string) => fireEvent.press(screen.getByText(label));

test('months before the 31st are those of the calendar', () => {
  expect(rangeMonths(dayjs('2024-03-31'))).toEqual([undefined, '2024-03', '2024-02', '2024-01', '2023-12']);
});

test('rows follow the filters; a late or failed answer never stands under another one’s heading', async () => {
  const { service, asked } = await open(branch);
  await screen.findByText('Department (3)');
  expect(asked().at(-1)?.query).toEqual({ ordering: 'revenue', term: '' });

  press('Number of orders');
  await waitFor(() => expect(asked().at(-1)?.query).toEqual({ ordering: 'orders', term: '' }));
  fireEvent.changeText(screen.getByTestId('input-search'), ' priority ');
  await screen.findByText('Department (1)');

  service.world.rules.push({ path: '/api/v3/advocate-admin/branches/81/lower-grade-breakdown/', status: 500 });
  fireEvent.press(screen.getByTestId('pick-range'));
  fireEvent.press(await screen.findByText('This month'));
  await screen.findByTestId('try-again');
  expect(asked().at(-1)?.query).toMatchObject({ paid_month: dayjs().format('YYYY-MM'), term: 'priority' });
  expect(screen.queryAllByTestId('revenue-row')).toEqual([]);
});

test.each<[string, Params, string, string, object]>([
  ['a branch its departments', branch, 'Priority customers', 'RevenueEarningsScreen', { managed_branch: { id: 812 } }],
  [
    'a department its advocates',
    { managed_branch: { id: 812, name: 'Priority', is_leaf: true } },
    'Đoàn Khánh Vy',
    'AdvocateDashBoardScreen',
    { advocate: { id: 3205 } },
  ],
])('%s shows, each leading deeper', async (_, params, row, name, expected) => {
  const { route } = await open(params);
  const rows = await screen.findAllByTestId('revenue-row');
  const wanted = rows.find((each) => within(each).queryByText(row));
  act(() => wanted && fireEvent.press(wanted));
  expect(route()).toMatchObject({ name, params: expected });
});
