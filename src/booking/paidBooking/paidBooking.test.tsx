import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { markPaid } from '../../../service/state/payments';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import WalletPaymentScreen from '../../checkout/gateway/WalletPaymentScreen';
import WebPayScreen from '../../checkout/gateway/WebPayScreen';
import TransactionScreen from '../../checkout/transactions/TransactionScreen';
import { DOUBLE_TAP } from '../../components/layers/floating';
import { profileKept } from '../../core/account/userProfileSlice';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { PaymentStatus } from '../../foundation/constants/commerce';
import { dismissPopup } from '../../foundation/popup';
import PendingPayment from '../../home/pendingPayment/PendingPayment';
import { pressBack } from '../../platform/back/listeners';
import ConsultationBookingV2Screen from '../sessions/ConsultationBookingV2Screen';
import PaidBookingScreen from './PaidBookingScreen';

const CREATE = '/api/v2/consultation-appointment/';
const PAYMENTS = '/api/v1/payment-request/';
const beneath = { includeHiddenElements: true };

async function open(haveNumbers = true, others: Parameters<typeof openScreen>[4] = {}) {
  const client = await startClient();
  const account = client.signIn('rich');
  if (!haveNumbers) for (const person of account.people) person.phone = undefined;
  const { world } = client.service;
  const page = openScreen(client, 'ConsultationAppointmentBook', PaidBookingScreen, undefined, {
    TabStack: PendingPayment,
    ...others,
  });
  await screen.findByTestId('report-item0');
  const bodies = () =>
    world.requests.filter(({ method, path }) => method === 'POST' && path === CREATE).map(({ body }) => body);
  return { ...client, ...page, world, account, bodies };
}

const press = async (id: string | RegExp) => {
  const [found] = await screen.findAllByTestId(id, beneath);
  fireEvent.press(found as NonNullable<typeof found>);
};
/** Up to the time, by video. */
async function choose(length: string) {
  await press('report-item0');
  await press('next');
  await press(length);
  const question = screen.queryByText('It’s fine');
  if (question) fireEvent.press(question);
  await press('next');
  await press('channel-item2');
  await press('next');
  await press(/^slot-item/);
  await press('next');
}
async function chooseMethod(type: string) {
  await press(`method-${type}`);
  await press('next');
}

/** "Book" takes the place of "Next", whose double tap books nothing. */
async function book() {
  await act(() => new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP)));
  await press('book');
}

afterEach(() => act(dismissPopup));

it('books owned time without payment, and Back then leads home', async () => {
  const { bodies, route, account } = await open();
  // However slow this machine is, both taps come at once
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await choose('track-item1');
  await press('book');
  clock.mockRestore();
  await act(() => new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP)));
  expect(bodies()).toEqual([]);
  await book();
  await screen.findByText('Booked successfully!');
  expect(bodies()).toEqual([
    expect.objectContaining({
      is_family: true,
      duration_selected: expect.objectContaining({ duration: 60, isSelected: true }),
    }),
  ]);
  expect(bodies()[0]).not.toHaveProperty('payment_type');
  expect(account.bookings.ownedTime).toEqual([30]);
  act(() => void pressBack());
  expect(route()?.name).toBe('TabStack');
});

it('own time that has been used is offered no longer, also when nothing can be read after it', async () => {
  const client = await startClient();
  client.signIn('rich');
  openScreen(client, 'ConsultationBookingV2', ConsultationBookingV2Screen, undefined, {
    ConsultationAppointmentBook: PaidBookingScreen,
  });
  await screen.findByText(/^60-min/);
  await press('book-session');
  await choose('track-item1');
  client.service.world.rules.push({ method: 'GET', path: '/api/', status: 500 });
  await book();
  await screen.findByText('Booked successfully!');
  act(dismissPopup);
  act(() => NavigationHelper.navigate('ConsultationBookingV2'));
  await screen.findByText(/^30-min/);
  expect(screen.queryByText(/^60-min/)).toBeNull();
});

