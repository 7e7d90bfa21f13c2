import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { profileKept } from '../../../core/account/userProfileSlice';
import { configKept } from '../../../core/content/globalSlice';
import { useReport } from '../../../core/reports/useReport';
import { USER_PEMISSION } from '../../../foundation/constants/permissions';
import ReportActionComponent from '../reportActions/ReportActionComponent';

const SEND = '/api/v1/pdf-report-request/make-request/';
const CONFIRM = '/api/v3/customer-confirm-info/confirm/';

function Page() {
  const loaded = useReport({ id: 501 });
  return loaded.report ? <ReportActionComponent report={loaded.report} loaded={loaded} /> : null;
}

async function openSheet({ name = 'lab', profile = {}, confirms = false, person = {} } = {}) {
  const client = await startClient();
  const account = client.signIn(name);
  Object.assign(account.people[0] ?? {}, person);
  client.store.dispatch(profileKept({ ...account.profile, ...profile }));
  const access = [{ type: USER_PEMISSION.ACCESS_CONFIRM_CUSTOMER, can_you_access_feature: confirms }];
  client.store.dispatch(configKept({ features_access: access }));
  openScreen(client, 'ReportDetailScreen', Page, { id: 501 });
  fireEvent.press(await screen.findByText('Request PDF report'));
  await screen.findByTestId('submit-pdf');
  const { world } = client.service;
  const sent = (path = SEND) => world.requests.filter((request) => request.path === path).map(({ body }) => body);
  return { world, account, sent };
}

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const typeCode = async (code: string) => fireEvent.changeText(await screen.findByTestId('input-otp'), code);

function changeEmail(email: string) {
  fireEvent.press(screen.getByText('an@example.com'));
  fireEvent.changeText(screen.getByTestId('input-email'), email);
  press('update-detail');
}

it('sends a report to the known address at once', async () => {
  const { sent } = await openSheet();
  press('submit-pdf');
  press('submit-pdf');
  expect(await screen.findByText('PDF request successful')).toBeTruthy();
  expect(sent()).toEqual([{ test_report: 501, requested_email: 'an@example.com' }]);
});

it('sends it to a new address only with the right code', async () => {
  const { sent } = await openSheet({ profile: { phone: '', email: 'lab@example.com' } });
  changeEmail('not an address');
  expect(screen.getByTestId('input-email')).toBeTruthy();
  fireEvent.changeText(screen.getByTestId('input-email'), 'new@example.com');
  press('update-detail');
  press('submit-pdf');
  await typeCode('000000');
  expect(await screen.findByText('The code is wrong.')).toBeTruthy();
  expect(screen.queryByTestId('pdf-sent')).toBeNull();

  fireEvent.press(screen.getByText('OK'));
  fireEvent.press(await screen.findByText('Request PDF report'));
  press('submit-pdf');
  await typeCode('123456');
  expect(await screen.findByTestId('pdf-sent')).toBeTruthy();
  const request = { test_report: 501, requested_email: 'new@example.com', is_new_email: true };
  expect(sent()).toEqual([
    { ...request, otp_number: '000000' },
    { ...request, otp_number: '123456' },
  ]);
  expect(sent('/api/v1/mobile-auth/request-otp-pdf-email/')[0]).toEqual({
    otp_key: 'lab@example.com',
    otp_method: 'email',
  });
});

it('takes no answer and a refusal for what they are', async () => {
  const { world } = await openSheet();
  world.rules.push({ path: SEND, status: 400, body: { message: 'Busy' } });
  press('submit-pdf');
  expect(await screen.findByText('Busy')).toBeTruthy();
  expect(screen.queryByTestId('pdf-sent')).toBeNull();

  fireEvent.press(screen.getByText('OK'));
  world.rules.splice(0, 1, { path: SEND, losesAnswer: true });
  fireEvent.press(await screen.findByText('Request PDF report'));
  press('submit-pdf');
  expect(await screen.findByText(/The e-mail may be on its way/)).toBeTruthy();
});

it('knows a confirmed person by the new name, whatever becomes of the answer and of later loads', async () => {
  const profile = { phone: '+6591234567', phone_country_code: '+65' };
  const { world, sent } = await openSheet({ name: 'lab4', profile, confirms: true });
  fireEvent.press(screen.getByText('Lê Hoài An'));
  fireEvent.changeText(screen.getByTestId('input-fullname'), 'Lê Hoài Ân');
  press('update-detail');
  fireEvent.press(screen.getByRole('checkbox'));
  press('submit-pdf');
  world.rules.push({ path: CONFIRM, losesAnswer: true });
  await typeCode('123456');
  expect(await screen.findByText('Information confirmed and PDF report requested')).toBeTruthy();
  expect(sent(CONFIRM)).toHaveLength(1);

  world.rules.push({ path: '/api/v1/test-report/', status: 500 });
  press('back-to-report');
  fireEvent.press(await screen.findByText('Request PDF report'));
  expect(await screen.findByText(/PDF version of Lê Hoài Ân/)).toBeTruthy();
});

it('asks for what isn’t known of the person, the sex too', async () => {
  await openSheet({ name: 'lab4', confirms: true, person: { gender: 3 } });
  expect(screen.getAllByText('Not provided yet')).toHaveLength(1);
  expect(screen.queryByText('Unspecified')).toBeNull();
});

it('lets the person be confirmed first; a wrong code can be corrected', async () => {
  const profile = { phone: '+6591234567', phone_country_code: '+65' };
  const { sent, account } = await openSheet({ name: 'lab4', profile, confirms: true });
  press('submit-pdf');
  expect(screen.queryByTestId('code-dialog')).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
  press('submit-pdf');
  await typeCode('000000');
  fireEvent.press(await screen.findByText('OK'));
  await typeCode('123456');
  expect(await screen.findByText('Information confirmed and PDF report requested')).toBeTruthy();
  expect(sent(CONFIRM).at(-1)).toMatchObject({
    customer_id: 9901,
    name: 'Lê Hoài An',
    gender: 2,
    dob: '1990-03-07',
    phone: '+6591234567',
  });
  expect(sent()).toEqual([{ test_report: 501, requested_email: 'an@example.com' }]);
  await waitFor(() => expect(account.people[0]?.isUnconfirmed).toBe(false));
});
