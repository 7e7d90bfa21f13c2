import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { type ScrollView, Text, type View } from 'react-native';
import { showCard } from '../../../testing/showCard';
import { useSessions } from '../../core/booking/loads';
import { dismissPopup } from '../../foundation/popup';
import ConsultationAnnounc from './ConsultationAnnounc';

const EVENTS = '/api/v1/event-log/';

const home = { page: createRef<ScrollView>(), content: createRef<View>() };

function Page() {
  const [announcBook, setAnnouncBook] = useState(true);
  const { content } = useSessions();
  return (
    <>
      <ConsultationAnnounc announcBook={announcBook} setAnnouncBook={setAnnouncBook} home={home} />
      <Text>{`${content?.available_q_and_a.length} offered`}</Text>
    </>
  );
}

/** Elements that a popup covers. */
const beneath = { includeHiddenElements: true };
const press = (text: string) => fireEvent.press(screen.getByText(text));
const announcement = () => screen.queryByText('You have new free Q&A sessions', beneath);

afterEach(() => act(dismissPopup));

it('shows where the sessions are booked once they are accepted', async () => {
  const { sent, opened } = await showCard(Page, 'questions');
  press('Receive');
  fireEvent.press(await screen.findByText('Book'));
  expect(sent().filter((request) => request.endsWith(EVENTS))).toHaveLength(1);
  expect(opened).toEqual([['ChooseTypeSessionBook']]);
  expect(screen.queryByText('Got it')).toBeNull();
});

it('stays, and says why, when the answer does not arrive', async () => {
  const { service } = await showCard(Page, 'questions');
  service.world.rules.push({ path: EVENTS, status: 500, body: { message: 'Not now' } });
  press('Receive');
  await screen.findByText('Not now');
  expect(announcement()).toBeTruthy();
});

it.each([
  ['every load after it fails', {}],
  ['the answer gets lost', { losesAnswer: true }],
])('declined sessions are offered nowhere, also when %s', async (_, { losesAnswer }: { losesAnswer?: boolean }) => {
  const { store, service } = await showCard(Page, 'questions');
  const { id } = store.getState().userprofile.userprofile;
  if (losesAnswer) service.world.rules.push({ path: `/api/v1/user-profile/${id}/reject-q-and-a/`, losesAnswer });
  else service.world.rules.push({ method: 'GET', path: '/api/', status: 500 });
  press('No, thanks');
  press('I’m sure');
  await waitFor(() => expect(announcement()).toBeNull());
  expect(screen.getByText('0 offered', beneath)).toBeTruthy();
});

it('goes for good when the sessions are declined', async () => {
  const { store, sent } = await showCard(Page, 'questions');
  const { id } = store.getState().userprofile.userprofile;
  press('No, thanks');
  press('I’m sure');
  await waitFor(() => expect(announcement()).toBeNull());
  expect(sent()).toContain(`POST /api/v1/user-profile/${id}/reject-q-and-a/`);
});
