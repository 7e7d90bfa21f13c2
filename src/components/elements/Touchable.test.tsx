import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { provideLogEvent } from '../../foundation/logEvent';
import { registerPopupHost } from '../../foundation/popup';
import { network } from '../../platform/network';
import Touchable from './Touchable';

jest.mock('../../platform/network', () => ({ network: { isConnected: jest.fn() } }));

const isConnected = jest.mocked(network.isConnected);
const log = jest.fn();
const onPress = jest.fn();
const press = () => fireEvent.press(screen.getByText('Buy'));
const label = <Text>Buy</Text>;

beforeEach(() => {
  jest.resetAllMocks();
  provideLogEvent(log);
});

test.each([
  ['CLICK_BELL_CURVE', 'V1_CLICK_BELL_CURVE'],
  ['V2_CLICK_CART_ICON', 'V2_CLICK_CART_ICON'],
  ['CLICK_V2_ITEM', 'CLICK_V2_ITEM'],
])('the event %s is logged as %s, after the action', (eventName, logged) => {
  const order: string[] = [];
  onPress.mockImplementation(() => order.push('action'));
  log.mockImplementation(() => order.push('event'));
  render(
    <Touchable onPress={onPress} eventName={eventName} eventParams={{ id: 7 }}>
      {label}
    </Touchable>,
  );
  press();
  expect(order).toEqual(['action', 'event']);
  expect(log).toHaveBeenCalledWith(logged, { id: 7 });
});

test('nothing is logged without an action, after a failure or for a long press', () => {
  const failing = () => {
    throw new Error('no');
  };
  render(<Touchable eventName="A">{label}</Touchable>);
  press();
  screen.rerender(
    <Touchable eventName="A" onPress={failing}>
      {label}
    </Touchable>,
  );
  expect(press).toThrow('no');
  fireEvent(screen.getByText('Buy'), 'longPress');
  expect(log).not.toHaveBeenCalled();
});

test.each([{ disable: true }, { disabled: true }])('%j lets no press through', (props) => {
  render(
    <Touchable onPress={onPress} {...props}>
      {label}
    </Touchable>,
  );
  press();
  expect(onPress).not.toHaveBeenCalled();
});

test('a button that loads keeps its name', () => {
  render(
    <Touchable onPress={onPress} loading>
      {label}
    </Touchable>,
  );
  expect(screen.getByRole('button', { name: /Buy/, busy: true })).toBeOnTheScreen();
});

test.each([
  [20, 12],
  [36, 4],
  [44, undefined],
])('a button %i high also answers %s above and below itself', (height, reach) => {
  render(<Touchable onPress={onPress} testID="button" />);
  const button = () => screen.getByTestId('button');
  fireEvent(button(), 'layout', { nativeEvent: { layout: { height } } });
  expect(button().props.hitSlop?.top).toBe(reach);
  expect(button().props.hitSlop?.bottom).toBe(reach);
});

describe('with a look at the connection first', () => {
  const button = (loading = false) => (
    <Touchable preCheckInternet onPress={onPress} loading={loading} testID="button">
      {label}
    </Touchable>
  );

  test('two quick presses act once', async () => {
    isConnected.mockResolvedValue(true);
    render(button());
    press();
    press();
    await act(async () => undefined);
    press();
    await act(async () => undefined);
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test('an answer that comes while it is loading starts nothing', async () => {
    isConnected.mockResolvedValue(true);
    render(button());
    press();
    screen.rerender(button(true));
    await act(async () => undefined);
    expect(onPress).not.toHaveBeenCalled();
  });

  test('offline it says so, and it works again later', async () => {
    const show = jest.fn();
    const unregister = registerPopupHost({ show, dismiss: jest.fn() });
    isConnected.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('no')).mockResolvedValueOnce(true);
    render(button());
    press();
    await act(async () => undefined);
    expect(show).toHaveBeenCalledWith(
      expect.objectContaining({ message: 'Please check your internet connection' }),
      325,
    );
    press();
    await act(async () => undefined);
    expect(onPress).not.toHaveBeenCalled();
    press();
    await act(async () => undefined);
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(show).toHaveBeenCalledTimes(1);
    unregister();
  });
});