it('a session that waits for a gateway stands among the others after the client has ended, and can be given back', async () => {
  const client = await startClient();
  const { payments } = client.signIn('rich');
  openScreen(client, 'ConsultationAppointmentBook', PaidBookingScreen);
  await choose('product-item1');
  await chooseMethod('VNPAY');
  await book();
  await waitFor(() => expect(payments[0]?.type).toBe('VNPAY'));
  cleanup();

  const again = await client.restart();
  await again.store.dispatch(profileKept(structuredClone(client.service.world.find('rich')?.profile as never)));
  openScreen(again, 'ConsultationBookingV2', ConsultationBookingV2Screen, undefined, {
    TransactionDetail: TransactionScreen,
  });
  const held = await screen.findByTestId(/^held-item-/);
  await within(held).findByText(/^Held for you until \d/);
  fireEvent.press(held);
  await press('cancel-transaction');
  fireEvent.press(await screen.findByText('Yes'));
  await waitFor(() => expect(screen.queryByTestId(/^held-item-/, beneath)).toBeNull());
  expect(payments[0]?.status).toBe(PaymentStatus.CANCELLED);
});

it('a transfer is booked at once, and its payment can be opened', async () => {
  const { bodies, route, account, world } = await open();
  await choose('product-item1');
  await chooseMethod('BANK');
  world.rules.push({ method: 'POST', path: CREATE, delay: 100, times: 1 });
  await book();
  await waitFor(() => expect(bodies()).toHaveLength(1));
  // The home page asks for it all the same
  world.rules.push({ path: PAYMENTS, status: 500 });
  await screen.findByText(/^Held for you until \d/);
  fireEvent.press(screen.getByText('Pay now'));
  expect(bodies()).toEqual([expect.objectContaining({ payment_type: 'BANK' })]);
  within(screen.getByTestId('pending-payment', beneath)).getByText(account.payments[0]?.uuid ?? '-', beneath);
  expect(route()).toMatchObject({
    name: 'TransactionDetail',
    params: { itemTransaction: { payment_request_id: account.payments[0]?.id } },
  });
});

it.each([
  ['what waits for a transfer stands', 'BANK', PaymentStatus.NEW],
  ['what would be paid at a gateway is given back', 'VNPAY', PaymentStatus.CANCELLED],
])('opens nothing over a page that has come in front meanwhile: %s', async (_, method, status) => {
  const { world, bodies, route, account } = await open();
  await choose('product-item1');
  await chooseMethod(method);
  world.rules.push({ method: 'POST', path: CREATE, returnDelay: 1000, times: 1 });
  await book();
  await waitFor(() => expect(bodies()).toHaveLength(1));
  act(() => NavigationHelper.navigate('TransactionHistory'));
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 1300)));
  await waitFor(() => expect(account.payments[0]).toMatchObject({ type: method, status }));
  expect(route()?.name).toBe('TransactionHistory');
  expect(screen.queryByText(/^Held for you/)).toBeNull();
});

it('after a lost answer nothing is bought twice: what is held is paid or given back first', async () => {
  const { world, bodies, account } = await open();
  const sessions = account.bookings.appointments.length;
  await choose('product-item1');
  await chooseMethod('BANK');
  world.rules.push({ method: 'POST', path: CREATE, losesAnswer: true, times: 1, delay: 1000 });
  await book();
  await waitFor(() => expect(bodies()).toHaveLength(1));
  // Nor can anybody look what has become of it, or which times there are now
  const times = { method: 'GET', path: `${CREATE}available-time/`, status: 500 };
  world.rules.push({ method: 'GET', path: PAYMENTS, status: 500, times: 1 }, { ...times, times: 1 });
  await waitFor(() => expect(world.requests).toContainEqual(expect.objectContaining(times)));
  await screen.findByTestId('try-again', beneath);
  expect(screen.getByText(/may have been sent all the same/)).toBeOnTheScreen();
  act(dismissPopup);

  // Another time, another press
  await press('try-again');
  await press(/^slot-item/);
  await press('next');
  await press('next');
  await book();
  await screen.findByText(/^Your booking did go through/);
  expect(bodies()).toHaveLength(1);
  expect(account.bookings.appointments).toHaveLength(sessions + 1);
  fireEvent.press(screen.getByText('Cancel transaction'));
  await screen.findByText('Nothing was booked. Please try again.');
  expect(account.payments[0]).toMatchObject({ type: 'BANK', status: 4 });
  expect(account.bookings.appointments).toHaveLength(sessions);
});

