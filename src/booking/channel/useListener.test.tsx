/*
 * Runs `useListener` together with its rows against a test service, and checks who is called after
 * a reload, after a change of those taking part, and after a number has been added. `Host` is the
 * page around the hook: it draws the rows and the layers and hands the hook's result to the tests
 * through `current`.
 */
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startClient } from '../../../testing/startClient';
import LayerHost from '../../components/layers/LayerHost';
import { dismissPopup } from '../../foundation/popup';
import ListenerRows from './ListenerRows';
import { type Listening, useListener } from './useListener';

// A busy machine needs longer than the usual second
configure({ asyncUtilTimeout: 10_000 });

const PEOPLE = '/api/v1/customer/lite-customers/';
/**
 * Lets queries find what is hidden from accessibility, as the fields of the sheet may be.
 */
const beneath = { includeHiddenElements: true };
/**
 * Replaced at each render of `Host`, so read it anew after every act.
 */
let current: Listening;
/**
 * A plain variable: a change reaches the hook at the next render, which the tests bring about by a
 * reload.
 */
let takingPart: number[];

function Host() {
  // The first person is the preferred one, so a reversed list would change the listener if the
  // choice didn't hold.
  current = useListener(takingPart, (people) => people[0], { id: 2, meeting_type: 2 });
  return (
    <>
      <ListenerRows listening={current} channel={{ id: 2, meeting_type: 2 }} />
      {current.layers}
    </>
  );
}

async function open() {
  takingPart = [9901, 9902];
  const { service, signIn, store } = await startClient();
  signIn('free');
  render(
    <Provider store={store}>
      <LayerHost>
        <Host />
      </LayerHost>
    </Provider>,
  );
  await screen.findByTestId('listener-9902');
  return service.world;
}
/**
 * Lets half a second of real time pass inside `act`, so that updates due by then are applied.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 500)));

afterEach(() => act(dismissPopup));

it('a reload brings new numbers, and never another person', async () => {
  const world = await open();
  expect(current.listener?.id).toBe(9901);
  fireEvent.press(screen.getByTestId('listener-9902'));
  world.find('free')?.people.reverse();
  act(current.people.reload);
  await waitFor(() => expect(current.people.content?.[0]).toMatchObject({ id: 9903 }));
  expect(current.listener).toMatchObject({ id: 9902 });
});

it('whoever no longer takes part isn’t called either', async () => {
  await open();
  fireEvent.press(screen.getByTestId('listener-9902'));
  takingPart = [9901];
  act(current.people.reload);
  await waitFor(() => expect(current.listener).toMatchObject({ id: 9901 }));
});

it('whoever has no number is called only once it is confirmed', async () => {
  const world = await open();
  fireEvent.press(screen.getByTestId('listener-9903'));
  fireEvent.changeText(await screen.findByTestId('input-phone', beneath), '0912000111');
  fireEvent.press(screen.getByTestId('submit-contact-number', beneath));
  await screen.findByTestId('input-otp');
  // The code is on its way, and may never be typed
  expect(current.listener?.id).toBe(9901);

  // With this path failing, the new number must reach the listener without a fresh list.
  world.rules.push({ path: PEOPLE, status: 500 });
  fireEvent.changeText(screen.getByTestId('input-otp'), '123456');
  await settle();
  await settle();
  fireEvent.press(await screen.findByText('Back to Consultant Booking'));
  expect(current.listener).toMatchObject({ id: 9903, national_number: '912000111' });
});
