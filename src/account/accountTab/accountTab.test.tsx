import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import type { UserProfile } from '../../core/account/records';
import { navigationRef } from '../../core/navigation/NavigationHelper';
import { onDeepLink } from '../../core/push/deepLinkAlerts';
import { currenciesKept } from '../../core/session/insistSlice';
import { actionHomeLoaded } from '../../core/store/sharedActions';
import EditPhoneScreen from '../editPhone/EditPhoneScreen';
import ChangeCurrencyScreen from '../settings/ChangeCurrencyScreen';
import AccountScreen from './AccountScreen';

/** The account tab of a sample account, with the pages that are tried from it. */
async function openTab(name: string, failing?: string, changes: Partial<UserProfile> = {}) {
  const client = await startClient();
  if (failing) client.service.world.rules.push({ path: failing, status: 500 });
  const { profile } = client.signIn(name);
  Object.assign(profile, changes);
  client.store.dispatch(actionHomeLoaded({ hasSessions: false }));
  openScreen(client, 'TabAccount', AccountScreen, undefined, { ChangeCurrency: ChangeCurrencyScreen, EditPhoneScreen });
  await (failing ? screen.findByTestId('try-again') : screen.findByText(profile.name ?? ''));
  return client;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const isSignedIn = ({ store }: Awaited<ReturnType<typeof openTab>>) => store.getState().auth.login.access_token !== '';

it('shows the end of the number alone, and what is still missing', async () => {
  await openTab('plain');
  expect(screen.getByTestId('menu-item-phone')).toHaveTextContent('Contact number567');
  expect(screen.getByTestId('menu-item-address')).toHaveTextContent('Delivery addressAdd address');
});

const own = { contact_phone_country_code: '+84', contact_phone_national_number: '901234567' };

it.each([
  ['plain', {}, 'EditProfileScreen'],
  ['plain', own, 'EditProfileScreen'],
  // Has tested persons, whose numbers alone the other page shows
  ['rich', {}, 'EditProfileScreen'],
  ['rich', own, 'EditPhoneScreen'],
])('leads %s with %j to the page of the number', async (name, changes, page) => {
  await openTab(name, undefined, changes);
  fireEvent.press(screen.getByTestId('menu-item-phone'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(page);
});

it('calls nothing missing that could not be loaded', async () => {
  const { service } = await openTab('plain', '/api/');
  expect(screen.queryByText(/^Add /)).toBeNull();
  service.world.rules.length = 0;
  press('Tap to try again');
  expect(await screen.findByText('Nguyễn Minh Anh')).toBeVisible();
  expect(screen.getByText('Add address')).toBeVisible();
});

it('says when the contact numbers of others could not be loaded', async () => {
  const { service } = await openTab('rich', undefined, own);
  service.world.rules.push({ path: '/api/v1/customer/lite-customers/', status: 500, times: 1 });
  press('Contact number');
  fireEvent.press(await screen.findByTestId('try-again'));
  expect(await screen.findByText('Other Contact Numbers')).toBeVisible();
});

it('signs out after a "Yes"', async () => {
  const client = await openTab('plain');
  press('Log out');
  press('No');
  expect([isSignedIn(client), onDeepLink()]).toEqual([true, true]);
  press('Log out');
  press('Yes');
  expect([isSignedIn(client), onDeepLink()]).toEqual([false, false]);
});

it('a test account changes the server, and signs in anew there', async () => {
  const client = await openTab('qa1');
  press('Switch Server');
  press('Yes');
  expect([isSignedIn(client), client.store.getState().app.serverFlag]).toEqual([false, 2]);
});

it('staff are told why another account does not open, and may try again', async () => {
  const { service, store } = await openTab('staff');
  const asked = () =>
    service.world.requests.filter(({ path }) => path.endsWith('/god-hand/')).map(({ query }) => query);
  press('View another account');
  press('NEXT');
  expect(screen.getByRole('alert')).toHaveTextContent('Please enter a valid phone number or email.');
  expect(asked()).toEqual([]);

  fireEvent.changeText(screen.getByTestId('input-other-account'), '+84900000000');
  press('NEXT');
  expect(await screen.findByText('Not found')).toBeTruthy();
  press('OK');
  fireEvent.changeText(screen.getByTestId('input-other-account'), '+84901234567');
  press('NEXT');
  await waitFor(() => expect(store.getState().userprofile.userprofile.name).toBe('Nguyễn Minh Anh'));
  expect(asked()).toEqual([{ key: '+84900000000' }, { key: '+84901234567' }]);
});

it('offers the currencies that it knows; the choice holds at once', async () => {
  const { store } = await openTab('plain');
  const choices = () =>
    screen.getAllByRole('radio').map((row) => [row.props.testID, row.props.accessibilityState.checked]);
  act(() => {
    store.dispatch(currenciesKept([{ code: 'USD', is_default: true }, { code: 'EUR' }, { code: 'VND' }]));
  });
  press('Currency');
  await screen.findByText('Select preferred currency');
  expect(choices()).toEqual([
    ['choice-USD', true],
    ['choice-VND', false],
  ]);
  press('Vietnam Dong');
  expect(choices()).toEqual([
    ['choice-USD', false],
    ['choice-VND', true],
  ]);
});
