/*
 * Opens whole report screens with a signed-in test client and checks what a reader sees: texts
 * that follow the language, a result that opens its own screen, and the stroke result in a
 * combined report.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { changeLanguage } from '../../../foundation/texts/i18n';
import ComboReportDetail from './ComboReportDetail';
import ReportDetailScreen from './ReportDetailScreen';

// The language is shared between tests, and the first one leaves it at Vietnamese.
afterEach(() => act(() => changeLanguage('en')));

it('changes the words of an open report with the language, and opens its results', async () => {
  const client = await startClient();
  client.signIn('lab');
  const { route } = openScreen(client, 'ReportDetailScreen', ReportDetailScreen, { id: 501 });
  expect(await screen.findByText('Request PDF report')).toBeTruthy();
  await act(() => changeLanguage('vi'));
  expect(screen.getByText('Yêu cầu báo cáo PDF')).toBeTruthy();
  expect(screen.queryByText('Request PDF report')).toBeNull();

  fireEvent.press(await screen.findByText('Vitamin D'));
  await waitFor(() =>
    expect(route()).toMatchObject({ name: 'PhenoTypeScreen', params: { id: 501, item: { id: 301 } } }),
  );
});

const byRecord = (client: Awaited<ReturnType<typeof startClient>>) =>
  openScreen(client, 'ComboReportDetail', ComboReportDetail, { report: { id: 503 } });
/**
 * The class in the route wins over the one in the report, so this way in differs from byRecord in
 * more than the screen.
 */
const fromHome = (client: Awaited<ReturnType<typeof startClient>>) =>
  openScreen(client, 'ReportDetailScreen', ReportDetailScreen, { id: 503, report_class: 7 });

it.each([byRecord, fromHome])('ends a combined report with the risk of a stroke: %p', async (open) => {
  const client = await startClient();
  client.signIn('lab');
  open(client);
  expect(await screen.findByText('T-Vaso')).toBeTruthy();
  // The contents button is looked for only after this scroll.
  fireEvent.scroll(screen.getByTestId('report'), { nativeEvent: { contentOffset: { x: 0, y: 900 } } });
  fireEvent.press(await screen.findByTestId('contents-button'));
  // The title on the page has the same text, so the search is kept within the contents.
  expect(await within(screen.getByTestId('contents')).findByText('T-Vaso')).toBeTruthy();
});
