import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { withRegistered } from '../../core/reports/persons';
import { getState } from '../../core/store/storeAccess';
import { dismissPopup } from '../../foundation/popup';
import PackageScreen from './PackageScreen';

const POST = { method: 'POST', path: '/api/v1/customer/' };

async function openPackages() {
  const client = await startClient();
  const { people } = client.signIn('buyer');
  const { route } = openScreen(client, 'PackageScreen', PackageScreen, {
    tessaronCode: 'tsr4817k930266',
    idRelationShip: 7,
    values: { fullname: 'Trần Gia Bin', gender: 1, email: '' },
    dob: '1/6/2015',
    codePhone: '+84',
    phone: '912345678',
    data: [{ id: 7002, name: 'Traits Panel', isRequired: true, isSelected: true }],
  });
  const register = async () => {
    fireEvent.press(screen.getByTestId('button-next'));
    fireEvent.press(await screen.findByTestId('button-accept-consent'));
    fireEvent.press(screen.getByTestId('button-accept-privacy-policy'));
    fireEvent.press(screen.getByTestId('button-accept-consent-form'));
  };
  const kits = () => people.filter(({ tessaron_id }) => tessaron_id === 'TSR4817K930266');
  return { rules: client.service.world.rules, register, route, kits };
}

afterEach(() => {
  jest.restoreAllMocks();
  act(dismissPopup);
});

it('goes on with a kit whose registration had no answer', async () => {
  const { rules, register, route, kits } = await openPackages();
  rules.push({ ...POST, losesAnswer: true, times: 1 });
  await register();
  await waitFor(() => expect(route()?.name).not.toBe('PackageScreen'));
  expect(kits()).toHaveLength(1);
});

it('has somebody just registered in the list, also when it can’t be read again', async () => {
  const { rules, register, route } = await openPackages();
  rules.push({ path: '/api/v3/customers/', status: 500 });
  await register();
  await waitFor(() => expect(route()?.name).not.toBe('PackageScreen'));
  const [person] = withRegistered([], getState().reports.registered);
  expect(person).toMatchObject({ tessaron_id: 'TSR4817K930266', name: 'Trần Gia Bin', dob: '01/06/2015' });
  expect(person?.test_reports?.[0]?.service?.name).toBe('Traits Panel');
  expect(withRegistered([{ id: 5, tessaron_id: 'TSR4817K930266' }], getState().reports.registered)).toHaveLength(1);
});

it('never calls the user’s own kit somebody else’s', async () => {
  const { rules, register, route, kits } = await openPackages();
  rules.push({ ...POST, losesAnswer: true, times: 1 }, { path: '/api/v3/customers/', status: 500, times: 1 });
  await register();
  fireEvent.press(await screen.findByText('OK'));

  // Later than a double tap
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await register();
  await waitFor(() => expect(route()?.name).not.toBe('PackageScreen'));
  expect(kits()).toHaveLength(1);
});
