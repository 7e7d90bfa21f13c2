/*
 * Checks the tracking of samples on two levels. The first tests call the pure functions that read
 * the route's parameter and pick a step's day. The others open the whole screen for a signed-in
 * buyer against the test service and go by what can be read or pressed there. The sample's id
 * selects the case, and the flag passed with it the layout.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import type { SampleParam } from '../../core/navigation/params/profiles';
import { readSample } from './readSample';
import { dayOfStep } from './stepRules';
import TrackingProfileScreen from './TrackingProfileScreen';

// The push message holds what makes its notation differ from JSON: single quotes, an apostrophe
// inside double quotes, and True, False and None. The last case breaks off in the middle and must
// give an empty record instead of throwing.
it.each<[string, SampleParam, object]>([
  [
    'a tested person',
    { name: 'An', gender: 2, gene_test: { id: 7, apply_new_external_states: true } },
    { id: 7, isNewModel: true, name: 'An', gender: 2 },
  ],
  [
    'a report on its way',
    { gene_test: { id: 7 }, customer: { name: 'An', gender: 2 } },
    { id: 7, isNewModel: undefined, name: 'An', gender: 2 },
  ],
  [
    'a push message',
    {
      gender: '1',
      gene_test: `{'id': 12, 'owner': "Conor O'Neil", 'is_kid': False, 'kit': None, 'apply_new_external_states': True}`,
    },
    { id: 12, isNewModel: true, gender: 1 },
  ],
  ['a text that is no record', { gene_test: "{'id': " }, { id: undefined, isNewModel: undefined }],
])('knows whose sample it is, and which, from %s', (_, told, sample) => {
  // Compares only the fields that a case lists, so the push message may leave the name open.
  expect(readSample(told)).toMatchObject(sample);
});

it('dates a step that has been reached, and the last one when the report has a day', () => {
  const step = { active: true, changed_at: '2026-12-10', report_available_at: '2027-01-08' };
  expect(dayOfStep(step, false)).toBe('2026-12-10');
  expect(dayOfStep({ ...step, active: false }, false)).toBeUndefined();
  expect(dayOfStep({ ...step, active: false }, true)).toBe('2027-01-08');
  // The last step doesn't fall back on the day it was reached: without a report's day it has none,
  // even when active.
  expect(dayOfStep({ active: true, changed_at: '2026-12-10' }, true)).toBeUndefined();
});

/**
 * Returns the opener uncalled, so that a test can set up the service's answers before the screen
 * loads.
 */
const openSample = async (id: number, isNewModel = true) => {
  const client = await startClient();
  client.signIn('buyer');
  const gene_test = { id, apply_new_external_states: isNewModel };
  const opened = () =>
    openScreen(client, 'TrackingProfileScreen', TrackingProfileScreen, {
      geneTest: { name: 'Chi', gender: 2, gene_test },
    });
  return { ...client, opened };
};

it('tells the steps in three tenses; the current card stays open, others open and close', async () => {
  const { opened } = await openSample(99030);
  opened();
  await screen.findByText('Sample is being checked');
  screen.getByText('Sample received');
  expect(screen.queryByText(/enough saliva and whether/)).not.toBeNull();
  // Looked up anew each time, since opening and closing swap one pressable element for another and
  // a kept one would be stale.
  const ahead = () => screen.getByRole('button', { name: /Reading the DNA/ });
  fireEvent.press(ahead());
  expect(ahead()).toBeExpanded();
  fireEvent.press(ahead());
  expect(ahead()).toBeCollapsed();
});

it('says that the steps could not be loaded, and loads them again', async () => {
  const { service, opened } = await openSample(99050, false);
  // Fails a single time: the first load meets the error, and the one after the press gets through.
  service.world.rules.push({ path: '/api/v1/gene-test/', status: 500, times: 1 });
  opened();
  fireEvent.press(await screen.findByTestId('try-again'));
  await screen.findByText('QUALITY CHECK');
});

it('closes for a sample that the service doesn’t have', async () => {
  const { opened } = await openSample(1);
  const { isOpen } = opened();
  // The closing follows the service's answer and has to be waited for; the message is looked for
  // only after it.
  await waitFor(() => expect(isOpen()).toBe(false));
  screen.getByText('Not found');
});

it('tells older samples in their own steps', async () => {
  const { opened } = await openSample(99050, false);
  opened();
  await screen.findByText('QUALITY CHECK');
});
