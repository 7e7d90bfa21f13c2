import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configKept } from '../../core/content/globalSlice';
import { createStore } from '../../core/store/createStore';
import { openExternal } from '../../platform/openExternal';
import ContactScreen from './ContactScreen';

jest.mock('../../platform/openExternal', () => ({ openExternal: jest.fn() }));

function open(sells: boolean): void {
  const { store } = createStore();
  store.dispatch(configKept({ current_version: { all_services_for_sale: sells } }));
  render(
    <Provider store={store}>
      <ContactScreen />
    </Provider>,
  );
}

test.each([
  [true, ['Ho Chi Minh City', 'Hanoi', 'Singapore', 'United States']],
  [false, ['Ho Chi Minh City', 'Singapore', 'United States']],
])('with payments %s, the offices are %j', (sells, offices) => {
  open(sells);
  const headings = screen.getAllByRole('heading').map(({ props }) => props.children);
  expect(headings).toEqual(['Contact Tessaron', ...offices]);
  expect(screen.queryByText(/^Tax identification number: /) !== null).toBe(sells);
});

test('a press dials, writes or opens a chat', () => {
  open(true);
  for (const link of ['Contact us on Zalo', '1900 000 000', 'support@example.com']) {
    fireEvent.press(screen.getByText(link));
  }
  expect(jest.mocked(openExternal).mock.calls.flat()).toEqual([
    'https://example.com/zalo',
    'tel:1900000000',
    'mailto:support@example.com',
  ]);
});
