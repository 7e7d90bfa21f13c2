/*
 * Opens the screens of a trait and its genes against a simulated service and looks at what they
 * draw, where they lead and whether they stay open. `start` signs in and adds rules, each of which
 * replaces or delays the service's reply for a path. Paths without a rule are answered from the
 * service's own data, so a test names only what should go wrong.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import type { RouteParams } from '../../../core/navigation/routes';
import { getTestReportItemDetail } from '../../../core/reports/endpoints';
import { bodyOf } from '../../../core/request/reply';
import PhenoTypeItem from './PhenoTypeItem';
import PhenoTypeScreen from './PhenoTypeScreen';
import ReportAnalyticScreen from './ReportAnalyticScreen';

const ITEM = '/api/v1/test-report/501/test-section/5011/test-item/301/';
const vitaminD: RouteParams['PhenoTypeScreen'] = {
  id: 501,
  section_id: 5011,
  item: { id: 301, category: { name: 'Vitamin D' } },
  testReportsID: 81,
};

async function start(...rules: object[]) {
  const client = await startClient();
  client.signIn('lab');
  client.service.world.rules.push(...(rules as []));
  return client;
}

it('shows a result with its findings and leads to its genes', async () => {
  const { route } = openScreen(await start(), 'PhenoTypeScreen', PhenoTypeScreen, vitaminD);
  expect(await screen.findByText('Holds on to vitamin D')).toBeTruthy();
  expect(screen.getByText('3 results with recommendations')).toBeTruthy();
  fireEvent.press(screen.getByText('Show list of genes'));
  expect(route()).toMatchObject({ name: 'ReportAnalyticScreen', params: { id: 501, section_id: 5011 } });
});

it('closes with the reason when the result can’t be had', async () => {
  // The message in the failed reply's body is the very text that the user is expected to see.
  const client = await start({ path: ITEM, status: 500, body: { message: 'Busy' } });
  const { isOpen } = openScreen(client, 'PhenoTypeScreen', PhenoTypeScreen, vitaminD);
  expect(await screen.findByText('Busy')).toBeTruthy();
  expect(isOpen()).toBe(false);
});

// Only the `id` of the answer varies. With none, nothing contradicts the request for 301 and the
// page stays; with 302 the answer belongs elsewhere, so an error is shown and the page closes.
it.each([
  ['that doesn’t say which one it is', undefined, true],
  ['of another trait', 302, false],
])('an answer %s: %s, open: %s', async (_, id, opens) => {
  const client = await start();
  // `id` comes after the spread and so replaces the one in the genuine answer, even when it is
  // undefined.
  const body = { ...bodyOf(await getTestReportItemDetail(301, 5011, 501)), id };
  client.service.world.rules.push({ path: ITEM, status: 200, body });
  const { isOpen } = openScreen(client, 'PhenoTypeScreen', PhenoTypeScreen, vitaminD);
  await screen.findByText(opens ? 'Holds on to vitamin D' : /error/);
  expect(isOpen()).toBe(opens);
});

it('says that a definition couldn’t be had, and asks for it again', async () => {
  const client = await start({ path: '/api/v1/report-overview-templates/', status: 500 });
  openScreen(client, 'PhenoTypeScreen', PhenoTypeScreen, vitaminD);
  fireEvent.press(await screen.findByText(/^What is/));
  const again = await screen.findByText('Tap to try again');
  // Emptied in place, as the service reads this very array: the second attempt then gets a proper
  // answer.
  client.service.world.rules.length = 0;
  await act(async () => fireEvent.press(again));
  expect(await screen.findByText(/take up calcium/)).toBeTruthy();
});

it('shows the gene that was pressed last, whichever answer comes last', async () => {
  // One gene's answer is held back by 60, so that the answers can arrive in another order than the
  // presses.
  const client = await start({ path: `${ITEM}gene-item/30102/`, returnDelay: 60 });
  openScreen(client, 'ReportAnalyticScreen', ReportAnalyticScreen, vitaminD);
  fireEvent.press(await screen.findByText('GC'));
  // The dialog of the first gene may hide the table from queries by now, so hidden elements are
  // searched too.
  fireEvent.press(screen.getByText('DHCR7', { includeHiddenElements: true }));
  // Waits for the delayed answer as well. Without this the checks below could pass before the late
  // one had a chance to replace the newer gene.
  await waitFor(() => expect(client.service.world.requests.filter(({ status }) => status === 200).length).toBe(3));
  expect(screen.getByText('Gene: DHCR7')).toBeTruthy();
  expect(screen.queryByText('Gene: GC')).toBeNull();
});

/**
 * Drawn in place of the real screen, so the item comes from here and `vitaminD` only fills the
 * route.
 */
const Unknown = () => <PhenoTypeItem item={{ status: 7, result: 'New kind of result' }} />;

it('gives a kind of result that it doesn’t know no sign', async () => {
  openScreen(await start(), 'PhenoTypeScreen', Unknown, vitaminD);
  expect(screen.getByText('New kind of result')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});
