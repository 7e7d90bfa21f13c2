import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { useReport } from '../../../core/reports/useReport';
import { setConnected } from '../../../platform/network/index.node';
import ReportDetailScreen from '../wellness/ReportDetailScreen';
import ReportPage from './ReportPage';

jest.mock('../../../platform/network', () => jest.requireActual('../../../platform/network/index.node'));

const goTo = jest.fn();

function Page({ route }: { route: { params: { id: number; isSample?: boolean } } }) {
  const { id, isSample } = route.params;
  const loaded = useReport({ id }, { isSample });
  return (
    <ReportPage loaded={loaded} isSample={isSample} contents={[{ label: 'Minerals', onPress: goTo }]}>
      {({ service }) => <Text>{service?.name}</Text>}
    </ReportPage>
  );
}

async function open(params: { id: number; isSample?: boolean }, rules: object[] = []) {
  const client = await startClient();
  client.signIn('lab');
  client.service.world.rules.push(...(rules as []));
  openScreen(client, 'ReportDetailScreen', Page, params);
}

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('report'), { nativeEvent: { contentOffset: { x: 0, y } } });

it('offers the version of a report, and its contents while somebody scrolls', async () => {
  await open({ id: 501 });
  await screen.findByText('Nutrition');
  expect(screen.queryByTestId('contents-button')).toBeNull();
  scrollTo(300);
  fireEvent.press(screen.getByTestId('contents-button'));
  fireEvent.press(await screen.findByText('Minerals'));
  expect(goTo).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('sample-strip')).toBeNull();

  fireEvent.press(screen.getByTestId('right_item_0'));
  fireEvent.press(await screen.findByText('Show report version'));
  expect(await screen.findByText('2.1')).toBeTruthy();
});

it('says that a sample is one as soon as its beginning is out of sight', async () => {
  await open({ id: 508, isSample: true });
  await screen.findByText('T-Guard');
  expect(screen.queryByTestId('right_item_0')).toBeNull();
  scrollTo(50);
  expect(screen.queryByTestId('sample-strip')).toBeNull();
  scrollTo(51);
  expect(screen.getByTestId('sample-strip')).toBeTruthy();
});

it('tells offline from a failure, and shows nothing of a report before it is there', async () => {
  await open({ id: 501 }, [{ path: '/api/v1/test-report/', status: 200, body: [] }]);
  expect(await screen.findByTestId('try-again')).toBeTruthy();
  act(() => setConnected(false));
  await waitFor(() => expect(screen.queryByTestId('try-again')).not.toBeOnTheScreen());
  expect(screen.getByTestId('report-blocks')).toBeTruthy();
  expect(await screen.findByTestId('no-connection')).toBeTruthy();
  act(() => setConnected(true));
});

it('says from the start which report it is, and whose, and shows it at once when it opens again', async () => {
  const client = await startClient();
  client.signIn('lab');
  const params = { id: 501, name: 'Nutrition', person: 'Lê Hoài An' };
  client.service.world.rules.push({ path: '/api/v1/test-report/', delay: 60 });
  openScreen(client, 'ReportDetailScreen', ReportDetailScreen, params);
  expect(screen.getByText('Nutrition')).toBeTruthy();
  expect(screen.getByText('Lê Hoài An')).toBeTruthy();
  expect(screen.getByTestId('report-blocks')).toBeTruthy();
  await screen.findByTestId('report');

  client.service.world.rules.push({ path: '/api/v1/test-report/', status: 500 });
  screen.unmount();
  openScreen(client, 'ReportDetailScreen', ReportDetailScreen, params);
  expect(await screen.findByText('Vitamins')).toBeTruthy();
  expect(screen.queryByTestId('report-blocks')).toBeNull();
});
