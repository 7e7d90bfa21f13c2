/*
 * Runs a sheet through opening and closing as a user would: by its handle, a tap outside or the
 * Back key. Time is faked, so a test can act while the sheet is still moving and then let the
 * movement finish. The tests watch two things, whether the content is on screen and how often
 * onClose was called.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { pressBack, pressBackOnAllFloating } from '../../platform/back/listeners';
import LayerHost from '../layers/LayerHost';
import Sheet from './Sheet';
import type { SheetHandle, SheetProps } from './SheetProps';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Renders the sheet closed inside a LayerHost. The given props come last and so replace the
 * defaults, onClose included.
 */
function show(props: Partial<SheetProps> = {}) {
  const handle = createRef<SheetHandle>();
  const onClose = jest.fn();
  render(
    <LayerHost>
      <Sheet title="Choose" ref={handle} onClose={onClose} testID="sheet" {...props}>
        <Text>Options</Text>
      </Sheet>
    </LayerHost>,
  );
  // No real layout happens in a test, so the sheet is told its height by hand before the clock
  // moves on and the opening can finish.
  const open = () => {
    act(() => handle.current?.open());
    fireEvent(screen.getByTestId('sheet'), 'layout', { nativeEvent: { layout: { height: 300 } } });
    act(() => jest.advanceTimersByTime(1000));
  };
  const settle = () => act(() => jest.advanceTimersByTime(1000));
  return { handle, onClose, open, settle };
}

/**
 * Finds the overlay even when it is hidden from screen readers.
 */
const tapOutside = () => fireEvent.press(screen.getByTestId('sheet-overlay', { includeHiddenElements: true }));

// Every way gets the handle, though only the first one needs it.
test.each<[string, (handle: SheetHandle | null) => void]>([
  ['its handle', (handle) => act(() => handle?.close())],
  ['a tap outside', tapOutside],
  ['the Back key', () => act(() => void pressBack())],
])('%s closes it, once', (_, close) => {
  const { handle, onClose, open, settle } = show();
  expect(screen.queryByText('Options')).toBeNull();
  open();
  expect(screen.getByText('Options')).toBeVisible();
  close(handle.current);
  // The second attempt comes before the clock has moved, while the sheet is still closing; onClose
  // must nevertheless be called just once.
  close(handle.current);
  settle();
  expect(screen.queryByText('Options')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
  // Closing must not use the sheet up: the same handle opens it again.
  open();
  expect(screen.getByText('Options')).toBeVisible();
});

test('opened again while it closes, it stays', () => {
  const { handle, onClose, open, settle } = show();
  open();
  act(() => handle.current?.close());
  // No time passes between the two calls, so the closing is cut short: the content stays, and
  // onClose must not report an end that never came.
  act(() => handle.current?.open());
  settle();
  expect(screen.getByText('Options')).toBeVisible();
  expect(onClose).not.toHaveBeenCalled();
});

// The last column tells whether Back still closes the sheet. Turning off the overlay leaves Back
// working, while isClosable: false stops both.
test.each<[string, Partial<SheetProps>, boolean]>([
  ['only reports a tap outside', { closesOnOverlay: false }, true],
  ['leaves closing to its handle', { isClosable: false }, false],
])('%s', (_, props, closesOnBack) => {
  const onOverlayPress = jest.fn();
  const { open, settle } = show({ ...props, onOverlayPress });
  open();
  tapOutside();
  settle();
  // The tap is reported in both cases, although it closes nothing.
  expect(onOverlayPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Options')).toBeVisible();
  act(() => void pressBack());
  settle();
  expect(screen.queryByText('Options') === null).toBe(closesOnBack);
});

test('in a further step Back leads to the one before; what clears the way closes all of it', () => {
  const onStepBack = jest.fn();
  const { onClose, open, settle } = show({ onStepBack });
  open();
  // With onStepBack given, Back calls it in place of closing the sheet.
  act(() => void pressBack());
  settle();
  expect(onStepBack).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Options')).toBeVisible();
  // This call goes past the single step: the sheet closes and reports it once.
  act(pressBackOnAllFloating);
  settle();
  expect(onClose).toHaveBeenCalledTimes(1);
});
