import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Voucher } from '../../core/payments/records';
import { changeCurrencyAction } from '../../core/session/appSlice';
import { createStore } from '../../core/store/createStore';
import VoucherItem from './VoucherItem';

const value_by_currencies = { VND: { formatted: '500.000đ' }, USD: { formatted: '$20.00' } };
const onClickItem = jest.fn();
const onTextPress = jest.fn();

function show(item: Partial<Voucher> & { count?: number }): void {
  const { store } = createStore();
  store.dispatch(changeCurrencyAction('USD'));
  render(
    <Provider store={store}>
      <VoucherItem item={{ id: 1, ...item }} text="Details" onClickItem={onClickItem} onTextPress={onTextPress} />
    </Provider>,
  );
}

it.each([
  [
    'a campaign',
    { count: 3, expired_at: '05/03/2030', campaign: { voucher_title: 'Welcome', highlight: '<p>Save <b>now</b></p>' } },
    ['Welcome', 'x3', 'Save now', 'Exp: Mar 5, 2030'],
  ],
  ['its value', { value_by_currencies }, ['$20.00']],
  ['an expired one', { count: 2, is_valid: false, expired_at: '05/03/2020' }, ['x2', 'Expired: Mar 5, 2020']],
  ['a used one', { count: 1, is_valid: false, used_at: new Date(2024, 2, 5, 12).toISOString() }, ['Used: Mar 5, 2024']],
  ['one without end', { count: 1, campaign: { is_infinite_voucher: true } }, []],
])('shows %s', (_, item, texts) => {
  show(item);
  const shown = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(shown).toEqual([...texts, 'Details']);
});

it('tells a press on the link from one on the ticket', () => {
  show({});
  fireEvent.press(screen.getByText('Details'));
  expect([onTextPress.mock.calls.length, onClickItem.mock.calls.length]).toEqual([1, 0]);
  fireEvent.press(screen.getByTestId('voucher-1'));
  expect([onTextPress.mock.calls.length, onClickItem.mock.calls.length]).toEqual([1, 1]);
});
