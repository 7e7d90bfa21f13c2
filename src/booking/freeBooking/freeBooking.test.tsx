import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { getBookings } from '../../core/booking/loads';
import type { Bookings } from '../../core/booking/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { FreeBookingParams } from '../../core/navigation/params/booking';
import { setTransport } from '../../core/request/send';
import { dismissPopup } from '../../foundation/popup';
import FreeBookingScreen from './FreeBookingScreen';

const A = '/api/v1/consultation-appointment/';
const QUESTIONS = '/api/v1/q-and-a-question/bulk-create/';
const beneath = { includeHiddenElements: true };

async function open(params: (lists: Bookings) => FreeBookingParams, unreachable?: number) {
  const client = await startClient();
  for (const person of client.signIn('free').people) {
    person.phone = person.id === unreachable ? undefined : '+84901234567';
  }
  const { world } = client.service;
  const lists = (await getBookings()) ?? {};
  const page = openScreen(client, 'AppointmentBooking', FreeBookingScreen, params(lists));
  const bodies = (path: string) =>
    world.requests.filter((request) => request.method === 'POST' && request.path === path).map(({ body }) => body);
  return { ...client, ...page, world, lists, bodies };
}

const press = async (id: string | RegExp) => {
  const [found] = await screen.findAllByTestId(id, beneath);
  fireEvent.press(found as NonNullable<typeof found>);
};
/** The first of the free times, and Book. */
async function bookFirstSlot(times = 1) {
  const [slot] = await screen.findAllByTestId(/^slot-\d+$/);
  fireEvent.press(slot as NonNullable<typeof slot>);
  const book = await screen.findByTestId('book', beneath);
  for (let time = 0; time < times; time += 1) fireEvent.press(book);
}

afterEach(() => act(dismissPopup));

it('books one person by phone, once for two presses', async () => {
  const { bodies } = await open(({ available }) => ({ dataReport: available?.[1], testReportIds: [503] }));
  await press('next');
  await press('channel-2');
  await press('next');
  await bookFirstSlot(2);
  await press('finish');
  expect(bodies(A)).toEqual([
    expect.objectContaining({ customer_id: 9902, test_report_ids: [503], customer_listen_consultation_id: 9902 }),
  ]);
  expect(bodies(QUESTIONS)).toEqual([]);
});

it('is told where it was asked for: not over a page that has come in front meanwhile', async () => {
  const { bodies, world } = await open(({ available }) => ({ dataReport: available?.[1], testReportIds: [503] }));
  await press('next');
  await press('channel-3');
  await press('next');
  world.rules.push({ method: 'POST', path: A, returnDelay: 1000, times: 1 });
  await bookFirstSlot();
  await waitFor(() => expect(bodies(A)).toHaveLength(1));
  act(() => NavigationHelper.navigate('TransactionHistory'));
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 1300)));
  expect(screen.queryByTestId('finish', beneath)).toBeNull();
  act(() => NavigationHelper.goBack());
  await screen.findByTestId('finish', beneath);
});

it('books a family by video, without a listener', async () => {
  const { bodies } = await open(() => ({ familyBooking: true }));
  await press('person-9902');
  await press('report-503');
  await press('save-member');
  await press('next');
  await press('channel-3');
  await press('next');
  await bookFirstSlot();
  await screen.findByTestId('finish');
  const [body] = bodies(`${A}family-booking/`);
  expect(body).toMatchObject({ family_members: [{ customer_id: 9902, test_report_ids: [503] }] });
  expect(body).not.toHaveProperty('customer_listen_consultation_id');
});

it('calls nobody who takes no part, and asks for the number that is missing', async () => {
  const { world } = await open(() => ({ familyBooking: true }), 9902);
  await press('person-9902');
  await press('report-503');
  await press('save-member');
  world.rules.push({ path: '/api/v1/customer/lite-customers/', delay: 200 });
  await press('next');
  await press('channel-2');
  // At once, without another press
  await screen.findByTestId('input-phone', beneath);
  expect(screen.getByTestId('listener-9902', beneath)).toBeChecked();
  expect(screen.getByTestId('listener-9901', beneath)).not.toBeChecked();
  expect(screen.getByTestId('add-number', beneath)).toBeTruthy();
  expect(screen.getByTestId('next', beneath)).toBeDisabled();
});

it.each([
  ['one person', 2, { customer_id: 9901, test_report_ids: [501] }],
  [
    'a family',
    1,
    { family_members: [9901, 9902, 9903].map((customer_id) => expect.objectContaining({ customer_id })) },
  ],
])('moves the session of %s as it is', async (_, place, expected) => {
  const { bodies, lists } = await open(({ incoming }) => {
    const session = incoming?.[place];
    return { dataReport: session, infoSession: session, isReschedule: true, familyBooking: session?.is_family };
  });
  await bookFirstSlot();
  await screen.findByTestId('finish');
  const session = lists.incoming?.[place];
  const [body] = bodies(`${A}${session?.id}/rescheduled/`);
  expect(body).toMatchObject({ ...expected, consultation_method_id: session?.consultation_method?.id });
  expect(body).not.toHaveProperty('customer_listen_consultation_id');
});

