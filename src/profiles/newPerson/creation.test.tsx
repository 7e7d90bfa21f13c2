import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { dismissPopup } from '../../foundation/popup';
import ProfileTabScreen from '../../reports/profile/profilesTab/ProfileTabScreen';
import ProfileScreen from '../testedPersons/ProfileScreen';
import PackageScreen from './PackageScreen';

const POST = { method: 'POST', path: '/api/v1/customer/' };
const PERSONS = '/api/v3/customers/';

const told = {
  tessaronCode: 'tsr4817k930266',
  idRelationShip: 7,
  values: { fullname: 'Trần Gia Mi', gender: 1, email: '' },
  dob: '1/6/2015',
  codePhone: '+84',
  phone: '912345678',
  data: [{ id: 7002, name: 'Traits Panel', isRequired: true, isSelected: true }],
};

async function signedIn(name: string) {
  const client = await startClient();
  const { people } = client.signIn(name);
  const { rules } = client.service.world;
  const kits = () => people.filter(({ tessaron_id }) => tessaron_id === 'TSR4817K930266');
  return { client, rules, kits };
}

async function register() {
  fireEvent.press(await screen.findByTestId('button-next'));
  fireEvent.press(await screen.findByTestId('button-accept-consent'));
  fireEvent.press(screen.getByTestId('button-accept-privacy-policy'));
  await act(async () => fireEvent.press(screen.getByTestId('button-accept-consent-form')));
}

afterEach(() => {
  jest.restoreAllMocks();
  act(dismissPopup);
});

it('goes on with a kit whose registration had no answer', async () => {
  const { client, rules, kits } = await signedIn('buyer');
  const { route } = openScreen(client, 'PackageScreen', PackageScreen, told);
  rules.push({ ...POST, losesAnswer: true, times: 1 });
  await register();
  await waitFor(() => expect(route()?.name).not.toBe('PackageScreen'));
  expect(kits()).toHaveLength(1);
});

it('leads nobody back to the form once it has been sent', async () => {
  const { client } = await signedIn('buyer');
  const { route } = openScreen(client, 'PackageScreen', PackageScreen, told);
  await register();
  await waitFor(() => expect(route()?.name).toBe('UpdateContactInfo'));
  act(NavigationHelper.goBack);
  expect(route()?.name).toBe('TabStack');
});

it.each([
  ['profiles', ProfileTabScreen],
  ['persons', ProfileScreen],
])('has somebody just registered among the %s, also when they can’t be read again', async (_, Tab) => {
  const { client, rules } = await signedIn('buyer');
  const { route } = openScreen(client, 'TabProfiles', Tab, undefined, { PackageScreen });
  await screen.findAllByText('Trịnh Ngọc Ánh');
  act(() => NavigationHelper.navigate('PackageScreen', told));
  rules.push({ path: PERSONS, status: 500 });
  await register();
  await waitFor(() => expect(route()?.name).not.toBe('PackageScreen'));
  while (route()?.name !== 'TabProfiles') act(NavigationHelper.goBack);
  expect(await screen.findAllByText('Trần Gia Mi')).toHaveLength(1);
  expect(screen.getAllByText('Trịnh Ngọc Ánh')).toHaveLength(1);
  await screen.findByTestId('outdated');
});

it.each([
  ['profiles', ProfileTabScreen],
  ['persons', ProfileScreen],
])('shows the first of the %s to somebody who has never seen the list', async (_, Tab) => {
  const { client, rules } = await signedIn('fresh');
  const { route } = openScreen(client, 'PackageScreen', PackageScreen, told);
  rules.push({ path: PERSONS, status: 500 });
  await register();
  await waitFor(() => expect(route()?.name).not.toBe('PackageScreen'));
  openScreen(client, 'TabProfiles', Tab, undefined);
  await screen.findByText('Trần Gia Mi');
});

it('never calls the user’s own kit somebody else’s', async () => {
  const { client, rules, kits } = await signedIn('buyer');
  const { route } = openScreen(client, 'PackageScreen', PackageScreen, told);
  rules.push({ ...POST, losesAnswer: true, times: 1 }, { path: PERSONS, status: 500, times: 1 });
  await register();
  fireEvent.press(await screen.findByText('OK'));

  // Later than a double tap
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await register();
  await waitFor(() => expect(route()?.name).not.toBe('PackageScreen'));
  expect(kits()).toHaveLength(1);
});
