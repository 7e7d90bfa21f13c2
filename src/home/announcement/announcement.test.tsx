import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { startClient } from '../../../testing/startClient';
import LayerHost from '../../components/layers/LayerHost';
import Popup from '../../components/popup/Popup';
import { actionUpdateUserProfile } from '../../core/account/userProfileSlice';
import { actionGetListBooking } from '../../core/booking/bookingSlice';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { dismissPopup } from '../../foundation/popup';
import ConsultationAnnounc from './ConsultationAnnounc';

const EVENTS = '/api/v1/event-log/';

function Page() {
  const [announcBook, setAnnouncBook] = useState(true);
  return <ConsultationAnnounc announcBook={announcBook} setAnnouncBook={setAnnouncBook} />;
}

async function open(failing?: string) {
  const { store, service, signIn } = await startClient();
  const { profile } = signIn('questions');
  store.dispatch(actionUpdateUserProfile(profile));
  store.dispatch(actionGetListBooking());
  await waitFor(() => expect(store.getState().booking.booking.available_q_and_a).toHaveLength(1));
  if (failing) service.world.rules.push({ path: failing, status: 500, body: { message: 'Not now' } });
  render(
    <Provider store={store}>
      <LayerHost>
        <Page />
      </LayerHost>
      <Popup />
    </Provider>,
  );
  return { store, profile, sent: () => service.world.requests.map(({ method, path }) => `${method} ${path}`) };
}

/** Elements that a popup covers. */
const beneath = { includeHiddenElements: true };
const press = (text: string) => fireEvent.press(screen.getByText(text));
const announcement = () => screen.queryByText('You have new free Q&A sessions', beneath);

afterEach(() => act(dismissPopup));

it('shows where the sessions are booked once they are accepted', async () => {
  const navigate = jest.spyOn(NavigationHelper, 'navigate').mockReturnValue();
  const { sent } = await open();
  press('Receive');
  fireEvent.press(await screen.findByText('Book'));
  expect(sent().filter((request) => request.endsWith(EVENTS))).toHaveLength(1);
  expect(navigate).toHaveBeenCalledWith('ChooseTypeSessionBook');
  expect(screen.queryByText('Got it')).toBeNull();
});

it('stays, and says why, when the answer does not arrive', async () => {
  await open(EVENTS);
  press('Receive');
  await screen.findByText('Not now');
  expect(announcement()).toBeTruthy();
});

it('goes for good when the sessions are declined', async () => {
  const { store, profile, sent } = await open();
  press('No, thanks');
  press('I’m sure');
  await waitFor(() => expect(announcement()).toBeNull());
  expect(sent()).toContain(`POST /api/v1/user-profile/${profile.id}/reject-q-and-a/`);
  await waitFor(() => expect(store.getState().booking.booking.available_q_and_a).toEqual([]));
});
