/*
 * Checks what the rows do when they are pressed: which values reach the caller, which analytics
 * event is logged and where an address in a notification leads. The callback and the logger are
 * mocks shared by the tests and emptied before each one, so every test counts its own calls from
 * zero.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { provideLogEvent } from '../../foundation/logEvent';
import { openExternal } from '../../platform/openExternal';
import CountryCodeItem from './CountryCodeItem';
import HelpItem from './HelpItem';
import NotificationItem from './NotificationItem';
import OwnerItem from './OwnerItem';
import PackageItem from './PackageItem';

// Keeps the tests from really opening an address, and records what would have been opened.
jest.mock('../../platform/openExternal', () => ({ openExternal: jest.fn() }));

const log = jest.fn();
const onClickItem = jest.fn();
// Empties the recorded calls of all mocks, the one for openExternal included; without this, the
// counts would carry over from test to test.
beforeEach(() => {
  jest.clearAllMocks();
  provideLogEvent(log);
});

const owner = { name: 'Mother' };
const country = { image: 1, label: 'Việt Nam', dialCode: '+84' };
const question = { question: 'What is a gene?' };
const notification = { id: 5, title: 'Your report is ready' };

// Each case gives the text to press, the row, the arguments the callback must get and the event
// that must be logged. A package hands nothing over, and a notification adds its index.
test.each([
  ['Mother', <OwnerItem key="o" item={owner} onClickItem={onClickItem} />, [owner], undefined],
  ['Wellness', <PackageItem key="p" item={{ name: 'Wellness' }} onClickItem={onClickItem} />, [], undefined],
  ['+84', <CountryCodeItem key="c" item={country} onClickItem={onClickItem} />, [country], 'V1_SELECT_COUNTRY_CODE'],
  ['1. ', <HelpItem key="h" item={question} index={0} onClickItem={onClickItem} />, [question], 'V1_CLICK_FAQ_DETAIL'],
  [
    'Your report is ready',
    <NotificationItem key="n" item={notification} index={3} onClickItem={onClickItem} />,
    [notification, 3],
    'V1_CLICK_NOTI_ITEM',
  ],
])('a press on "%s" hands its record over', (text, row, handed, event) => {
  render(row);
  fireEvent.press(screen.getByText(text));
  // Comparing the whole list of calls proves two things at once: there was one call, and it had
  // exactly these arguments.
  expect(onClickItem.mock.calls).toEqual([handed]);
  // Only the event's name is compared. A row without one must leave the log empty.
  expect(log.mock.calls.map(([name]) => name)).toEqual(event ? [event] : []);
});

// The first press meets a required package and must do nothing. The package then becomes optional,
// and after that only the callback changes: the second press must reach the new one, which fails
// if the row holds on to the old.
test('a package that is required stays chosen, and every press acts on the latest list', () => {
  const item = { name: 'ONCO', display_name: 'Cancer', isSelected: true };
  const latest = jest.fn();
  render(<PackageItem item={{ ...item, isRequired: true }} onClickItem={onClickItem} />);
  fireEvent.press(screen.getByText('Cancer'));
  screen.rerender(<PackageItem item={item} onClickItem={onClickItem} />);
  screen.rerender(<PackageItem item={item} onClickItem={latest} />);
  fireEvent.press(screen.getByText('Cancer'));
  expect(onClickItem).not.toHaveBeenCalled();
  expect(latest).toHaveBeenCalledTimes(1);
});

// Just 0 means unread; a record with no state gets no dot.
test.each([
  [0, true],
  [1, false],
  [undefined, false],
])('a notification in state %s is marked unread: %s', (state, isMarked) => {
  render(<NotificationItem item={{ id: 1, state }} index={0} onClickItem={onClickItem} />);
  expect(screen.queryByTestId('unread-dot') !== null).toBe(isMarked);
});

// The code 19 leads to the payment only as a number. As text, or missing, it leaves the address to
// be opened.
test.each([
  ['opens', undefined],
  ['opens, for a code that comes as text,', '19'],
  ['leads to the payment', 19],
])('an address in a notification %s', (_, action_type) => {
  // The empty implementation stops real navigation, while the calls are still recorded.
  const navigate = jest.spyOn(NavigationHelper, 'navigate').mockImplementation();
  // The full stop after the address belongs to the sentence: the link must end at "/pay".
  const item = {
    id: 1,
    content: 'Pay at https://example.com/pay. Thanks',
    detail: { action_type, payment_request_id: 7 },
  };
  render(<NotificationItem item={item} index={0} onClickItem={onClickItem} />);
  fireEvent.press(screen.getByText('https://example.com/pay'));
  // With a screen reader the row is one button, which offers the address beside its own press
  const row = screen.getByRole('button');
  expect(row.props.accessibilityActions).toEqual([{ name: '0', label: 'Open link: https://example.com/pay' }]);
  // Takes the way of a screen reader to the same address: "0" is the place of the first link.
  fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: '0' } });
  if (action_type === 19) {
    expect(navigate).toHaveBeenCalledWith('SubmitTessaronanInforScreen', { payment_request_id: 7 });
    expect(openExternal).not.toHaveBeenCalled();
  } else {
    expect(openExternal).toHaveBeenCalledWith('https://example.com/pay');
    expect(navigate).not.toHaveBeenCalled();
  }
  // Neither the press on the address nor the action may count as a press on the row.
  expect(onClickItem).not.toHaveBeenCalled();
});
