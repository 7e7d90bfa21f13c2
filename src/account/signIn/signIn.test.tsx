/*
 * Drives the whole navigation tree against a simulated service and checks the way from the sign-in
 * page to a session. Each test starts a client with open, acts through test ids, and then looks at
 * the screen, the store and the requests that the service recorded. Rules pushed to the world of
 * the service delay or replace its replies. The language is set before rendering, so that the
 * language sheet stays closed unless a test wants it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startClient } from '../../../testing/startClient';
import { NavigationHelper, navigationRef } from '../../core/navigation/NavigationHelper';
import { changeLanguageAction } from '../../core/session/appSlice';
import { dismissPopup } from '../../foundation/popup';
import { Language } from '../../foundation/texts/i18n';
import RootStack from '../../navigation/RootStack';
import { pressBack } from '../../platform/back/listeners';
import { setConnected } from '../../platform/network/index.node';

const SIGN_UP = '/api/v1/mobile-auth/signup/';
const VERIFY = '/api/v1/mobile-auth/signup/otp-verify/';
/**
 * The code that the simulated service accepts; the tests use 000000 as a wrong one.
 */
const CODE = '123456';

/** Elements that a popup or a sheet covers. */
const beneath = { includeHiddenElements: true };

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
/**
 * Lets promises that are already due run, together with the renders they cause. It does not wait
 * for timers, so delayed replies need a longer wait.
 */
const settle = () => act(async () => undefined);

/**
 * The delay has to be in place before rendering, because the sign-in page asks for the public
 * settings as soon as it mounts.
 */
async function open(language: string = Language.EN, delay = 0) {
  const { store, service, signIn } = await startClient();
  if (delay) service.world.rules.push({ path: '/api/', delay });
  store.dispatch(changeLanguageAction(language));
  render(
    <Provider store={store}>
      <RootStack />
    </Provider>,
  );
  // With no language chosen, the sheet covers the page at once, so hidden elements have to be
  // searched too.
  await screen.findByTestId('sign-in', beneath);
  return {
    store,
    signIn,
    world: service.world,
    // Reads the recorded requests at each call, so it can be asked again after later steps. It
    // gives the bodies only, in the order in which they were sent.
    sent: (path: string) => service.world.requests.filter((request) => request.path === path).map(({ body }) => body),
  };
}

/**
 * Selects the identifier first, since only the field of the selected one is on screen.
 */
function type(field: 'phone' | 'email', text: string): void {
  press(`checkbox-login-by-${field}`);
  fireEvent.changeText(screen.getByTestId(`input-${field}`), text);
}

async function requestCode(): Promise<void> {
  press('button-get-otp');
  await settle();
}

// A popup that a test leaves open would otherwise still be there for the next one.
afterEach(() => act(dismissPopup));

it.each([
  ['phone', '', 'This field is required'],
  ['phone', '12345', 'Invalid phone number'],
  ['phone', '0000000', 'Invalid phone number'],
  ['email', '', 'Please enter a valid email'],
  ['email', 'a@b', 'Invalid email address'],
] as const)('says what is wrong with the %s "%s", and sends nothing', async (field, text, message) => {
  // Empty cases skip the typing, so they also show that an untouched field gets its message once a
  // code is requested.
  const { sent } = await open();
  press(`checkbox-login-by-${field}`);
  if (text) type(field, text);
  await requestCode();
  expect(screen.getByRole('alert')).toHaveTextContent(message);
  expect(sent(SIGN_UP)).toEqual([]);
});

it('asks how the code shall reach a number, and signs in with it', async () => {
  const { sent, store } = await open();
  // The spaces and the leading zero disappear in the key: 0901 234 567 with the dial code +84
  // becomes +84901234567.
  type('phone', '0901 234 567');
  await requestCode();
  await screen.findByText('(+84) 0901234567');
  press('send-to-zalo');
  press('button-get-otp');
  const input = await screen.findByTestId('input-otp');
  expect(sent(SIGN_UP)).toEqual([{ otp_key: '+84901234567', otp_method: 'zalo' }]);

  // Phones may hand over the code of a message twice
  fireEvent.changeText(input, CODE);
  // Clearing the field between the two makes the second arrival a real change of text. Still only
  // one verification may be sent.
  fireEvent.changeText(input, '');
  fireEvent.changeText(input, CODE);
  await settle();
  expect(sent(VERIFY)).toEqual([{ otp_key: '+84901234567', otp_method: 'zalo', otp: CODE, flow_id: 'flow-1' }]);
  expect(store.getState().auth.login.access_token).not.toBe('');
});

// Both codes are tried, because a late success could sign the user in and a late failure could
// raise an alert.
it.each([
  ['the wrong code', '000000'],
  ['the right code', CODE],
])('goes back to the number while %s is checked: nobody is signed in, and nothing is said', async (_, code) => {
  const { world, store } = await open();
  type('email', 'plain@example.com');
  await requestCode();
  const input = await screen.findByTestId('input-otp');
  // The delay keeps the reply on its way while back is pressed. The wait of 60 ms outlasts the 20
  // ms, so the reply has arrived before anything is checked.
  world.rules.push({ path: VERIFY, delay: 20 });
  fireEvent.changeText(input, code);
  act(() => void pressBack());
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 60)));
  expect(world.requests.at(-1)?.path).toBe(VERIFY);
  expect(screen.getByTestId('sign-in')).toBeVisible();
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(store.getState().auth.login.access_token).toBe('');
});

