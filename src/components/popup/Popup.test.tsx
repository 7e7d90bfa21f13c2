/*
 * Opens popups through the functions of `foundation/popup` and checks what is drawn and called
 * back after a button, a press outside or the Back key. `Popup` stands in a `LayerHost`, and the
 * clock is faked, so that the slide of a sheet can be stopped halfway. Several tests are about
 * events that come twice or too late and must not touch a popup that they don't belong to.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  dismissPopup,
  setShowPopup,
  showAlert,
  showBottomSheet,
  showConfirm,
  showFullModal,
} from '../../foundation/popup';
import { listenToBack, pressBack } from '../../platform/back/listeners';
import LayerHost from '../layers/LayerHost';
import Popup from './Popup';

/**
 * These functions change React state from outside an event, so `act` has to finish the render
 * before a query looks.
 */
const open = (show: () => void) => act(show);
const press = (label: string) => fireEvent.press(screen.getByText(label));
/**
 * Finds the backdrop even where it is hidden from screen readers, as such elements may be left out
 * otherwise.
 */
const pressOutside = () => fireEvent.press(screen.getByTestId('popup-backdrop', { includeHiddenElements: true }));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  // Comes before the render, so that whatever the popup starts runs on the faked clock.
  jest.useFakeTimers();
  render(
    <LayerHost>
      <Popup />
    </LayerHost>,
  );
});

afterEach(() => jest.useRealTimers());

test('an answer closes the popup and counts once', () => {
  const onPress = jest.fn();
  open(() => showConfirm('', 'Delete this profile?', 'Yes', 'No', onPress));
  // Fetched once, so that both presses reach the same element with the handler of the same render.
  const yes = screen.getByText('Yes');
  // Both before the popup is drawn again
  act(() => {
    fireEvent.press(yes);
    fireEvent.press(yes);
  });
  expect(onPress.mock.calls).toEqual([['Yes']]);
  expect(screen.queryByText('TESSARON')).toBeNull();
});

test('a popup that the answer opens stays', () => {
  // The callback runs before 'First' is closed, so 'Second' is already the current popup when the
  // closing is decided.
  open(() => showAlert('First', '', () => showAlert('Second', '')));
  press('OK');
  expect(screen.getByText('SECOND')).toBeTruthy();
});

test('a failing answer closes the popup and is reported', () => {
  open(() =>
    showAlert('First', '', () => {
      throw new Error('no');
    }),
  );
  // `close` has a `finally` but no `catch`, so the error still comes out of the press.
  expect(() => press('OK')).toThrow('no');
  wait(0);
  expect(screen.queryByText('FIRST')).toBeNull();
});

// Each row holds a name, the way to open, the expected argument lists of the callback, and whether
// the popup goes. `[]` means no call at all, `[[]]` one call without arguments.
test.each([
  ['"OK" is silent', (answer: jest.Mock) => showAlert('', 'text', answer), [], true],
  ['another single label answers', (answer: jest.Mock) => showAlert('', 'text', answer, true, 'Buy'), [['Buy']], true],
  ['two labels are silent', (answer: jest.Mock) => showConfirm('', 'text', 'Yes', 'No', answer), [], true],
  ['a question that needs an answer stays', (answer: jest.Mock) => showAlert('', 'text', answer, false), [], false],
  ['a card calls back', (answer: jest.Mock) => showFullModal(<Text>text</Text>, answer), [[]], true],
  ['a card without a callback', () => showFullModal(<Text>text</Text>, false), [], true],
])('a press outside: %s', (_, show, calls, closes) => {
  const answer = jest.fn();
  open(() => show(answer));
  pressOutside();
  expect(answer.mock.calls).toEqual(calls);
  expect(screen.queryByText('text') === null).toBe(closes);
});

test('a sheet slides away, but takes no later popup with it', () => {
  open(() => showBottomSheet(<Text>vouchers</Text>));
  pressOutside();
  // Still there, because a sheet is removed only when its slide is over.
  expect(screen.getByText('vouchers')).toBeTruthy();
  wait(200);
  expect(screen.queryByText('vouchers')).toBeNull();

  open(() => showBottomSheet(<Text>vouchers</Text>));
  pressOutside();
  // Opens while the sheet's timer is still running; 200 ms later that timer must find that its
  // sheet is no longer the current popup.
  open(() => showAlert('Not saved', ''));
  wait(200);
  expect(screen.getByText('NOT SAVED')).toBeTruthy();
});

describe('the Back key', () => {
  const leaveScreen = jest.fn(() => true);
  // Set anew by each test, so that its listener doesn't hear the key presses of the next one.
  let remove: () => void;
  afterEach(() => {
    remove();
    leaveScreen.mockClear();
  });

  test.each([
    ['closes the popup', () => showAlert('', 'text'), true],
    ['leaves a question that needs an answer', () => showAlert('', 'text', undefined, false), false],
    [
      'closes one that its screen declared closable',
      () => {
        setShowPopup(true);
        showAlert('', 'text', undefined, false);
      },
      true,
    ],
  ])('%s, and the screen stays', (_, show, closes) => {
    open(show);
    // A screen that opened later is newer, yet lies below
    remove = listenToBack(leaveScreen);
    act(() => void pressBack());
    expect(screen.queryByText('text') === null).toBe(closes);
    expect(leaveScreen).not.toHaveBeenCalled();

    // With the popup gone the same key reaches the screen, which proves that the listener worked
    // and was only held back before.
    act(dismissPopup);
    pressBack();
    expect(leaveScreen).toHaveBeenCalled();
  });
});
