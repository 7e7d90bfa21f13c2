import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { cancelPayment } from '../../core/payments/cancelPayment';
import { outdate } from '../../core/request/loads';
import { PaymentStatus } from '../../foundation/constants/commerce';
import { dismissPopup } from '../../foundation/popup';
import FreeBookingScreen from '../freeBooking/FreeBookingScreen';
import ConsultationBookingScreen from './ConsultationBookingScreen';

const DAY = 86_400_000;
const LISTS = '/api/v1/consultation-appointment/search-by-user/';
const beneath = { includeHiddenElements: true };

const press = async (id: string | RegExp) => {
  const [found] = await screen.findAllByTestId(id, beneath);
  fireEvent.press(found as NonNullable<typeof found>);
};

afterEach(() => act(dismissPopup));

it('a session that was moved, booked or cancelled stands so at once, also while the lists can’t be read', async () => {
  const client = await startClient();
  const { bookings } = client.signIn('free');
  const { rules } = client.service.world;
  openScreen(client, 'ConsultationBooking', ConsultationBookingScreen, undefined, {
    AppointmentBooking: FreeBookingScreen,
  });
  const row = (id?: number) => screen.findByTestId(`upcoming-item-${id}`, beneath);
  // One of today may have begun
  const session = bookings.appointments.find(
    ({ isFixed, members, start }) => !isFixed && members.length === 1 && start * 1000 > Date.now() + DAY,
  );

  await press(`upcoming-item-${session?.id}`);
  await press('reschedule');
  await screen.findAllByTestId(/^slot-\d+$/);
  rules.push({ path: LISTS, status: 500 });
  await press(/^slot-\d+$/);
  await press('book');
  await screen.findByText(/^Your former time .* is given up\.$/);
  await press('finish');
  const [hour] = new Date((session?.start ?? 0) * 1000).toLocaleTimeString('en-US').split(':');
  await waitFor(async () => expect(await row(session?.id)).toHaveTextContent(new RegExp(`^\\D*\\d+\\D*${hour}:`)));
  // What else has changed nobody knows
  await screen.findByTestId('outdated');

  await press(`upcoming-item-${session?.id}`);
  await press('cancel-session');
  fireEvent.press(await screen.findByText('Yes'));
  expect(await screen.findByTestId(`past-item-${session?.id}`)).toHaveTextContent(/Canceled$/);
  expect(screen.queryByTestId(`upcoming-item-${session?.id}`, beneath)).toBeNull();

  const booked = screen.getAllByTestId(/^upcoming-item-/, beneath).length;
  await press('book-9902');
  await press('next');
  await press('channel-3');
  await press('next');
  await press(/^slot-\d+$/);
  await press('book');
  await press('finish');
  await waitFor(() => expect(screen.getAllByTestId(/^upcoming-item-/, beneath)).toHaveLength(booked + 1));
  expect(screen.queryByTestId('book-9902', beneath)).toBeNull();
});

it('the details of a session follow the counsellor, who moves it and then cancels it', async () => {
  const client = await startClient();
  const { bookings } = client.signIn('free');
  const session = bookings.appointments.find(({ members }) => members.length === 1);
  if (!session) throw new Error('Nothing is booked');
  openScreen(client, 'ConsultationBooking', ConsultationBookingScreen);
  await press(`upcoming-item-${session.id}`);
  session.start += 2 * 3600;
  session.end += 2 * 3600;
  act(() => outdate('sessions'));
  const time = new Date(session.start * 1000).toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit' });
  const details = await screen.findByTestId('session-detail');
  await waitFor(() => expect(details).toHaveTextContent(new RegExp(time.replace(/\W[AP]M/, ''))));
  bookings.appointments.splice(bookings.appointments.indexOf(session), 1);
  act(() => outdate('sessions'));
  await waitFor(() => expect(screen.queryByTestId('session-detail')).not.toBeOnTheScreen());
});

it('a session that was held for a payment goes with it', async () => {
  const client = await startClient();
  const { payments } = client.signIn('full');
  const held = { id: 1, scheduled_at: new Date(Date.now() + 3_600_000).toISOString() };
  client.service.world.rules.push({ path: LISTS, status: 200, body: { incoming: [held] }, times: 1 });
  openScreen(client, 'ConsultationBooking', ConsultationBookingScreen);
  await screen.findByTestId('upcoming-item-1');
  await act(() => cancelPayment(payments.find(({ status }) => status === PaymentStatus.NEW)?.id ?? 0));
  await waitFor(() => expect(screen.queryByTestId('upcoming-item-1')).not.toBeOnTheScreen());
});