// Neither status says that the code is wrong, so the typed code must survive and one press must be
// enough to send it again.
it.each([401, 500])(
  'keeps the code when the service has trouble of its own (%i), and sends it again',
  async (status) => {
    const { world, sent, store } = await open();
    type('email', 'plain@example.com');
    await requestCode();
    const input = await screen.findByTestId('input-otp');
    world.rules.push({ path: VERIFY, status, body: {} });
    fireEvent.changeText(input, CODE);
    await settle();
    await screen.findByText('An error occurred');
    act(dismissPopup);
    // Without the rule, the second attempt gets the normal reply of the service and can succeed.
    world.rules.length = 0;
    expect(screen.getByTestId('input-otp', beneath)).toHaveProp('value', CODE);
    fireEvent.press(screen.getByTestId('try-code-again', beneath));
    await settle();
    expect(sent(VERIFY)).toHaveLength(2);
    expect(store.getState().auth.login.access_token).not.toBe('');
  },
);

it('takes the dial code out of a number that was pasted with it', async () => {
  const { sent } = await open();
  type('phone', '+65 8123 4567');
  // The country and the national number are set by an effect after the typing, hence the wait.
  await waitFor(() => expect(screen.getByTestId('input-phone')).toHaveProp('value', '81234567'));
  expect(screen.getByText('+65')).toBeVisible();
  await requestCode();
  expect(sent(SIGN_UP)).toEqual([{ otp_key: '+6581234567' }]);
});

it('sends a message at once to numbers of other countries', async () => {
  const { sent } = await open();
  press('button-dial-code');
  // The search accepts a dial code as well as a name.
  fireEvent.changeText(await screen.findByTestId('input-search-country'), '+65');
  await act(async () => fireEvent.press(screen.getByText('Singapore')));
  type('phone', '81234567');
  await requestCode();
  // No method is asked for or sent: the choice of a channel appears for the home dial code only.
  expect(sent(SIGN_UP)).toEqual([{ otp_key: '+6581234567' }]);
});

it.each([
  [400, { message: { detail: 'Too many codes' } }, 'Too many codes'],
  [400, { message: 'No account' }, 'No account'],
  [500, {}, 'An error occurred'],
  [401, {}, 'An error occurred'],
  [302, {}, 'An error occurred'],
])('tells why no code was sent: %i %j', async (status, body, message) => {
  const { world } = await open();
  world.rules.push({ path: SIGN_UP, status, body });
  // The spaces around the address are gone from the field afterwards, and the address itself stays
  // there for another attempt.
  type('email', ' plain@example.com ');
  await requestCode();
  expect(await screen.findByText(message)).toBeTruthy();
  expect(screen.getByTestId('input-email', beneath)).toHaveProp('value', 'plain@example.com');
});

it('sends nothing while the device is offline, and says so', async () => {
  const { sent } = await open();
  type('email', 'plain@example.com');
  setConnected(false);
  await requestCode();
  // The connection is shared by the tests of this file, so it is restored before the expectations,
  // which could end the test early.
  setConnected(true);
  expect(screen.getByText('Please check your internet connection')).toBeTruthy();
  expect(sent(SIGN_UP)).toEqual([]);
});

it('says that what was being typed went with the session', async () => {
  const { world, signIn } = await open();
  act(() => void signIn('plain'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('TabHome'));
  act(() => NavigationHelper.navigate('EditAddress'));
  fireEvent.changeText(await screen.findByTestId('input-address'), '12 Lý Tự Trọng');
  // Every API path now answers 401, which ends the session while the new address is still unsaved.
  // The sign-in page then shows the explanation.
  world.rules.push({ path: '/api/', status: 401, body: {} });
  press('save-address');
  expect(await screen.findByText(/what you had entered was not saved/)).toBeVisible();
});

it('asks for a language until one is chosen, and offers Chinese where it is allowed', async () => {
  // The delay of 1500 ms keeps the public settings away long enough to look at the sheet with two
  // languages.
  const { store, world } = await open(Language.UN, 1500);
  // It may come while a finger is on its way: the others stay where they are
  expect(screen.queryByText('中文')).toBeNull();
  // Compares the style of the list before and after the third row, as there is no real layout to
  // measure here. The minimum height must be set from the start and stay the same.
  const place = () => screen.getByTestId('languages').props.style;
  const before = place();
  expect(await screen.findByText('中文', {}, { timeout: 10_000 })).toBeTruthy();
  expect(place()).toEqual(before);
  expect(before.minHeight).toBeGreaterThan(0);
  press('language-vi');
  expect(await screen.findByText('NHẬN MÃ OTP')).toBeTruthy();
  expect(store.getState().app.language).toBe('vi');
  // The one request is that for the public settings; choosing a language asks the service for
  // nothing.
  expect(world.requests).toHaveLength(1);
});
