import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startClient } from '../../../testing/startClient';
import { changeCurrencyAction } from '../../core/session/appSlice';
import type { CurrencyPrices } from '../../foundation/prices';
import ServiceDiscountItem from './ServiceDiscountItem';

const inVnd = { VND: { value: 266_400, formatted: '266.400đ' } };
const full = { VND: { value: 333_000, formatted: '333.000đ' }, USD: { value: 13.32, formatted: '$13.32' } };

test.each<[string, CurrencyPrices | undefined, string[]]>([
  ['the share that is true in đồng', { ...inVnd, USD: { value: 10.66, formatted: '$10.66' } }, ['$10.66', '$13.32']],
  ['both prices in đồng when one is missing', inVnd, ['266.400đ', '333.000đ']],
  ['nothing of a price that is missing, and no share of it', undefined, ['–', '333.000đ']],
])('a discounted test tells %s', async (_, lowest, prices) => {
  const { store } = await startClient();
  store.dispatch(changeCurrencyAction('USD'));
  const item = { id: 1, price: 333_000, for_sale: true, lowest_price_by_currencies: lowest, price_by_currencies: full };
  render(
    <Provider store={store}>
      <ServiceDiscountItem item={item} isActivePayment />
    </Provider>,
  );
  for (const text of prices) screen.getByText(text);
  expect(screen.queryByText(/%/)?.props.children).toBe(lowest && '20%');
});
