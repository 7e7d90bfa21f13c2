import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { setTransport } from '../../core/request/send';
import { dismissPopup } from '../../foundation/popup';
import MyWalletScreen from '../walletPage/MyWalletScreen';
import WithdrawScreen from './WithdrawScreen';

const WITHDRAW = '/api/v2/withdrawal_requests/';
const beneath = { includeHiddenElements: true };
const address = `0x${'7a3e'.repeat(10)}`;

async function open(amount = '98,5') {
  const client = await startClient();
  const { money } = client.signIn('full');
  const { world } = client.service;
  const page = openScreen(client, 'WithdrawDORUScreen', WithdrawScreen, {
    DORUMoney: { uuid: 'doru-1', balance: { amount: 98.5 } },
  });
  await screen.findByText('1 DORU');
  fireEvent.changeText(screen.getByTestId('amount'), amount);
  fireEvent.changeText(screen.getByTestId('address'), `${address}\n`);
  const sent = () => world.requests.filter(({ method, path }) => method === 'POST' && path === WITHDRAW);
  return { ...client, ...page, world, money, sent };
}
const confirm = () => fireEvent.press(screen.getByTestId('confirm-withdrawal', beneath));

afterEach(() => act(dismissPopup));

it('sends what the fields show, once for two presses, and leads to the wallet', async () => {
  const { sent, route } = await open();
  expect(screen.getByTestId('amount').props.value).toBe('98.5');
  confirm();
  confirm();
  const result = await screen.findByTestId('result-to-wallet');
  // Below the result lies no form that could send it again
  expect(route()?.name).toBe('MyWalletScreen');
  fireEvent.press(result);
  expect(sent().map(({ body }) => body)).toEqual([
    { account: 'doru-1', network: 'BSC', to_address: address, from_amount: '98.5', to_asset: 'DORU' },
  ]);
});

it('whoever was led elsewhere meanwhile comes back to the wallet, not to the form', async () => {
  const { world, sent, route } = await open('10');
  world.rules.push({ method: 'POST', path: WITHDRAW, returnDelay: 50, times: 1 });
  confirm();
  act(() => NavigationHelper.navigate('TransactionHistory'));
  await waitFor(() => expect(sent()[0]?.status).toBe(201));
  expect(route()?.name).toBe('TransactionHistory');
  act(() => NavigationHelper.goBack());
  await waitFor(() => expect(route()?.name).toBe('MyWalletScreen'));
  expect(sent()).toHaveLength(1);
});

it.each([
  ['a refusal', 400, { message: 'Not to this address' }, 'Not to this address'],
  ['one that ended at once', 200, { id: 1, state: 5 }, 'Rejected'],
])('%s leaves the form as it is', async (_, status, body, text) => {
  const { world, route } = await open('10');
  world.rules.push({ method: 'POST', path: WITHDRAW, status, body, times: 1 });
  confirm();
  await screen.findByText(text);
  expect(route()?.name).toBe('WithdrawDORUScreen');
  expect(screen.getByTestId('amount', beneath).props.value).toBe('10');
});

it.each([
  [
    'made without a word',
    (client: Awaited<ReturnType<typeof open>>) => {
      client.world.rules.push({ method: 'POST', path: WITHDRAW, status: 202, body: {}, times: 1 });
    },
    null,
  ],
  [
    'without an answer',
    ({ service }: Awaited<ReturnType<typeof open>>) => {
      setTransport(async (url, init) => {
        const reply = await service.handle(new Request(new URL(url, 'http://service.test'), init));
        if (init.method === 'POST' && url.endsWith(WITHDRAW)) throw new Error('lost');
        return reply;
      });
    },
    /^We got no answer/,
  ],
])('%s it may be on its way: the wallet tells', async (_, prepare, text) => {
  const client = await open('10');
  prepare(client);
  confirm();
  if (text) await screen.findByText(text);
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 50)));
  expect(client.route()?.name).toBe('MyWalletScreen');
  expect(client.sent()).toHaveLength(1);
});

it('takes what was withdrawn off the balance at once, also when nothing can be read after it', async () => {
  const client = await startClient();
  const { people } = client.signIn('full');
  const { rules } = client.service.world;
  openScreen(
    client,
    'MyWalletScreen',
    MyWalletScreen,
    { profile: { key: people[0]?.tessaron_id ?? '' } },
    { WithdrawDORUScreen: WithdrawScreen },
  );
  fireEvent.press(await screen.findByText('Withdraw'));
  await screen.findByText('(Balance: 98.5)');
  await screen.findByText('1 DORU');
  fireEvent.changeText(screen.getByTestId('amount'), '20');
  fireEvent.changeText(screen.getByTestId('address'), address);
  rules.push({ method: 'GET', path: '/api/v2/money-accounts/', status: 500 });
  confirm();
  fireEvent.press(await screen.findByTestId('result-to-wallet'));
  fireEvent.press(await screen.findByTestId('show-doru'));
  await screen.findByText('78.5 DORU');
  await screen.findByText('-20 DORU');
  await screen.findByTestId('outdated');
  fireEvent.press(screen.getByText('Withdraw'));
  await screen.findByText('(Balance: 78.5)');
});
