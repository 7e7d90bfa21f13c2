import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { dismissPopup } from '../../foundation/popup';
import MyWalletScreen from '../walletPage/MyWalletScreen';
import WithdrawScreen from './WithdrawScreen';

const WITHDRAW = '/api/v2/withdrawal_requests/';
const TRANSACTIONS = '/api/v2/money-accounts/';
const DORUMoney = { uuid: 'doru-1', balance: { amount: 98.5 } };
const beneath = { includeHiddenElements: true };
const address = `0x${'7a3e'.repeat(10)}`;

const Wallet = () => null;

async function open(amount = '98,5') {
  const client = await startClient();
  const { money } = client.signIn('full');
  const { world } = client.service;
  const page = openScreen(client, 'MyWalletScreen', Wallet, undefined, { WithdrawDORUScreen: WithdrawScreen });
  act(() => NavigationHelper.navigate('WithdrawDORUScreen', { DORUMoney }));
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

it('made without a word it may be on its way: the wallet tells', async () => {
  const { world, sent, route } = await open('10');
  world.rules.push({ method: 'POST', path: WITHDRAW, status: 202, body: {}, times: 1 });
  confirm();
  await waitFor(() => expect(route()?.name).toBe('MyWalletScreen'));
  expect(sent()).toHaveLength(1);
});

it('after a lost answer the transactions tell, and as long as they don’t nothing is sent again', async () => {
  const { world, sent, route } = await open('10');
  const again = async () => {
    act(() => NavigationHelper.navigate('WithdrawDORUScreen', { DORUMoney }));
    await screen.findByText('1 DORU');
    fireEvent.changeText(screen.getByTestId('amount'), '10');
    fireEvent.changeText(screen.getByTestId('address'), address);
    confirm();
  };
  world.rules.push({ method: 'POST', path: WITHDRAW, losesAnswer: true, delay: 1000, times: 2 });
  confirm();
  await waitFor(() => expect(sent()).toHaveLength(1));
  world.rules.push({ method: 'GET', path: TRANSACTIONS, status: 500 });
  await screen.findByText(/^We got no answer/);
  expect(route()?.name).toBe('MyWalletScreen');
  act(dismissPopup);

  await again();
  await screen.findByText(/^We got no answer/);
  act(dismissPopup);
  world.rules.pop();
  await again();
  await screen.findByText(/^Your earlier withdrawal did go through/);
  expect(sent()).toHaveLength(1);
  act(dismissPopup);

  // Whoever wants the same once more gets it, without an answer, too
  await again();
  await screen.findByTestId('result-to-wallet');
  expect(sent()).toHaveLength(2);
});

it('takes what was withdrawn off the balance at once, also when nothing can be read after it', async () => {
  const client = await startClient();
  const { people } = client.signIn('full');
  const { rules, requests } = client.service.world;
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
  rules.push({ method: 'POST', path: WITHDRAW, delay: 1000 });
  confirm();
  await waitFor(() => expect(requests.some(({ method, path }) => method === 'POST' && path === WITHDRAW)).toBe(true));
  rules.push({ method: 'GET', path: TRANSACTIONS, status: 500 });
  fireEvent.press(await screen.findByTestId('result-to-wallet'));
  fireEvent.press(await screen.findByTestId('show-doru'));
  await screen.findByText('78.5 DORU');
  await screen.findByText('-20 DORU');
  await screen.findByTestId('outdated');
  fireEvent.press(screen.getByText('Withdraw'));
  await screen.findByText('(Balance: 78.5)');
});
