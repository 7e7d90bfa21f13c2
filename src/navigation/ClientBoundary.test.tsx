import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { crashReporter } from '../platform/crashReporter';
import ClientBoundary from './ClientBoundary';

const startAfresh = jest.fn();
const capture = jest.spyOn(crashReporter, 'capture').mockImplementation();
let list: (string | null)[] = [];
const Client = () => <Text>{list.map((entry) => (entry as string).toUpperCase())}</Text>;

const open = () =>
  render(
    <ClientBoundary startAfresh={startAfresh}>
      <Client />
    </ClientBoundary>,
  );
const tryAgain = () => fireEvent.press(screen.getByTestId('try-again'));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  jest.useFakeTimers();
  startAfresh.mockImplementation(() => {
    list = ['empty'];
  });
  list = [null];
});

test('a fault that passes leaves everything as it was', () => {
  open();
  expect(capture).toHaveBeenCalled();
  list = ['mended'];
  tryAgain();
  expect(screen.getByText('MENDED')).toBeTruthy();
  expect(startAfresh).not.toHaveBeenCalled();
});

test('one that returns at once ends with a fresh start, one much later is new', () => {
  open();
  tryAgain();
  expect(startAfresh).toHaveBeenCalledTimes(1);
  expect(screen.getByText('EMPTY')).toBeTruthy();

  list = [null];
  screen.unmount();
  open();
  list = ['mended'];
  tryAgain();
  jest.advanceTimersByTime(3_600_000);
  list = [null];
  screen.rerender(
    <ClientBoundary startAfresh={startAfresh}>
      <Client key="later" />
    </ClientBoundary>,
  );
  expect(startAfresh).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('try-again')).toBeTruthy();
});