it('offers what belongs to the choice as it is now, and other times after a refusal', async () => {
  const { world, bodies } = await open(({ available }) => ({
    dataReport: available?.find(({ test_reports = [] }) => test_reports.length > 1),
  }));
  // All reports together make the longest session, which is told
  act(dismissPopup);
  const CHANNELS = '/api/v1/consultation-method/';
  // The first answer comes late, and is for other reports; the second one names nothing that could be chosen
  world.rules.push({ path: CHANNELS, status: 200, body: { results: [{ id: 99 }] }, returnDelay: 100, times: 1 });
  await press('next');
  await press('button-back');
  await press(/^report-/);
  world.rules.push({ path: CHANNELS, status: 200, body: { results: [] }, times: 1 });
  await press('next');
  await press('try-again');
  await press('channel-3');
  expect(screen.queryByTestId('channel-99')).toBeNull();
  await press('next');

  const [slot] = await screen.findAllByTestId(/^slot-\d+$/);
  const time = slot?.props.testID;
  const start = Number(time.slice('slot-'.length));
  const others = world.find('rich')?.bookings.appointments ?? [];
  others.push({ ...(others[0] as (typeof others)[0]), start, end: start + 600, status: 2 });
  await bookFirstSlot();
  await screen.findByText(/^Somebody has just taken/);
  await waitFor(() => expect(screen.queryAllByTestId(/^slot-\d+$/, beneath)).not.toHaveLength(0));
  expect(screen.queryByTestId(time, beneath)).toBeNull();
  expect(bodies(A)).toHaveLength(1);
});

it('sends the questions of the booked reports, and offers to send them again', async () => {
  const { bodies, world } = await open((lists) => ({
    dataReport: lists.available_q_and_a?.[0],
    type_of_consultation: 'Q_AND_A',
  }));
  const [field, other] = await screen.findAllByTestId(/^question-/);
  fireEvent.changeText(field as NonNullable<typeof field>, 'Which check-up comes first?');
  fireEvent.changeText(other as NonNullable<typeof other>, 'Not now');
  const [, unticked] = screen.getAllByTestId(/^report-/);
  fireEvent.press(unticked as NonNullable<typeof unticked>);
  world.rules.push({ path: QUESTIONS, status: 500, times: 2 });
  await press('next');
  await press('channel-3');
  await press('next');
  await bookFirstSlot();
  await press('send-questions');
  await screen.findByText('Your booking for a genetic consultation has been processed successfully.');
  const question = { test_report_id: 542, question: 'Which check-up comes first?' };
  expect(bodies(QUESTIONS)).toEqual(Array(3).fill({ appointment_id: expect.any(Number), questions: [question] }));
});

it('what was ticked and typed is there again after the end of the client, until it is booked', async () => {
  const opening = (lists: Bookings) =>
    ({ dataReport: lists.available_q_and_a?.[0], type_of_consultation: 'Q_AND_A' }) as const;
  const client = await open(opening);
  const [field] = await screen.findAllByTestId(/^question-/);
  fireEvent.changeText(field as NonNullable<typeof field>, 'Which check-up comes first?');
  const [, unticked] = screen.getAllByTestId(/^report-/);
  fireEvent.press(unticked as NonNullable<typeof unticked>);
  await client.persistor.flush();

  // Of the process that has ended no effect runs any more
  const next = await client.restart();
  openScreen(next, 'AppointmentBooking', FreeBookingScreen, opening(client.lists));
  await press('next');
  await press('channel-3');
  await press('next');
  await bookFirstSlot();
  await screen.findByTestId('finish');
  expect(client.bodies(A)).toMatchObject([{ test_report_ids: [542] }]);
  expect(client.bodies(QUESTIONS)).toMatchObject([{ questions: [{ question: 'Which check-up comes first?' }] }]);
  expect(next.store.getState().drafts).toEqual({});
});

it('never sends questions without their session: leaving looks for it once more', async () => {
  const { service, bodies, route, lists } = await open(({ available_q_and_a }) => ({
    dataReport: available_q_and_a?.[0],
    type_of_consultation: 'Q_AND_A',
    fromHome: true,
  }));
  let hasLists = false;
  setTransport(async (address, init) => {
    const { pathname } = new URL(address, 'http://service.test');
    if (pathname.endsWith('/search-by-user/') && !hasLists) throw new Error('offline');
    const reply = await service.handle(new Request(new URL(address, 'http://service.test'), init));
    return pathname === A && init.method === 'POST' ? Response.json({}, { status: 201 }) : reply;
  });
  for (const field of await screen.findAllByTestId(/^question-/)) fireEvent.changeText(field, 'Which check-up?');
  await press('next');
  await press('channel-3');
  await press('next');
  await bookFirstSlot();
  await press('send-questions');
  await waitFor(() => expect(screen.getByTestId('send-questions', beneath)).toBeEnabled());
  expect(bodies(QUESTIONS)).toEqual([]);

  hasLists = true;
  await press('finish');
  expect(route()?.name).toBe('TabStack');
  await waitFor(() => expect(bodies(QUESTIONS)).toHaveLength(1));
  const { incoming = [] } = (await getBookings()) ?? {};
  const known = new Set(lists.incoming?.map(({ id }) => id));
  expect(bodies(QUESTIONS)).toMatchObject([{ appointment_id: incoming.find(({ id }) => !known.has(id))?.id }]);
});