it('a gateway decides: paid shows the booking, left loads new times', async () => {
  const { bodies, route, account } = await open();
  await choose('product-item1');
  await chooseMethod('VNPAY');
  await book();
  await waitFor(() => expect(route()?.name).toBe('CheckoutScreen'));
  expect(screen.queryByText('Booked successfully!')).toBeNull();

  const checkout = route()?.params as RouteParams['CheckoutScreen'] | undefined;
  const [payment] = account.payments;
  expect(checkout?.uuid).toBe(payment?.uuid);
  if (payment) markPaid(payment);
  act(() => checkout?.answer({ status: 2 }));
  await screen.findByText('Paid');
  expect(bodies()).toHaveLength(1);

  // A message takes its place: what lies below has nothing more to book, and leads home
  act(dismissPopup);
  act(() => NavigationHelper.goBack());
  expect(screen.getByTestId('book', beneath)).toBeDisabled();
  act(() => void pressBack());
  expect(route()?.name).toBe('TabStack');
});

it.each([
  ['the arrow', () => void pressBack()],
  ['a link', () => NavigationHelper.navigate('TabHome')],
])('a payment that is cancelled at the gateway’s page by %s gives the time back', async (_, leave) => {
  const pages = { CheckoutScreen: WalletPaymentScreen, WebviewPay: WebPayScreen };
  const { route, account } = await open(true, pages);
  await choose('product-item1');
  await chooseMethod('VNPAY');
  await book();
  await waitFor(() => expect(route()?.name).toBe('WebviewPay'));
  act(leave);
  fireEvent.press(await screen.findByText('Cancel Payment'));
  await waitFor(() => expect(account.payments[0]?.status).toBe(PaymentStatus.CANCELLED));
  await waitFor(() => expect(route()?.name).toBe('TabStack'));
});

it('calls whoever takes part, and asks for a number that is missing', async () => {
  await open(false);
  await press('report-item0');
  await press('next');
  await press('product-item1');
  await press('next');
  await press('channel-item1');
  await screen.findByTestId('input-phone', beneath);
  expect(screen.getByTestId('add-number', beneath)).toBeTruthy();
  expect(screen.getByTestId('next', beneath)).toBeDisabled();
});

it('what a step offers is asked for again there, and a step opened again drops what loads for the next one', async () => {
  const { world } = await open();
  await press('report-item0');
  world.rules.push({ path: `${CREATE}duration/`, status: 500, times: 1 });
  await press('next');
  await press('try-again');
  await press('product-item1');
  world.rules.push({ path: '/api/v1/consultation-method/', returnDelay: 100, times: 1 });
  await press('next');
  await press('step-1');
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 200)));
  expect(screen.getByTestId('report-item0', beneath)).toBeTruthy();
  expect(screen.queryByTestId('channel-item0', beneath)).toBeNull();
});

it('a time that has gone meanwhile is told, and only the time is chosen again', async () => {
  const { world, bodies } = await open();
  await choose('track-item1');
  const others = world.find('free')?.bookings.appointments ?? [];
  // Somebody else has all of them
  for (const one of others.slice(0, 1)) others.push({ ...one, start: 0, end: Number.MAX_SAFE_INTEGER / 1000 });
  world.rules.push({ path: `${CREATE}available-time/`, returnDelay: 100, times: 1 });
  await book();
  await screen.findByText(/^Somebody has just taken/);
  // Impatient: the new times are still on their way
  await press('step-4');
  await screen.findByText(/^No slot available/, beneath);
  expect(bodies()).toHaveLength(1);
  expect(screen.getByTestId('step-3', beneath)).toHaveTextContent(/By video/);
  expect(screen.getByTestId('next', beneath)).toBeDisabled();
});
