/*
 * Opens the popover by a real press inside a `LayerHost` and checks the ways in which it closes: a
 * row, a tap outside and the Back key. The text "An element" stands for the whole bubble, since it
 * is in one of the rows. Opening and closing both take time, so `open` waits for that text to
 * appear and `isClosed` waits before looking for its absence.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { pressBack } from '../../platform/back/listeners';
import LayerHost from '../layers/LayerHost';
import PopoverTooltip from './PopoverTooltip';
import type { PopoverTooltipProps } from './PopoverTooltipProps';

// On a busy machine its first load takes longer than a test waits
beforeAll(() => import('./PopoverBubble'));

/**
 * Both rows share one `onPress`, which is returned for counting. `props` come last and can replace
 * the defaults.
 */
async function open(props: Partial<PopoverTooltipProps> = {}) {
  const onPress = jest.fn();
  const items = [
    { label: 'A <b>text</b>', onPress },
    { label: () => <Text>An element</Text>, onPress },
  ];
  render(
    <LayerHost>
      <PopoverTooltip accessibilityLabel="More" buttonComponent={<Text>Open</Text>} items={items} {...props} />
    </LayerHost>,
  );
  fireEvent.press(screen.getByText('Open'));
  await screen.findByText('An element');
  return onPress;
}

async function isClosed() {
  // The bubble stays mounted while it closes, so its text is still found right after the press.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  expect(screen.queryByText('An element')).toBeNull();
}

test.each(['text', 'An element'])('a press on the row "%s" acts at once and closes the popover', async (row) => {
  const onCloseTooltipMenu = jest.fn();
  const onPress = await open({ onCloseTooltipMenu });
  fireEvent.press(screen.getByText(row));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onCloseTooltipMenu).toHaveBeenCalledTimes(1);
  await isClosed();
});

test('a tap outside closes it', async () => {
  const onPress = await open();
  fireEvent.press(screen.getByTestId('popover-overlay'));
  await isClosed();
  expect(onPress).not.toHaveBeenCalled();
});

test('the Back key closes it', async () => {
  await open();
  act(() => expect(pressBack()).toBe(true));
  await isClosed();
});

test('whoever answers the Back key decides whether it stays open', async () => {
  const onRequestClose = jest.fn();
  await open({ onRequestClose });
  // `true` means that the press was answered, even though the handler given here closes nothing.
  act(() => expect(pressBack()).toBe(true));
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('An element')).toBeTruthy();
});
