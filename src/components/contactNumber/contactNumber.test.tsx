/*
 * Runs the sheet, the dialog and the alerts together against a simulated service, from typing a
 * number to the report of the change. `open` starts a client, signs in and opens the sheet through
 * its handle; `submit` and `enterCode` then do the user's part, in that order. Rules pushed into
 * `world` make the service fail, lag or lose an answer, and must be in place before the request
 * they are meant for.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { startClient } from '../../../testing/startClient';
import type { LiteCustomer } from '../../core/profiles/records';
import { dismissPopup } from '../../foundation/popup';
import LayerHost from '../layers/LayerHost';
import Popup from '../popup/Popup';
import type { SheetHandle } from '../sheet/SheetProps';
import ModalUpdatePhone from './ModalUpdatePhone';

const ANY = '/api/v1/customer/';
/**
 * Lets a query reach the sheet while a dialog or an alert lies over it and hides it from
 * accessibility.
 */
const beneath = { includeHiddenElements: true };
const onChanged = jest.fn();

interface HostProps {
  customer: LiteCustomer;
  ownNumber: string;
}

function Host({ customer, ownNumber }: HostProps) {
  return (
    <LayerHost>
      <ModalUpdatePhone
        refModalPhone={(handle) => {
          opened.handle = handle;
        }}
        customer={customer}
        onChanged={onChanged}
        userprofile={{
          phone: ownNumber && `+84${ownNumber}`,
          phone_country_code: '+84',
          phone_national_number: ownNumber,
        }}
      />
      <Popup />
    </LayerHost>
  );
}

/**
 * Filled by the ref in `Host`, so that the tests can open and close the sheet as an owner would.
 */
const opened: { handle?: SheetHandle | null } = {};
/**
 * Real time spent inside `act`, so that answers arrive and their state updates are applied before
 * anything is checked.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 30)));

async function open(changes: Partial<LiteCustomer> = {}, ownNumber = '901234567') {
  const { service, signIn } = await startClient();
  const [person] = signIn('rich').people;
  // Takes the id of a person the service knows, while name and number are fixed here and can be
  // overridden by a test.
  const customer = {
    id: person?.id ?? 0,
    name: 'Trần Quốc Bảo',
    phone: '84912345678',
    country_code: '84',
    national_number: '912345678',
    ...changes,
  };
  render(<Host customer={customer} ownNumber={ownNumber} />);
  act(() => opened.handle?.open());
  return {
    person,
    world: service.world,
    sent: (end: string) => service.world.requests.filter(({ path }) => path.endsWith(end)).map(({ body }) => body),
  };
}

async function submit(number: string) {
  fireEvent.changeText(screen.getByTestId('input-phone', beneath), number);
  fireEvent.press(screen.getByTestId('submit-contact-number', beneath));
  await settle();
}

async function enterCode(code: string) {
  fireEvent.changeText(screen.getByTestId('input-otp'), code);
  await settle();
}

// `onChanged` is shared by all tests, so calls from one would otherwise count in the next.
beforeEach(() => jest.clearAllMocks());
afterEach(() => act(dismissPopup));

// The last row has no country code and falls back to the home one. The typed 0912000111 loses its
// leading zero, giving +84912000111.
it.each([
  ['84', '+84'],
  ['1', '+1'],
  ['', '+84'],
])('the number of a person with the code %p goes out with %p, and is confirmed so', async (country_code, dialCode) => {
  const { sent, person } = await open({ country_code });
  await submit('0912000111');
  const phone = `${dialCode}912000111`;
  expect(sent('/request-otp/')).toEqual([{ phone }]);

  // The sixth digit sends the code; no button is pressed.
  await enterCode('123456');
  expect(sent('/update-phone/')).toEqual([{ phone, otp: '123456' }]);
  expect(sent('/event-log/')).toEqual([
    { event_name: 'SEND_OTP_UPDATE_CONTACT_NUMBER', create_time: expect.stringMatching(/Z$/), params: {} },
  ]);
  expect(screen.queryByTestId('code-dialog')).toBeNull();
  // The dialog goes at once, but `onChanged` follows 500 ms after success, and `enterCode` has
  // waited only 30.
  expect(onChanged).not.toHaveBeenCalled();
  await waitFor(() => expect(onChanged).toHaveBeenCalled());
  // Records hold the phone without its plus, unlike the request.
  expect(onChanged).toHaveBeenCalledWith(
    expect.objectContaining({ id: person?.id, phone: phone.slice(1), national_number: '912000111' }),
  );
});

// The user's own phone is put together with a space after the dial code; the new number is shown
// in one piece.
it.each([
  ["the user's own phone", '901234567', /\(\+84 901234567\)/],
  ['the new number when the user has none', '', /\(\+84912000111\)/],
])('the dialog names %s', async (_, ownNumber, expected) => {
  await open({}, ownNumber);
  await submit('0912000111');
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

it.each([
  ['the reason', 400, { message: { detail: 'Too many codes' } }, 'Too many codes'],
  ['no reason', 500, {}, 'An error occurred'],
  ['an answer that is no success', 302, {}, 'An error occurred'],
])('without a code the sheet stays and tells %s', async (_, status, body, message) => {
  const { world } = await open();
  world.rules.push({ path: ANY, status, body });
  await submit('0912000111');
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(screen.queryByTestId('code-dialog', beneath)).toBeNull();
  expect(screen.getByTestId('input-phone', beneath).props.value).toBe('0912000111');
});

it('says that a code could not be sent again, and offers it at once', async () => {
  const { world } = await open();
  const now = jest.spyOn(Date, 'now');
  await submit('0912000111');
  // The argument is worked out before the mock takes hold, so this is the real time plus the full
  // pause of 120 seconds, and the countdown has run out.
  now.mockReturnValue(Date.now() + 120_000);
  const link = await screen.findByText('Resend OTP', {}, { timeout: 2000 });
  world.rules.push({ path: ANY, status: 500, body: {} });
  fireEvent.press(link);
  await settle();
  now.mockRestore();
  expect(screen.getByText('An error occurred')).toBeOnTheScreen();
  // Trying again starts a new pause first; only the failure lifts it, which brings the link back.
  expect(screen.getByText('Resend OTP', beneath)).toBeTruthy();
});

it('a number that was changed is told as changed, also when the answer got lost', async () => {
  const { world } = await open();
  await submit('0912000111');
  // Pushed after the code was requested and limited to PUT, so that only the update itself loses
  // its answer and the contacts can still be read.
  world.rules.push({ path: ANY, method: 'PUT', losesAnswer: true });
  await enterCode('123456');
  await waitFor(() => expect(onChanged).toHaveBeenCalled());
  expect(onChanged).toHaveBeenCalledWith(expect.objectContaining({ national_number: '912000111' }));
  expect(screen.queryByTestId('code-dialog')).toBeNull();
});

it('a code that comes after the sheet was closed is not asked for', async () => {
  const { world, sent } = await open();
  // The answer takes 60 ms and `submit` waits 30, so the sheet is closed while the request is
  // still under way.
  world.rules.push({ path: ANY, delay: 60 });
  await submit('0912000111');
  act(() => opened.handle?.close());
  // Long enough for the late answer to arrive; checking sooner would prove nothing.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 400)));
  expect(sent('/request-otp/')).toHaveLength(1);
  expect(screen.queryByTestId('code-dialog')).toBeNull();
});
