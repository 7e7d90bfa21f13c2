import { render, screen, within } from '@testing-library/react-native';
import KeysToConsiderComponent from './KeysToConsiderComponent';

const keys = ['Calm', 'New ways', 'Speaking up', 'Rest', 'Listening', 'Order'].map((NAME_EN) => ({ NAME_EN }));
const show = (shown: readonly unknown[]) =>
  render(<KeysToConsiderComponent overViewContent={{ KEY_TO_CONSIDER: shown }} />);

it('names no strength as a weakness when one is missing', () => {
  show([undefined, ...keys.slice(1)]);
  expect(screen.queryByTestId('key-0')).toBeNull();
  // The fifth place is that of a strength
  expect(within(screen.getByTestId('key-4')).getByText('Listening')).toBeTruthy();
  // Here nobody knows which one is missing
  screen.unmount();
  show(keys.slice(1));
  expect(screen.queryByText('Listening')).toBeNull();
});
