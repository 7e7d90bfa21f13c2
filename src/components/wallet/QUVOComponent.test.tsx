import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../core/store/createStore';
import type { BlockchainWallet } from '../../core/wallet/records';
import QUVOComponent from './QUVOComponent';

const wallet = (balance: number | string, unit_value?: number): BlockchainWallet => ({
  key: 'TS1',
  balances: [
    { balance: 1, token: { type: 2 } },
    { balance, token: { type: 1, unit_value } },
  ],
});

it.each([
  [wallet(12, 0.3), '12 OREN', '$ 3.60'],
  [wallet('12.5', 0), '12.5 OREN', '$ 0.00'],
  [wallet(7), '7 OREN', '–'],
])('hides a balance until it is asked for', (profile, tokens, dollars) => {
  render(
    <Provider store={createStore().store}>
      <QUVOComponent profile={profile} />
      <QUVOComponent profile={profile} isCard />
    </Provider>,
  );
  const unspoken = { includeHiddenElements: true };
  expect(screen.getAllByText('*****OREN')).toHaveLength(2);
  expect([screen.getByText('$ ****', unspoken), screen.getByText('$ ********', unspoken)]).toHaveLength(2);
  expect(screen.getAllByLabelText('Balance hidden')).toHaveLength(2);
  for (const eye of screen.getAllByTestId('button-show-balance').slice(1)) fireEvent.press(eye);
  expect([screen.getAllByText(tokens), screen.getAllByText(dollars)].map(({ length }) => length)).toEqual([2, 2]);
});
